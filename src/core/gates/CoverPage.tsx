import type { ReactNode } from 'react'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { Base } from '@/core/components/layouts/Base'
import type { ImageBgProps } from '@/core/components/layouts/imageBackground'

const stay = () => {}

/** A page of the app itself in place of all screens. Back would act on them unseen, so it does nothing here. */
export function CoverPage({ children, imageBgProps }: { children: ReactNode; imageBgProps?: ImageBgProps }) {
  useBackKey(stay, { holds: true })
  return (
    <Base appbody={false} imageBgProps={imageBgProps}>
      {children}
    </Base>
  )
}
