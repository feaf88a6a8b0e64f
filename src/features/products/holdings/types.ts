import type { Holding } from '@/features/wealth/investments/securities/holdings'

/** The customer's products by family, as in the bank's summaries. */

type Amount = number | string

export type AccountProduct = {
  id: string
  accountNo: string
  accountNumber: string
  iban?: string
  branch?: string
  accountDescription: string
  accountShortName?: string
  nickname?: string
  /** The class of the account, such as "CURFMF". */
  assetCode: string
  accountType: { accountType: string }
  currency: string
  status: string
  availableBalance?: Amount
  currentBalance?: Amount
  customerCif?: string
  /** Only for a child's accounts. */
  customerName?: string
  gender?: string
  avatarLink?: string
}

/** A child's main account with what the child has saved towards goals. */
export type PimAccount = AccountProduct & { savingGoals: number; total: number }

export type DepositProduct = {
  dealReferenceNumber: string
  assetCode: string
  currency: string
  availableBalance: Amount
  accountNo?: string
  branch?: string
  depositType?: string
  depositDescription?: string
  nickname?: string
  interestRate?: number
  openingDate?: number
  depositAmount?: Amount
  maturityAmount?: Amount
  maturityDate?: number
}

export type LoanProduct = {
  loanAccountNumber?: string
  /** The same number under its name in the details. */
  loanAccNo?: string
  assetCode: string
  loanType?: string
  loanDesc?: string
  nickname?: string
  currency: string
  totalOutstanding: Amount
  totalLoanAmount?: Amount
  installmentAmount?: Amount
  nextDuedate?: number
  loanClosureDate: number
}

export type InvestmentProduct = {
  accountNo?: string
  accountNumber?: string
  /** "USD" for global stocks, "XAU" for gold, "XAG" for silver, else the kind of the holding. */
  currency: string
  status?: string
  accountValue?: Amount
  availableFreeCash?: Amount
  availableBalance?: Amount
  count?: number
  investments?: Holding[]
  totalAmout?: Amount
  totalAmoutInAed?: Amount
}

export type CardProduct = {
  cardNo: string
  encryptedCardNumber: string
  /** Only on a supplementary card. */
  encryptedPrimaryCard?: string
  /** "P" for a primary card, "S" for a supplementary one. */
  cardType: string
  cardStatus: string
  cardDeliveryStatus?: string
  /** "1000" on a credit card. */
  cardIssuer?: string
  cashLimit?: Amount
  cardAccountNumber?: string
  cardHolderName?: string
  plasticTypeDescription: string
  /** The key of the card's picture. */
  shortCode?: string
  assetCode: string
  nickname?: string
  currency: string
  currentBalance?: Amount
  outstandingBalance?: Amount
  availableCreditLimit?: Amount
  totalCreditLimit?: Amount
  minimumPaymentDue?: Amount
  minimumDueAmount?: Amount
  paymentDueDate?: number
  expiryDate?: string
}

export type PolicyProduct = {
  policyNumber: string
  insuranceType: string
  assetCode: string
  policyName?: string
  insurer?: string
  currency: string
  sumInsured: Amount
  premium: Amount
  startDate: number
  expiryDate: number
}

export type CertificateProduct = {
  certificateStartNum: string
  certificateEndNum: string
  assetCode: string
  currency: string
  presentValue: Amount
  purchaseDate?: number
}

type Summary = { count: number; currency: string }

export type AccountSummary = Summary & { availableBalance: Amount; currentBalance: Amount }
export type DepositSummary = Summary & { availableBalance: Amount }
export type LoanSummary = Summary & { totalPrincipleOutstanding: Amount; totalLoanAmount: Amount }
/** The first total is in US dollars, the second in dirhams. */
export type InvestmentSummary = { count: number; totalAccountValue: Amount; totalAccountAedValue: Amount }
export type CardSummary = Summary & { combinedOutstandingBal: Amount; combinedAvailableLimit: Amount }
export type InsuranceSummary = { count: number; placeHolder?: string }
export type PointsSummary = { orvanPoints?: number; orvanPointsInAed?: Amount }
export type CertificateSummary = Summary & { totalAmount: Amount; nextDrawDate: number }

export type AccountsAnswer = {
  snapshot?: { acc?: AccountSummary; dep?: DepositSummary; lon?: LoanSummary; inv?: InvestmentSummary }
  products?: {
    acc?: AccountProduct[]
    dep?: DepositProduct[]
    lon?: LoanProduct[]
    inv?: InvestmentProduct[]
    inactiveAcc?: AccountProduct[]
  }
  globalTrading?: boolean
  localTrading?: boolean
  wealthProducts?: boolean
}
export type CardsAnswer = {
  snapshot?: { crd?: CardSummary }
  products?: { crd?: CardProduct[]; debitCard?: CardProduct[]; disAllowedCard?: CardProduct[] }
}
export type InsuranceAnswer = { snapshot?: { ins?: InsuranceSummary }; products?: { ins?: PolicyProduct[] } }
export type PointsAnswer = { snapshot?: { orv?: PointsSummary }; products?: { orv?: PointsSummary[] } }
export type CertificatesAnswer = { snapshot?: { vml?: CertificateSummary }; products?: { vml?: CertificateProduct[] } }
export type InvestmentAnswer = { investments?: InvestmentProduct[] }
export type InsuranceCriteria = { isValid?: boolean; isEligibleForMotorInsurance?: boolean }
export type WealthCriteria = {
  onboardable?: boolean
  clientClassification?: string
}
export type LoanOffer = { offerExists?: boolean; journeyType?: string; applicatonType?: string }
export type RenewalAnswer = {
  vehicleRenewalEligibleList?: {
    policyNumber: string
    quoteExists: boolean
    daysToPolicyExpiry: number
    simplifiedJourney: boolean
    vehicleMake: string
    vehicleModel: string
  }[]
}
export type PimAccountsAnswer = { accounts: PimAccount[]; ozaPimEligible: boolean }
