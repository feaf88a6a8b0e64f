import { buildConfig } from '@/core/config/buildConfig'

export const pictureUrl = (path: string) => `${buildConfig.CMS_BASE_IMAGE_URL}${path}`

/** Ends the URL of a picture that editors may change, so that it is fetched again in each run of the app. */
export const STAMP = `?t=${Date.now()}`
