import { countryCodeTwoDigitMapper } from '@/core/utils/countryCodes'
import { EfrAdjustEventNames } from './attribution'
import { DesignationCategoryForAdjust, EfrJourneyTypes, OzaProductCodes } from './onboardingTypes'

export const EfrMoengageEvents = {
  Oza_EFROnboarding_Stp: 'Oza_EFROnboarding_Stp',
  Oza_EFROnboarding_Fulfillment: 'Oza_EFROnboarding_Fulfillment',
  Oza_EFROnboarding_PostLogin: 'Oza_EFROnboarding_PostLogin',
  Oza_EFROnboarding_PostLoginVisa: 'Oza_EFROnboarding_PostLoginVisa',
  Oza_EFROnboarding_PostLoginPassport: 'Oza_EFROnboarding_PostLoginPassport',
  Oza_EFROnboarding_Error: 'Oza_EFROnboarding_Error',
  Oza_EFROnboarding_InvalidAgeError: 'Oza_EFROnboarding_InvalidAgeError',
  Oza_EFROnboarding_L3Error: 'Oza_EFROnboarding_L3Error',
  Oza_EFROnboarding_EIDReuseError: 'Oza_EFROnboarding_EIDReuseError',
  Oza_EFROnboarding_Employment_Salaried: 'Oza_EFROnboarding_Employment_Salaried',
  Oza_EFROnboarding_Employment_SelfEmployed: 'Oza_EFROnboarding_Employment_SelfEmployed',
  Oza_EFROnboarding_Employment_HouseWife: 'Oza_EFROnboarding_Employment_HouseWife',
  Oza_EFROnboarding_Employment_Student: 'Oza_EFROnboarding_Employment_Student',
  Oza_EFRPostLogin_Error: 'Oza_EFRPostLogin_Error',
  Oza_EFRPostLogin_InvalidAgeError: 'Oza_EFRPostLogin_InvalidAgeError',
  Oza_EFRPostLogin_L3Error: 'Oza_EFRPostLogin_L3Error',
} as const

const journeyEvents: Record<EfrJourneyTypes, string> = {
  [EfrJourneyTypes.STP]: EfrMoengageEvents.Oza_EFROnboarding_Stp,
  [EfrJourneyTypes.EXISTING_FULFILLMENT]: EfrMoengageEvents.Oza_EFROnboarding_Fulfillment,
  [EfrJourneyTypes.POST_LOGIN]: EfrMoengageEvents.Oza_EFROnboarding_PostLogin,
  [EfrJourneyTypes.POST_LOGIN_VISA]: EfrMoengageEvents.Oza_EFROnboarding_PostLoginVisa,
  [EfrJourneyTypes.POST_LOGIN_PASSPORT]: EfrMoengageEvents.Oza_EFROnboarding_PostLoginPassport,
}
export const getEfrJourneyTypeEventName = (journey: EfrJourneyTypes) => journeyEvents[journey] ?? ''

const { ZACOPENSMART, ZACOPENSAL, ZACOPENSAV } = EfrAdjustEventNames

export function getAdjustEventByProductCode(productCode: string) {
  if (productCode === OzaProductCodes.OzaSmart) return ZACOPENSMART
  return productCode === OzaProductCodes.OzaSalaried ? ZACOPENSAL : ZACOPENSAV
}

const subContinent = ['IN', 'PK', 'BD', 'LK', 'NP', 'AF']

/** By the country of birth, or the nationality where that is not known; codes of two or three letters. */
export function isCustomerFromSubContinent(countryOfBirth: string, nationality: string) {
  const code = countryOfBirth || nationality
  return subContinent.includes(countryCodeTwoDigitMapper[code] ?? code)
}

/** The account-opened event of a designation; `flag` distinguishes two groups of openings in each of them. */
export function getAdjustEventForDesignationCategory(category: string, flag: boolean) {
  const opened = flag ? 'ZACOPNXRO' : 'ZACOPENXRO'
  if (category === DesignationCategoryForAdjust.BLUE) return EfrAdjustEventNames[`${opened}BL`]
  if (category === DesignationCategoryForAdjust.GREEN) return EfrAdjustEventNames[`${opened}GR`]
  return EfrAdjustEventNames[`${opened}UNCAT`]
}

type Opening = {
  flag: boolean
  productCode: string
  designation: string
  monthlySalary: string
  countryOfBirth: string
  nationality: string
}

/** The events of an opened account, in the order in which they are sent. */
export function accountOpenedEvents(opening: Opening): string[] {
  const { flag, productCode, designation, monthlySalary, countryOfBirth, nationality } = opening
  const opened = flag ? 'ZACOPNXRO' : 'ZACOPENXRO'
  const earnsWell = Number.parseInt(monthlySalary, 10) >= 10_000
  return [
    'ZACOPEN',
    opened,
    getAdjustEventByProductCode(productCode),
    ...(earnsWell ? ['ZACOPEN10K', `${opened}10K`] : []),
    ...(isCustomerFromSubContinent(countryOfBirth, nationality) ? [] : ['ZACOPENNSC']),
    getAdjustEventForDesignationCategory(designation, flag),
  ]
}
