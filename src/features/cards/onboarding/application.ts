import {
  ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS,
  ROUTE_CARD_ONBOARDING_RESIDENT_SINCE,
  ROUTE_CARD_ONBOARDING_REVIEW_PAGE,
  ROUTE_CARD_ONBOARDING_SUCCESS_PAGE,
  ROUTE_CARD_ONBOARDING_THANK_YOU,
  ROUTE_CARD_ONBOARDING_THANK_YOU_DIGITAL_ETB,
  ROUTE_CARD_ONBOARDING_THANK_YOU_ETB,
} from '@/core/navigation/routeNames'
import type { CardCmsRecord } from '../content/useCardContent'

export type EligibleCard = { variantId: string; cardName: string; recommended?: boolean }
export type EligibleCards = {
  cards: EligibleCard[]
  /** "ETP" for customers who already have a card, "ETB" for other customers of the bank. */
  journeyType?: 'ETP' | 'ETB'
  hasAllCards?: boolean
  customerInfo?: { uaeNational?: boolean; employerName?: string; salary?: number }
}
export type ProductItem = EligibleCard & { data: EligibleCards }

export type Company = { employerName: string } & Partial<
  Record<'pkEmployerId' | 'address' | 'emirate' | 'categoryDesc' | 'offTel1' | 'empGrpName', string>
>
export type UserCompany = Record<
  'employerName' | 'buildingName' | 'floorAndRoom' | 'areaStreetLandmark' | 'emirate' | 'telephone',
  string
>

/** The input of all steps so far. Each step passes it on to the next. */
export type Application = {
  productItem: ProductItem
  cardData: CardCmsRecord
  numberOfSteps: number
  appRefId?: string
  eidName?: string
  enameCheckRequired?: boolean
  sendToRode?: boolean
  /** MMYYYY */
  residentSince?: string
  nameAsPerPassport?: string
  selectedCompany?: Company
  userCompany?: UserCompany
  salary?: number
  creditLimit?: number
  /** Called once the bank has checked the employer and the salary that were entered. */
  onChecked?: () => void
}

export type EidReading = Record<
  'appRefId' | 'fullName' | 'gender' | 'emiratesIdNumber' | 'expiryDate' | 'nationality' | 'birthDate',
  string
>
export type Identity = { dataCollectionRequired?: boolean; enameCheckRequired?: boolean; creditLimit?: number }
export type AccountDetailsOfSalary = { iban: string } | { bankName: string; bankCode: string; accountNumber: string }
export type Consents = Record<
  'creditLimitConsent' | 'payProtectConsent' | 'communicationsConsent' | 'dealsConsent',
  boolean
>
type FinalPageTypes = 'CONGRATS_ETP' | 'CONGRATS_ETB' | 'THANK_YOU_ETP' | 'THANK_YOU_ETB'
export type CardApplicationResult = { finalPageType?: FinalPageTypes; appRefId?: string; isAnnualFeeApplied?: boolean }
export type EligibilityCheckRequest = ReturnType<typeof eligibilityCheckOf>
export type CardApplicationRequest = ReturnType<typeof applicationRequestOf>
export type ApplicationOutcome = Pick<Application, 'productItem' | 'cardData'> & {
  optForDigitalCard: boolean
  data: CardApplicationResult
}

export const hasOption = ({ options }: CardCmsRecord, name: 'DIGITAL_CARD' | 'RODE_ID') =>
  options?.includes(name) ?? false
export const numberOfStepsOf = (card: CardCmsRecord) =>
  3 + Number(hasOption(card, 'DIGITAL_CARD')) + Number(hasOption(card, 'RODE_ID'))

/** The employer that the applicant has entered or chosen. */
export const employerIn = ({ userCompany, selectedCompany }: Application) =>
  (userCompany ?? selectedCompany)?.employerName

/** The progress at the identity (1), details (2), consent (3) or digital card (4) step. */
export const progressOf = ({ cardData, numberOfSteps }: Application, step: number) =>
  (step + Number(hasOption(cardData, 'RODE_ID'))) / (numberOfSteps + 1)

export function continueAfterIdentity(
  { productItem }: Application,
  { dataCollectionRequired, enameCheckRequired }: Identity,
) {
  // The bank needs these details for its decision, unless it states otherwise.
  if (dataCollectionRequired === false) return ROUTE_CARD_ONBOARDING_REVIEW_PAGE
  const isKnownEnough = productItem.data.customerInfo?.uaeNational && !enameCheckRequired
  return isKnownEnough ? ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS : ROUTE_CARD_ONBOARDING_RESIDENT_SINCE
}

/** The body of the eligibility check. It never mixes fields of an entered employer and a listed one. */
export function eligibilityCheckOf(application: Application, accountDetails: AccountDetailsOfSalary) {
  const { appRefId, productItem, residentSince, nameAsPerPassport, salary, userCompany: typed } = application
  const listed = typed ? undefined : application.selectedCompany
  return {
    appRefId,
    variantId: productItem.variantId,
    employmentDetails: {
      employerId: listed?.pkEmployerId ?? '',
      employerName: (typed ?? listed)?.employerName ?? '',
      salary,
      officeAddress: {
        buildingName: typed?.buildingName ?? listed?.address ?? '',
        emirate: (typed ?? listed)?.emirate ?? '',
        categoryDesc: listed?.categoryDesc ?? '',
        telephone: typed?.telephone ?? listed?.offTel1 ?? '',
        empGrpName: listed?.empGrpName ?? '',
        areaStreetLandmark: typed?.areaStreetLandmark ?? '',
        floorAndRoom: typed?.floorAndRoom ?? '',
      },
    },
    accountDetails,
    ...(residentSince && { residentSince }),
    // The form may still contain a name from an earlier reading, which isn't asked for any more.
    ...(application.enameCheckRequired && { nameAsPerPassport }),
  }
}

export const applicationRequestOf = (
  { productItem, sendToRode = false, appRefId }: Application,
  consents: Consents,
  digitalCardConsent: boolean,
) => ({
  selectedCard: productItem.variantId,
  sendToRode,
  ...consents,
  digitalCardConsent,
  ...(appRefId && { appRefId }),
})

/** An unknown outcome is shown as "application received". */
export function outcomeRouteOf(finalPageType: string | undefined, optForDigitalCard: boolean) {
  if (finalPageType === 'CONGRATS_ETP' || finalPageType === 'CONGRATS_ETB') return ROUTE_CARD_ONBOARDING_SUCCESS_PAGE
  if (finalPageType !== 'THANK_YOU_ETB') return ROUTE_CARD_ONBOARDING_THANK_YOU
  return optForDigitalCard ? ROUTE_CARD_ONBOARDING_THANK_YOU_DIGITAL_ETB : ROUTE_CARD_ONBOARDING_THANK_YOU_ETB
}
