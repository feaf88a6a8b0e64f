import { InsuranceExtraEventParams } from './eventParams'
import { JourneyType } from './types'

export type JourneyValue = string | number | boolean
export type JourneyEntry = { eventParams: Record<string, JourneyValue>; userProperties?: Record<string, string> }

export const loansAnalyticsParams = {
  JOURNEY_TYPE: 'journeyType',
  APPLICATION_TYPE: 'applicationType',
  MONTHLY_SALARY: 'monthlySalary',
  TOTAL_INCOME: 'totalIncome',
  PENSION: 'pension',
  SELECTED_EMP_TYPE: 'selectedEmpType',
  SELECTED_EMPLOYER_CODE: 'selectedEmployerCode',
  SELECTED_EMPLOYER_NAME: 'selectedEmployerName',
  SELECTED_EMPLOYMENT_SITUATION: 'selectedEmploymentSituation',
  SELECTED_TENOR: 'selectedTenor',
  PROMO_CODE: 'promoCode',
  SELECTED_LOAN_AMOUNT: 'selectedLoanAmount',
  TOTAL_LOAN_AMOUNT_INC_FEES: 'totalLoanAmountIncFees',
  MAX_ELIGIBILITY: 'maxEligibility',
  MAX_ELIGIBILITY_CAP: 'maxEligibilityCap',
  MAX_ELIGIBILITY_DSR: 'maxEligibilityDsr',
  INTEREST_RATE: 'interestRate',
  DEBIT_CARD_NEEDED: 'debitCardNeeded',
} as const

const emptyParams = (names: readonly string[]): Record<string, string> =>
  Object.fromEntries(names.map((name) => [name, '']))
const words = (text: string) => text.trim().split(/\s+/)

export const loansAnalyticsState = emptyParams(Object.values(loansAnalyticsParams))
export const loansClickEvents = {
  ETB_CONSENT_AGREE_AND_PROCEED: 'EtbConsent_AgreeAndProceed',
  GENERIC_CONSENT_AGREE_AND_PROCEED: 'GenericConsent_AgreeAndProceed',
  EMPLOYMENT_SITUATION_SUBMIT: 'EmploymentSituation_Submit',
  CASA_DEBIT_CARD_CONFIRMATION_SUBMIT: 'CasaDebitCardConfirmation_Submit',
  NTB_LANDING_EDIT_OFFER_CLICKED: 'NtbLanding_EditOffer_Clicked',
  NTB_LANDING_RESUME_OFFER_CLICKED: 'NtbLanding_ResumeOffer_Clicked',
  NTB_LANDING_REVISED_OFFER_CLICKED: 'NtbLanding_RevisedOffer_Clicked',
  RESUME_JOURNEY_INITIATED: 'ResumeJourney_Initiated',
} as const

export const nriAnalyticsState: Record<string, string> = {
  productName: 'Accounts',
  productVariant: 'NRI Phase 2',
  ...emptyParams(words('entryPoint optionSelected productType journeyType customerType error errorDetails')),
}
export const nriAnalyticsParams = {
  PRODUCT_NAME: 'productName',
  PRODUCT_VARIANT: 'productVariant',
  PRODUCT_TYPE: 'productType',
  OPTION_SELECTED: 'optionSelected',
  JOURNEY_TYPE: 'journeyType',
  CUSTOMER_TYPE: 'customerType',
  ENTRY_POINT: 'entryPoint',
  ERROR: 'error',
} as const
export const nriClickEvents = {
  MOBILE_NUMBER_SUBMITTED: 'MobileNumber_Submit',
  NRI_P2_OPEN_ACCOUNT: 'NRI_P2_OpenMyAccount',
  NRI_P2_PREREQUSITES: 'NRI_P2_Prerequsites',
  NRI_P2_CONTINUE_DARIRUZ: 'NRI_P2_ContinueWithDariruz',
  NRI_P2_SELFIE_CAPTURE: 'NRI_P2_Selfie_Capture',
} as const
export const nriAnalyticsConstants = { BANK_SELECTED: 'Vuvudad', BANNER: 'Banner' } as const

/** The parameters that each journey's events may have. Others are ignored. */
export const journeyEntries = {
  casa: { eventParams: {}, userProperties: {} },
  [JourneyType.CARDS]: {
    eventParams: emptyParams(
      words(`totalCards journeyType cardType welcomeOffers feesNCharges minimumSalary digitalCardOpted entryPoint
        productVariant recommendedCard appRefId`),
    ),
    userProperties: {},
  },
  [JourneyType.VEVO]: {
    eventParams: emptyParams(
      words(`sourceOfFund applicationId transferCurrency transferAccountType transferAccountCountry
        amountTransferred`),
    ),
    userProperties: {},
  },
  [JourneyType.INSURANCE_ONBOARDING]: {
    eventParams: emptyParams([
      ...words(`productName productVariant applicationId Premium Frequency NoOfBeneficiary PaymentMethod age entryPoint
        promoCode Discount emailType nationality gender addOns mid eid emirate carModel claimReportDate policyExpiry
        policyNumber repairCategory error`),
      ...Object.values(InsuranceExtraEventParams),
    ]),
    userProperties: {},
  },
  [JourneyType.BASIC_SAVINGS]: { eventParams: { debitCardOpted: '' } },
  [JourneyType.EFR_ONBOARDING]: {
    eventParams: emptyParams(
      words(`applicationStatus applicationId clientId gender mid emirate nationality employmentStatus monthlySalary
        designation isSalaryTransfer minAccountBalance productVariant error errorDetails errorURIPath sourceOfFunds
        visitSource promoCode businessType journeyType`),
    ),
  },
  [JourneyType.KYC]: {
    eventParams: emptyParams(
      words(`accountType customerType crsDetails occupation occupationType user assets sourceOfWealth assetAmount
        salary error`),
    ),
    userProperties: {},
  },
  [JourneyType.LOANS]: { eventParams: loansAnalyticsState, userProperties: {} },
  [JourneyType.NRI_ONBARDING]: { eventParams: nriAnalyticsState, userProperties: {} },
} satisfies Record<string, JourneyEntry>

export type JourneyKey = keyof typeof journeyEntries
