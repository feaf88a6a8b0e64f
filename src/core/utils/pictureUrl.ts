import { buildConfig } from '@/core/config/buildConfig'

/** The address of one of the bank's pictures. */
export const pictureUrl = (path: string) => `${buildConfig.CMS_BASE_IMAGE_URL}${path}`

/** Ends the address of a picture that the editors change: it is fetched anew in each run of the app. */
export const STAMP = `?t=${Date.now()}`
