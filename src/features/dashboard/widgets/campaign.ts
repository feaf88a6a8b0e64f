import { buildConfig } from '@/core/config/buildConfig'
import { THEMES } from '@/themes/segments'

export const isIslamic = (segment: string) =>
  ([THEMES.ISLAMIC, THEMES.ISLAMICGOLD, THEMES.ISLAMICPRIVATE] as string[]).includes(segment)

/** The address of one of the bank's pictures. */
export const pictureUrl = (path: string) => `${buildConfig.CMS_BASE_IMAGE_URL}${path}`

const pictures = {
  dashboardBanner: 'dashboard-banner',
  banner: 'banner',
  merceds: 'prize-merceds',
  mac: 'prize-mac',
  iphone: 'prize-iphone',
  ipad: 'prize-ipad',
  watch: 'prize-watch',
}

/** The pictures of the mega prize campaign, fetched afresh each time that their addresses are made. */
export function getPrizesImageUrl(segment: string) {
  const now = Date.now()
  const addresses = Object.entries(pictures).map(([name, file]) => [
    name,
    pictureUrl(`casa/mobile/campaigns/mega/${segment}/${file}.png?t=${now}`),
  ])
  return Object.fromEntries(addresses) as typeof pictures
}

const siteUrl = (segment: string, page: string) =>
  `${buildConfig.PUBLIC_SITE_URL}earnbigwinbig${isIslamic(segment) ? 'vsa' : ''}${page}`

/** The campaign's terms, and its page, on the bank's public site. */
export const getTncUrl = (segment: string) => siteUrl(segment, 'tc')
export const getCampaignPageUrl = (segment: string) => siteUrl(segment, '')
