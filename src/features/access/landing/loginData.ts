import axios from 'axios'
import { useEffect, useState } from 'react'
import { buildConfig } from '@/core/config/buildConfig'
import type { Language } from '@/core/i18n/texts'

export const LoginDataType = { WELCOME: 'welcome', OFFERS: 'offers' } as const
type LoginDataType = (typeof LoginDataType)[keyof typeof LoginDataType]

/** A slide on the screens before sign-in, from the content system. */
export type Slide = {
  /** Shown in the apps whose id contains this. */
  app: string
  source: string
  route?: string
  event?: string
  heading?: Record<Language, string>
  text?: Record<Language, string>
}

const isSlide = (slide: unknown): slide is Slide =>
  typeof (slide as Slide | null)?.app === 'string' && typeof (slide as Slide).source === 'string'

async function fetchSlides(type: LoginDataType): Promise<Slide[]> {
  const base = buildConfig.CMS_BASE_IMAGE_URL
  const { data } = await axios.get<unknown>(
    `${base}channel/app_login/${type}/data_${buildConfig.ENV_NAME}.json?t=${Date.now()}`,
  )
  const now = Date.now()
  return (Array.isArray(data) ? data : [])
    .filter(isSlide)
    .map((slide) => ({ ...slide, source: `${base}${slide.source}?t=${now}` }))
}

/** The current slides. Empty while they load, and if that fails. */
export function useFetchLoginData(type: LoginDataType = LoginDataType.WELCOME) {
  const [data, setData] = useState<Slide[]>([])
  useEffect(() => {
    fetchSlides(type).then(setData, () => undefined)
  }, [type])
  return { data }
}

const appId = buildConfig.APP_ID.toLowerCase()
export const slidesOfThisApp = (slides: Slide[]) => slides.filter(({ app }) => appId.includes(app))
