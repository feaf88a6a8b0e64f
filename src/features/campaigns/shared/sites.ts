import { buildConfig } from '@/core/config/buildConfig'

/** A page of the digital brand's public site. */
export const ozaPage = (path: string) => `${buildConfig.OZA_SITE_URL}${path}`
