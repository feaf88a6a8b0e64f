import { buildConfig } from '@/core/config/buildConfig'

/** The address of one of the bank's pictures. */
export const pictureUrl = (path: string) => `${buildConfig.CMS_BASE_IMAGE_URL}${path}`
