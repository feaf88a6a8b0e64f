import type { ProductKind } from '@/core/components/products/productTypes'
import type { Amount } from '@/core/utils/amounts'
import type { DateInput } from '@/core/utils/dates'

/** A product's details. Any field may be missing; screens leave it empty then. */
type Details<Record> = Partial<Record> & { nickname?: string; actionList?: string[] }

export type AccountDetails = Details<{
  accountNumber: string
  iban: string
  branch: string
  branchName: string
  customerName: string
  /** The kind of account, as a text from the bank. */
  productType: string
  accountDescription: string
  /** The class of the account, such as "CURFMF". */
  accountType: string
  category: string
  currency: string
  status: string
  creationDate: DateInput
  relationship: string
  isChequeBookPresent: boolean
  isDebitCardExist: boolean
  currentBalance: Amount
  unClearedBalance: Amount
  balanceAvailable: Amount
  /** What can be spent now. */
  availableBalance: Amount
}>

export type CardDetails = Details<{
  cardNo: string
  encryptedCardNumber: string
  /** On a supplementary card: the `encryptedCardNumber` of its primary card. */
  encryptedPrimaryCard: string
  /** "P" for a primary card, "S" for a supplementary one. */
  cardType: string
  cardStatus: string
  cardHolderName: string
  plasticTypeDescription: string
  /** The key of the card's picture. */
  shortCode: string
  assetCode: string
  currency: string
  currentBalance: Amount
  outstandingBalance: Amount
  totalCreditLimit: Amount
  totalAvailableLimit: Amount
  availableCreditLimit: Amount
  utilisedLimit: Amount
  cashLimit: Amount
  availableCashLimit: Amount
  totalPaymentDue: Amount
  minimumPaymentDue: Amount
  paymentDueDate: DateInput
  lastBillingDate: DateInput
  lastPaymentDate: DateInput
  lastPaymentAmount: Amount
  /** "P" collects the minimum due, any other value all that is owed; empty without automatic payments. */
  autoRecoveryOption: string
  recoveryAccount: string
}>

export type LoanDetails = Details<{
  loanAccNo: string
  customerId: string
  branchId: string
  loanDesc: string
  /** "PLEX" marks a loan whose instalments can be postponed. */
  assetCode: string
  loanCurrency: string
  interestRate: Amount
  bookDate: DateInput
  firstPaymentDate: DateInput
  loanClosureDate: DateInput
  lastPaymentReceivedDate: DateInput
  nextDuedate: DateInput
  noOfInstallments: number
  noOfInstRecd: number
  installmentAmount: Amount
  totalLoanAmount: Amount
  totalLoanAmountPaid: Amount
  totalPrincipalPaid: Amount
  remainingPrincipalBalance: Amount
  principalOutstanding: Amount
  totalOutstanding: Amount
}>

/** How far a loan has been repaid. */
export type AmortizationSummary = {
  currency?: string
  loanTenure?: string
  noOfInstallmentsPaid?: string
  remainingInstallments?: string
  totalDisbursedAmount?: Amount
}

/** One instalment of the schedule by which a loan is repaid. */
export type ScheduledInstalment = {
  currency?: string
  installmentNumber?: number
  dueDate?: DateInput
  principal?: Amount
  interestAmount?: Amount
  emiAmount?: Amount
}

/** `schedule` contains the remaining instalments, the next one first. */
export type RepaymentPlan = AmortizationSummary & { schedule?: ScheduledInstalment[] }

export type DepositDetails = Details<{
  depositAcctNo: string
  /** Known from the list of the customer's products. */
  dealReferenceNumber: string
  branch: string
  depositDescription: string
  depositType: string
  /** Only the deposit of a savings group has one. */
  accountType?: string
  depositCurrency: string
  balance: Amount
  currentBalance: Amount
  /** Per cent a year. */
  interestRate: Amount
  depositDate: DateInput
  maturityDate: DateInput
  maturityAmount: Amount
  /** The account that gets the money back. */
  creditAccount: string
}>

export type PolicyDetails = Details<{
  policyNumber: string
  product: string
  insuranceType: string
  insurer: string
  premiumCurrency: string
  premium: Amount
  insuranceCover: Amount
  policyEffectiveDate: DateInput
  policyExpiryDate: DateInput
  daysToPolicyExpiry: number
}>

export type CertificateDetails = Details<{
  certificateStartNum: string
  certificateEndNum: string
  currency: string
  presentValue: Amount
  purchaseDate: DateInput
}>

export type ProductDetails = AccountDetails &
  CardDetails &
  LoanDetails &
  DepositDetails &
  PolicyDetails &
  CertificateDetails

/** The selected product, with its names from the list. */
export type SelectedProductDetails = {
  productDetails?: ProductDetails & {
    title?: string
    shortName?: string
    productSubType?: string
    loanRepaymentTransactions?: LoanRepayments
  }
  productType?: ProductKind
  identifier?: string
  identifierType?: string | null
}

/** A transaction of an account, a card or a loan. */
export type Transaction = {
  transactionId?: string
  tranDate?: string
  /** "C" for incoming money, "D" for outgoing money. */
  tranType?: string
  amount?: Amount
  currency?: string
  description?: string
  transDescription?: string
  runningBalance?: Amount
  category?: string
  /** On a card's purchase: whether it is repaid in instalments. */
  isEpp?: boolean
  /** On a card's purchase: whether it can be repaid in instalments. */
  isEppEligible?: boolean
}

export type TransactionsPage = {
  transactions?: Transaction[] | null
  /** Only for a loan, per cent a year. */
  interestRate?: Amount
  /** Set by the app: these transactions replace the stored ones instead of being appended. */
  isWhole?: boolean
}

export type TransactionFilter = {
  key: string
  text?: string
  /** The transaction field that must equal `filterByValue`. Without a value, all transactions are shown. */
  filterByField?: string
  filterByValue?: unknown
}

/** The payload for a page of transactions. */
export type TransactionsQuery = {
  productType: ProductKind | 'Current'
  accountNumber?: string
  branch?: string
  cardNumber?: string
  fromDate?: string
  toDate?: string
  pageNumber?: number
  pageSize?: number
}

export type PageQuery = TransactionsQuery & { pageNumber: number; pageSize: number }

export type UncollectedCharges = {
  receivableAmount?: number
  dueTrackDetailsList?: { productCode?: string; amount?: number }[]
}

export type LoanRepayment = { transactionDate?: DateInput; summedAmount?: Amount; currency?: string }
export type LoanRepayments = { transactions: LoanRepayment[] }
export type LoanRepaymentInquiry = {
  accountNumber: string
  branch: string
  loanType: string
  fromDate: string
  toDate: string
}

export type NicknameUpdate = { nickName: string; accountNo: string; currency: string }
