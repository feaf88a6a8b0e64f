import type { Translate } from '@/core/i18n/textKeys'
import { pageUrl } from '@/core/utils/pageUrl'
import { THEMES } from '@/themes/segments'
import { campaignUrl } from '../shared/pictures'
import { DreamTypes } from './constants'
import type { Entries } from './state'

export const enrolmentUrl = (path: string) => campaignUrl(`dreamCampaign/enrolment/${path}`)

export const getDreamCampaignExamples = (t: Translate, segment: string) =>
  [
    ['codes.oza.dreamCampaign.enrolment.landing.examples.creditCard', 'card-spends'],
    ['codes.oza.dreamCampaign.enrolment.landing.examples.remittance', 'intl-remittance'],
    ['codes.oza.dreamCampaign.enrolment.landing.examples.salaryTransfer', 'salary-transfer'],
  ].map(([name, file], at) => ({
    key: at + 1,
    title: t(`${name}.heading`),
    subtitle: t(`${name}.subHeading`),
    icon: enrolmentUrl(`examples/${segment}/${file}.svg`),
  }))

const names = { CAR: 'audiCar', CASH: 'cash', GOLD: 'gold', WORLD_TOUR: 'worldTour' }

export const getDreamTypesData = (t: Translate, segment: string) =>
  Object.values(DreamTypes).map((type, at) => ({
    key: at + 1,
    type,
    title: t(`codes.oza.dreamCampaign.enrolment.selection.dreams.${names[type]}.heading`),
    subtitle: t(`codes.oza.dreamCampaign.enrolment.selection.dreams.${names[type]}.subHeading`),
    image: enrolmentUrl(`dreams/${segment}/${type.toLowerCase()}.svg`),
    successImage: enrolmentUrl(`dreams/${segment}/success/${type.toLowerCase()}.svg`),
    info: type === DreamTypes.WORLD_TOUR,
  }))

export type Dream = ReturnType<typeof getDreamTypesData>[number]

export function termsUrlOf(segment: string) {
  if (segment === THEMES.CONVENTIONAL) return pageUrl('DREAM_TERMS_URL')
  if (segment === THEMES.ISLAMIC) return pageUrl('DREAM_TERMS_ISLAMIC_URL')
  return pageUrl('DREAM_TERMS_OZA_URL')
}

export const weekOf = ({ currentWeekEntries, nextWeeklyDrawDate, weekEntriesEndDate }: Entries) => ({
  currentWeekEntries: currentWeekEntries?.toString(),
  nextWeeklyDrawDate,
  weekEntriesEndDate,
})
