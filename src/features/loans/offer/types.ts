import type { LoanProductType, SegmentType } from '../shared/loansEnums'

export type Promotion = {
  promoCode?: string
  /** Either the promotional rate, or the discount on the regular rate. */
  actualInterestRate?: number
  discountedInterestRate?: number
  /** In per cent of the amount. */
  actualProcessingFee?: number
  /** The maximum of each fee, and the discount on the processing fee. */
  processingFeeAed?: number
  agencyFeeAed?: number
  processingFeeDiscount?: number
}

export type Liability = {
  id: string
  name: string
  osLoan: number
  settlementRequired?: boolean
  settleId?: string
  source?: string
  edited?: boolean
  newDebt?: boolean
  bankName?: string
  primaryDebt?: boolean
  /** The share of the monthly income that it uses, based on its limit and on the amount owed. */
  dsrUtilizationLimit: number
  dsrUtilizationOS: number
}
export type Debt = { providerNo: string; bankName: string; primaryDebt?: boolean; liabilities: Liability[] }
export type LiabilitiesInformation = { debts?: Debt[]; limitCapacity?: number; osCapacity?: number }

export type OfferDecision = {
  exitJourney?: boolean
  journeyType?: string
  ozaApprovedFlag?: boolean
  deviation?: string
  irisAppStatus?: string
  irisProductType?: string
  applicationType?: string
  liabilitiesInformation?: LiabilitiesInformation
}

export type Situation = {
  totalExistingLoan?: number
  /** The salary is paid into another bank. */
  uaeftsFlag?: boolean
  segment?: SegmentType
  productType?: LoanProductType
  existingLoanCustomer?: boolean
  employerChanged?: boolean
  probation?: boolean
}

export type Offer = OfferDecision &
  Situation &
  Promotion & {
    /** Per cent a year, on the reducing balance. */
    interestRate: number | string
    salary: number
    customerAge: number
    maxTenor: number
    productCap: number
    /** Caps as multiples of the salary. */
    productCapMul: number
    regulatoryCapMul: number
    mueMaxMul: number
    /** Half the salary, less the monthly payments that remain. */
    emiAvailable: number
    currentLoanOutstanding?: number
    debtBeingSettled?: number
    firstSelectedDueDate?: string
    /** The last day on which the first instalment may fall. */
    latestDueDate?: string
    /** Receives the money and pays the instalments. A new applicant has none yet. */
    accountNumber?: string
    discountDetails?: Promotion
  }

export type ScheduleEntry = {
  paymentDate: string
  interest: number
  totalInterest: number
  principal: number
  os: number
  emi: number
  moraEMI: number
}

export type LoanApplication = {
  agencyFee: number
  incrementalLoanAmount: number
  firstInstalmentDate: string
  insuranceFee: number
  maxEligibility: number
  minEligibility: number
  monthlyInstallment: number
  processingFee: number
  selectedTenor: number
  totalAmountPayable: number
  totalLoanAmountIncludingFees: number
  requiredDocuments: string
  flatRate: string
  promocode?: string
  debtBeingSettled: number
}

/** The customer's choices on the calculator. */
export type LoanChoice = { amount: number; tenor: number; startDate?: string; promotion?: Promotion }

/** The loan that a new applicant has accepted, as far as the bank returns it later. */
export type AcceptedLoan = { amount?: number; installment?: number }

export type Issuance = { loanNumber?: string; accountNumber?: string }
