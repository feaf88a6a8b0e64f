import {
  ROUTE_INSURANCE_HOME_PERSONAL_BELONG_DESCRIPTION,
  ROUTE_INSURANCE_HOME_PERSONAL_BELONG_VALUE,
  ROUTE_INSURANCE_HOME_SINGLE_CONTENT,
  ROUTE_INSURANCE_HOME_STRUCTURE_BUILDING_DETAIL,
  ROUTE_INSURANCE_HOME_VALUEOF_HOME_CONTENT,
} from '@/core/navigation/routeNames'
import { buildConfig } from '@/core/config/buildConfig'
import type { TextKey, TextsOf } from '@/core/i18n/textKeys'
import {
  type HomeAnswers,
  type HomeCover,
  type HomeItem,
  type InsuredHome,
  selectHomeContents,
  selectPersonalBelongings,
} from './state'

export const OWNERSHIP_DATA = { TENANT: 'TENANT', MYSELF: 'OWNER', SPOUSE: 'SPOUSE_OWNER', CO_OWNED: 'CO_OWNED' }

export const RESIDENCY_DATA = { ILIVE_IN: 'ILIVEIN', RENTED_ITOUT: 'RENTEDITOUT' }
export const PROPERTY_DATA = { TOWN_HOUSE: 'VILLA', APARTMENT: 'APARTMENT' }
export const MORTGAGE_VALUE = { YES: 'yes', NO: 'no' } as const
export const COVER_DATA = {
  STRUCTURE: 'Structure',
  HOME_CONTENT: 'HomeContent',
  PERSONAL_BELONG: 'PersonalBelonging',
} as const

/** The keys of each cover's name and description. */
export const coverData = {
  [COVER_DATA.HOME_CONTENT]: { descriptionHead: 'covers.homeOnly', description: 'covers.yourFurniture' },
  [COVER_DATA.PERSONAL_BELONG]: { descriptionHead: 'covers.homeContent', description: 'covers.contentThing' },
  [COVER_DATA.STRUCTURE]: { descriptionHead: 'covers.StructBuilding', description: 'covers.buildingSustain' },
} as const

/** The id of a band is its upper bound. */
const sliderValuesHome = (w: TextsOf<'codes.insuranceOnboarding.quote.homeInsurance'>) => [
  { description: w('homeInitialValue'), id: 75_000 },
  { description: '75,001 - 150,000', id: 150_000 },
  { description: '150,001 - 250,000', id: 250_000 },
  { description: '250,001 - 350,000', id: 350_000 },
]
const sliderValuesPersonal = (w: TextsOf<'codes.insuranceOnboarding.quote.homeInsurance'>) => [
  { description: w('personalInitialValue'), id: 25_000 },
  { description: '25,001 - 50,000', id: 50_000 },
  { description: '50,001 - 100,000', id: 100_000 },
  { description: '100,001 - 150,000', id: 150_000 },
]

/** Per helper, in dirhams and including VAT. */
export const DOMESTIC_HELPER_CHARGE = Number(buildConfig.DOMESTIC_HELPER_CHARGE)
/** The insurer prices more valuable buildings individually. */
const MOST_FOR_BUILDING = 35_000_000

/**
 * Only the answers that apply: tenants and owners get different questions. The other answers stay stored, in case the
 * customer changes back.
 */
export function answersThatCount(given: HomeAnswers): HomeAnswers {
  if (given.ownerShipId !== OWNERSHIP_DATA.TENANT) {
    const mortgageBank = given.mortgaged === MORTGAGE_VALUE.YES ? given.mortgageBank : undefined
    return { ...given, mortgageBank, tenantLiability: undefined }
  }
  const covers = given.covers?.filter((cover) => cover !== COVER_DATA.STRUCTURE)
  return { ...given, covers, mortgageBank: undefined, redidentId: undefined }
}

export function coverOption(covers: HomeCover[]) {
  const [structure, contents, belongings] = Object.values(COVER_DATA).map((cover) => covers.includes(cover))
  const movables = contents ? 'HCOnly' : belongings && 'HCPBelongings'
  return [structure && 'Structure', movables, structure && contents && belongings && 'PersonalBelonging']
    .filter(Boolean)
    .join('|')
}

/** The covers that are valued in bands, and whose most valuable items are listed individually. */
export const movables = {
  HomeContent: {
    total: 'valOfHomeContent',
    list: 'homeContentsList',
    bands: sliderValuesHome,
    select: selectHomeContents,
    listedAbove: 40_000,
    tooLow: 'homeContentLess' as const,
    items: ROUTE_INSURANCE_HOME_SINGLE_CONTENT,
  },
  PersonalBelonging: {
    total: 'perBelongValue',
    list: 'personalBelongingsList',
    bands: sliderValuesPersonal,
    select: selectPersonalBelongings,
    listedAbove: 10_000,
    tooLow: 'persBelongLess',
    items: ROUTE_INSURANCE_HOME_PERSONAL_BELONG_DESCRIPTION,
  },
} as const
export type Movable = keyof typeof movables

const valueSteps = [
  ['Structure', ROUTE_INSURANCE_HOME_STRUCTURE_BUILDING_DETAIL],
  ['HomeContent', ROUTE_INSURANCE_HOME_VALUEOF_HOME_CONTENT],
  ['PersonalBelonging', ROUTE_INSURANCE_HOME_PERSONAL_BELONG_VALUE],
] as const

/** The step for the value of the next chosen cover, or undefined after the last one. */
export const nextValueStep = (covers: HomeCover[] = [], after?: HomeCover) =>
  valueSteps
    .slice(valueSteps.findIndex(([cover]) => cover === after) + 1)
    .find(([cover]) => covers.includes(cover))?.[1]

/** The text key of the error in an item's value. */
export function itemProblem(cover: Movable, total: number, items: HomeItem[], at: number): TextKey | undefined {
  const messages = 'codes.insuranceOnboarding.quote.homeInsurance.validationMsg' as const
  const value = items[at]?.value
  if (!value) return 'validation.cannotBeEmpty'
  if (!Number.isInteger(Number(value))) return 'validation.invalid_number'
  if (items.reduce((sum, item) => sum + (Number(item.value) || 0), 0) > total) return `${messages}.totalCoverage`
  return Number(value) <= movables[cover].listedAbove ? `${messages}.${movables[cover].tooLow}` : undefined
}

const hasDominantItem = (items: HomeItem[], total = 0) => items.some(({ value }) => Number(value) > total * 0.75)
const detailsOf = (items: HomeItem[], itemType: string) =>
  items.map(({ description, value }) => ({ itemDescription: description, itemType, itemValue: Number(value) }))

/** Leaves out the values of covers that aren't selected any more. */
export function buildHomeQuoteRequest({ covers = [], ...answers }: HomeAnswers) {
  const { structBuildVal = 0 } = covers.includes('Structure') ? answers : {}
  const {
    valOfHomeContent = 0,
    homeContentsList = [],
    tenantLiability = false,
  } = covers.includes('HomeContent') ? answers : {}
  const { perBelongValue = 0, personalBelongingsList = [] } = covers.includes('PersonalBelonging') ? answers : {}
  return {
    addTenantLiability: tenantLiability,
    buildingTailorMadeOffer: structBuildVal > MOST_FOR_BUILDING,
    buildingValue: structBuildVal || ('' as const),
    homeContentTailorMadeOffer: hasDominantItem(homeContentsList, valOfHomeContent),
    homeContentValue: valOfHomeContent || ('' as const),
    personalBelongingsTailorMadeOffer: hasDominantItem(personalBelongingsList, perBelongValue),
    personalBelongingsValue: perBelongValue || ('' as const),
    propertyItemDetails: [
      ...detailsOf(personalBelongingsList, 'PERSONAL_BELONGING'),
      ...detailsOf(homeContentsList, 'HOME_CONTENT'),
    ],
    quoteId: answers.quoteId,
  }
}

export type HomeQuoteRequest = ReturnType<typeof buildHomeQuoteRequest>

/** For such a home the insurer calls the customer instead of returning a quotation. */
export const isTailorMade = (request: HomeQuoteRequest) =>
  request.buildingTailorMadeOffer || request.homeContentTailorMadeOffer || request.personalBelongingsTailorMadeOffer

/** What a new quotation insures. This comes from the request, because the response only contains the price. */
export const homeOf = (
  { propertyId, ownerShipId }: HomeAnswers,
  {
    buildingValue,
    homeContentValue,
    personalBelongingsValue,
    addTenantLiability,
    propertyItemDetails,
  }: HomeQuoteRequest,
): InsuredHome => ({
  propertyType: propertyId,
  ownershipType: ownerShipId,
  buildingValue,
  homeContentValue,
  personalBelongingsValue,
  addTenantLiability,
  propertyItemDetails,
})

const perils = ['fire', 'flood', 'water', 'riot', 'collision'] as const
const neverCovered = ['natural', 'human', 'illegal', 'unoccupied', 'police'] as const

const notOfMovables = ['unforced', 'transit', 'insects', ...neverCovered] as const

const structureKeyFact = { inclusionDamage: [...perils, 'forceful'], keyDamage: neverCovered } as const
const homeKeyFact = {
  inclusionDamage: [...perils, 'circuit', 'attempted', 'property'],
  keyDamage: notOfMovables,
} as const
const personalKeyFact = {
  inclusionDamage: [...perils, 'damage', 'attempted', 'property'],
  keyDamage: notOfMovables,
} as const
const helperKeyFact = {
  inclusionDamage: ['fire', 'flood', 'water'],
  keyDamage: ['riot', 'collision', 'damage', 'attempted', 'property'],
} as const

/** What each cover includes and excludes. */
export const keyFacts = {
  Structure: structureKeyFact,
  HomeContent: homeKeyFact,
  PersonalBelonging: personalKeyFact,
  helpers: helperKeyFact,
}
