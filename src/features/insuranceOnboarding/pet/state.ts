import { multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import type { Paper, Sides } from '../documents/state'
import {
  type Code,
  insurer,
  type IssuedPolicy,
  type Payer,
  type PaymentConsent,
  type PortfolioPolicy,
  purchaseReads,
} from '../shared/state'
import { dropdownCategory } from './petInsuranceConstants'

/** The application as stored by the bank. Each step saves all of it. */
export type PetApplication = {
  petId?: number
  name?: string
  petType?: string
  breedType?: string
  breed?: string
  age?: string
  weight?: number
  ownerDetails?: { ownerType: string }
  microChipID?: string
  resumeRouteId?: string
  /** The customer has left the application unfinished. */
  cancelJourney?: boolean
}

export type PetPlan = {
  id: string | number
  name?: string
  premium?: number
  vat?: number
  premiumIncVAT: number
  annualLimit?: number
  excess?: number
}
export type PetQuote = { quoteId: string; createdDate?: string; petDetails?: PetApplication; plans?: PetPlan[] }
type PetPlanChoice = { quoteId: string; planId: PetPlan['id']; promoCode?: string }

export const savePetJourney = defineAction<PetApplication>('SAVE_PET_DATA')
export const clearPetJourney = defineAction('CLEAR_PET_DATA')
export type ChosenPetPlan = { quoteId: string; plan: PetPlan; promoCode?: string }
export const selectPetQuote = defineAction<ChosenPetPlan>('SELECTED_QUOTE_ID')

export type PetBreed = Code & { petType?: string }
const petList = (category: string) => () => get(fillPath(Endpoints.PET_INSURANCE_GET_BREED_AGE, { category }))
export const petAge = defineRead<void, Code[]>('PET_AGE', petList(dropdownCategory.PET_AGE), insurer('PET_AGE'))
export const petBreed = defineRead<void, PetBreed[]>(
  'PET_BREED',
  petList(dropdownCategory.PET_BREED),
  insurer('PET_BREED'),
)

/** Requests need the kind of animal in capitals, but not every response has it so. */
const asSaved = (application?: PetApplication): PetApplication => {
  const { petType } = application ?? {}
  return { ...application, ...(petType && { petType: petType.toUpperCase() }) }
}

export const petDetailsStartFromLeft = defineRead<void, PetApplication>(
  'PET_SFWYL',
  () => get(Endpoints.PET_GET_DETAILS),
  { ...insurer('PET_SFWYL'), response: asSaved },
)
export const petRetrieveQuote = defineRead<void, PetQuote[]>(
  'PET_RETRIEVE_QUOTE',
  () => get(Endpoints.PET_GET_QUOTE),
  insurer('PET_RETRIEVE_QUOTE'),
)
export const petPolicies = defineRead<void, PortfolioPolicy[]>(
  'PET_POLICIES',
  () => get(Endpoints.PET_POLICY_DETAILS),
  insurer('PET_POLICIES'),
)

export const petSaveDetails = defineOrder<PetApplication, PetApplication>(
  'PET_SAVE_DETAILS',
  (application) => post(Endpoints.PET_SAVE_DETAILS, application),
  {
    ...insurer('PET_SAVE_DETAILS'),
    response: asSaved,
    // A new application has no id yet.
    recordOf: ({ petId, name }) => petId || name,
    refreshes: [petDetailsStartFromLeft, petRetrieveQuote],
  },
)

export const petQuote = defineRead<{ petId?: number }, PetQuote>(
  'PET_QUOTE',
  (pet) => post(Endpoints.PET_GET_QUOTE, pet),
  // An empty body means the same as a quotation without plans.
  { ...insurer('PET_QUOTE'), needsData: false, lasts: true },
)

const savePlan = (choice: PetPlanChoice) => post(Endpoints.PET_SAVE_PLAN, choice)
/** The response may contain the plan, with the price for the promotion code. */
export const petSavePlan = defineOrder<PetPlanChoice, Partial<PetPlan>>(
  'PET_SAVE_PLAN',
  savePlan,
  insurer('PET_SAVE_PLAN'),
)
/** The same request, to check the current price of the chosen plan. */
export const petPrice = defineRead<PetPlanChoice, Partial<PetPlan>>('PET_PRICE', savePlan, {
  whole: true,
  needsData: false,
})

export const petSaveDocs = defineOrder<Sides & { petId?: number; documentType: string }>(
  'PET_SAVE_DOC',
  (fields) => post(Endpoints.PET_INSURANCE_DOCS, multipart(fields)),
  insurer('PET_SAVE_DOC'),
)

export const petSaveOwnerDetails = defineOrder<{ petId?: number; owner: Paper }>(
  'PET_SAVE_OWNER_DETAILS',
  (details) => post(Endpoints.PET_SAVE_OWNER_DETAILS, details),
  insurer('PET_SAVE_OWNER_DETAILS'),
)

export const petEmailTrigger = defineOrder<{ petId?: number; emailType: string }>(
  'PET_EMAIL_TRIGGER',
  (mail) => post(Endpoints.PET_EMAIL_TRIGGER, mail),
  insurer('PET_EMAIL_TRIGGER'),
)

type PetPayment = Payer &
  PaymentConsent &
  Pick<PetPlanChoice, 'quoteId' | 'planId'> & { policyStartDate: string | undefined }
export const petIssuePolicy = defineOrder<PetPayment, IssuedPolicy>(
  'PET_ISSUE_POLICY',
  (payment) => post(Endpoints.PET_ISSUE_POLICY, payment),
  { needsData: true, refreshes: purchaseReads },
)
