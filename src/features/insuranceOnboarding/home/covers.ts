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

/** A band goes by its upper bound. */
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

/** For each, in dirhams, with the VAT that the quotation adds. */
export const DOMESTIC_HELPER_CHARGE = Number(buildConfig.DOMESTIC_HELPER_CHARGE)
/** Above it a building is priced by hand. */
const MOST_FOR_BUILDING = 35_000_000

/**
 * The answers that count: a tenant's and an owner's questions differ. Those of the other are there again for whoever
 * changes back.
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

/** The two covers that are valued by bands, and whose dearest items are listed one by one. */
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

/** The step that values the next chosen cover; none after the last. */
export const nextValueStep = (covers: HomeCover[] = [], after?: HomeCover) =>
  valueSteps
    .slice(valueSteps.findIndex(([cover]) => cover === after) + 1)
    .find(([cover]) => covers.includes(cover))?.[1]

/** The key of what is wrong with the value of one item. */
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

/** Values of covers that were given up again are left out. */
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

/** The insurer calls about such a home, in place of a quotation. */
export const isTailorMade = (request: HomeQuoteRequest) =>
  request.buildingTailorMadeOffer || request.homeContentTailorMadeOffer || request.personalBelongingsTailorMadeOffer

/** What a quotation that was just asked for insures; the bank's answer to it only has the price. */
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

/** What each cover pays for, and what it doesn't. */
export const keyFacts = {
  Structure: structureKeyFact,
  HomeContent: homeKeyFact,
  PersonalBelonging: personalKeyFact,
  helpers: helperKeyFact,
}
