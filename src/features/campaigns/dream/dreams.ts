import { buildConfig } from '@/core/config/buildConfig'
import type { Translate } from '@/core/i18n/textKeys'
import { THEMES } from '@/themes/segments'
import { campaignUrl } from '../shared/pictures'
import { ozaPage } from '../shared/sites'
import { DreamTypes } from './constants'
import type { Entries } from './state'

export const enrolmentUrl = (path: string) => campaignUrl(`dreamCampaign/enrolment/${path}`)

export const getDreamCampaignExamples = (t: Translate, segment: string) =>
  [
    ['creditCard', 'card-spends'],
    ['remittance', 'intl-remittance'],
    ['salaryTransfer', 'salary-transfer'],
  ].map(([name, file], at) => ({
    key: at + 1,
    title: t(`codes.oza.dreamCampaign.enrolment.landing.examples.${name}.heading`),
    subtitle: t(`codes.oza.dreamCampaign.enrolment.landing.examples.${name}.subHeading`),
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
  if (segment === THEMES.CONVENTIONAL) return `${buildConfig.PUBLIC_SITE_URL}dream-terms`
  if (segment === THEMES.ISLAMIC) return `${buildConfig.ISLAMIC_SITE_URL}dream-terms-islamic`
  return ozaPage('dream-terms')
}

export const weekOf = ({ currentWeekEntries, nextWeeklyDrawDate, weekEntriesEndDate }: Entries) => ({
  currentWeekEntries: currentWeekEntries?.toString(),
  nextWeeklyDrawDate,
  weekEntriesEndDate,
})
