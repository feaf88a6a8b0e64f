import { buildConfig } from '@/core/config/buildConfig'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { isIslamic } from '@/core/utils/segments'

const pictures = {
  dashboardBanner: 'dashboard-banner',
  banner: 'banner',
  merceds: 'prize-merceds',
  mac: 'prize-mac',
  iphone: 'prize-iphone',
  ipad: 'prize-ipad',
  watch: 'prize-watch',
}

/** The pictures of the mega prize campaign. Every call returns new URLs, so that they aren't taken from the cache. */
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

/** The URLs of the campaign's terms and of its page on the bank's public site. */
export const getTncUrl = (segment: string) => siteUrl(segment, 'tc')
export const getCampaignPageUrl = (segment: string) => siteUrl(segment, '')
