import {
  CalendarIcon,
  ChartIcon,
  CheckIcon,
  ClockIcon,
  DocumentIcon,
  HomeIcon,
  InfoIcon,
  MoreIcon,
  PiggyBankIcon,
  ShieldIcon,
} from '@/core/components/icons/drawings'
import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import {
  ROUTE_AMORTIZATION_DETAIL_VIEW,
  ROUTE_LOAN_REPAYMENT_ACTIVITY,
  ROUTE_LOANS_POSTPONEMENT_VERIFICATION,
  ROUTE_PRODUCT_INFO_DETAIL_VIEW,
} from '@/core/navigation/routeNames'
import { linkTo } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { type DateInput, getFormattedDate } from '@/core/utils/dates'
import { getString } from '@/core/utils/texts'
import { type ActionEntry, itemsOf, offeredOf, targetOf } from '../shared/actionTable'
import { bankWord } from '../shared/bankWord'
import {
  ACTION_OPTIONS,
  type ActionKey,
  PRODUCT_INFO_OPTIONS,
  type ProductDataRow,
  type ProductDataSection,
} from '../shared/productActions'
import type { AmortizationSummary, LoanDetails, ScheduledInstalment } from '../shared/types'
import '../texts'

/** The instalments of this product can be postponed. */
const POSTPONABLE = 'PLEX'

type LoanAction = ActionEntry<LoanDetails> & {
  /** Directly in the row, or behind "more". The bank doesn't accept the latter requests through the app. */
  place?: 'row' | 'more'
}

/** A loan's actions. */
const actions: LoanAction[] = [
  {
    key: ACTION_OPTIONS.LOAN_DETAILS,
    title: 'productActions.loanDetails',
    imageIcon: InfoIcon,
    place: 'row',
    target: (productDetails) => linkTo(ROUTE_PRODUCT_INFO_DETAIL_VIEW, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.AMORTIZATION_DETAILS,
    title: 'productActions.amortizationDetails',
    imageIcon: ChartIcon,
    restrictKeys: [ActionKeys.LOANS_AMORTIZATIONDETAILS_VIEW],
    place: 'row',
    target: (productDetails) => linkTo(ROUTE_AMORTIZATION_DETAIL_VIEW, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.REPAYMENT_ENQUIRY,
    title: 'productActions.repaymentEnquiry',
    imageIcon: CalendarIcon,
    restrictKeys: [ActionKeys.REPAYMENT_ENQUIRY_VIEW],
    place: 'row',
    target: (_loan, t) => linkTo(ROUTE_LOAN_REPAYMENT_ACTIVITY, { title: t('global.loanRepaymentInquiry') }),
  },
  {
    key: ACTION_OPTIONS.PART_PAYMENT,
    title: 'products.loanDetails.partPayment',
    imageIcon: PiggyBankIcon,
    restrictKeys: [ActionKeys.PART_PAYMENT_VIEW],
    place: 'more',
  },
  {
    key: ACTION_OPTIONS.FULL_LOAN_SETTLEMENT,
    title: 'products.loanDetails.fullLoanSettlement',
    imageIcon: CheckIcon,
    restrictKeys: [ActionKeys.FULL_LOAN_SETTLEMENT_VIEW],
    place: 'more',
  },
  {
    key: ACTION_OPTIONS.LIFE_INSURANCE_CERTIFICATE,
    title: 'products.loanDetails.lifeInsuranceCertificate',
    imageIcon: ShieldIcon,
    restrictKeys: [ActionKeys.LIFE_INSURANCE_CERTIFICATE_VIEW],
    place: 'more',
  },
  {
    key: ACTION_OPTIONS.PROPERTY_INSURANCE_CERTIFICATE,
    title: 'products.loanDetails.propertyInsuranceCertificate',
    imageIcon: HomeIcon,
    restrictKeys: [ActionKeys.PROPERTY_INSURANCE_CERTIFICATE_VIEW],
    place: 'more',
  },
  {
    key: ACTION_OPTIONS.TITLE_DEED,
    title: 'products.loanDetails.titleDeed',
    imageIcon: DocumentIcon,
    restrictKeys: [ActionKeys.TITLE_DEED_VIEW],
    place: 'more',
  },
  {
    key: ACTION_OPTIONS.MORE_OPTIONS,
    title: 'productActions.moreOptions',
    imageIcon: MoreIcon,
    place: 'row',
    when: () => false,
  },
  {
    key: ACTION_OPTIONS.POSTPONE_INSTALMENT,
    title: 'productActions.postponeInstalment',
    imageIcon: ClockIcon,
    restrictKeys: [ActionKeys.LOANS_POSTPONEMENT_VIEW],
    isHidden: ({ assetCode }) => assetCode !== POSTPONABLE,
    target: (productDetails) => linkTo(ROUTE_LOANS_POSTPONEMENT_VERIFICATION, { productDetails }),
  },
]

const placedIn = (wanted: LoanAction['place']) =>
  actions.filter(({ place }) => place === wanted).map(({ key }): ActionKey => key)

export const getLoansActions = (loan: LoanDetails) => offeredOf(actions, loan)
export const getLoansImmediateActions = () => placedIn('row')
export const getLoansExtraActions = () => placedIn('more')
export const getLoansActionItems = (loan: LoanDetails, t: Translate) => itemsOf(t, actions, loan)
export const getLoansNavigationTo = (key: ActionKey, loan: LoanDetails, t: Translate) => targetOf(actions, key, loan, t)

/** A row labelled with one of the loans' texts. */
const row = (
  t: Translate,
  key: ProductDataRow['key'],
  label: KeyIn<'products.loanDetails'>,
  detail: string,
): ProductDataRow => ({
  key,
  info: t(`products.loanDetails.${label}`),
  detail,
})

export function loanAccountsDetails(t: Translate, loan: LoanDetails): ProductDataRow[] {
  const date = (key: ProductDataRow['key'], label: KeyIn<'products.loanDetails'>, value: DateInput) =>
    row(t, key, label, getFormattedDate(value))
  return [
    row(t, PRODUCT_INFO_OPTIONS.LOAN_NUMBER, 'loanNumber', loan.loanAccNo ?? ''),
    row(t, PRODUCT_INFO_OPTIONS.CUSTOMER_ID, 'customerId', loan.customerId ?? ''),
    row(t, PRODUCT_INFO_OPTIONS.TOTAL_INSTALLMENTS, 'totalInstallments', getString(loan.noOfInstallments)),
    row(t, PRODUCT_INFO_OPTIONS.PRODUCT_NAME, 'productName', bankWord(t, loan.loanDesc, loan.loanDesc)),
    { key: PRODUCT_INFO_OPTIONS.CURRENCY, info: t('global.currency'), detail: loan.loanCurrency ?? '' },
    {
      key: PRODUCT_INFO_OPTIONS.NICKNAME,
      info: t('global.nickname'),
      detail: loan.nickname ?? '',
      emptyStateData: t('products.loanDetails.enterYourNickname'),
      navigatable: true,
      restrictKeys: [ActionKeys.LOANS_VIEW, ActionKeys.PRODUCTS_NICKNAME_VIEW],
    },
    date(PRODUCT_INFO_OPTIONS.DISBURSAL_DATE, 'disbursalDate', loan.bookDate),
    date(PRODUCT_INFO_OPTIONS.FIRST_PAYMENT_DATE, 'firstPaymentDate', loan.firstPaymentDate),
    date(PRODUCT_INFO_OPTIONS.PROJECTED_LAST_PAYMENT_DATE, 'projectedLastPaymentDate', loan.loanClosureDate),
    date(PRODUCT_INFO_OPTIONS.LAST_PAYMENT_DATE, 'lastPaymentDate', loan.lastPaymentReceivedDate),
    date(PRODUCT_INFO_OPTIONS.NEXT_PAYMENT_DATE, 'nextPaymentDate', loan.nextDuedate),
    row(t, PRODUCT_INFO_OPTIONS.NO_OF_INSTALLMENTS_PAID, 'noOfInstallmentsPaid', getString(loan.noOfInstRecd ?? 0)),
  ]
}

export function loanDetails(t: Translate, loan: LoanDetails): ProductDataRow[] {
  const { loanCurrency, interestRate } = loan
  const amount = (key: ProductDataRow['key'], label: KeyIn<'products.loanDetails'>, value: Amount) =>
    row(t, key, label, getCurrencyFormattedString(value, loanCurrency))
  return [
    amount(PRODUCT_INFO_OPTIONS.TOTAL_LOAN_AMOUNT, 'totalLoanAmount', loan.totalLoanAmount),
    amount(PRODUCT_INFO_OPTIONS.TOTAL_LOAN_AMOUNT_PAID, 'totalLoanAmountPaid', loan.totalLoanAmountPaid),
    amount(PRODUCT_INFO_OPTIONS.TOTAL_PRINCIPAL_PAID, 'totalPrincipalPaid', loan.totalPrincipalPaid),
    amount(
      PRODUCT_INFO_OPTIONS.REMAINING_PRINCIPAL_BALANCE,
      'remainingPrincipalBalance',
      loan.remainingPrincipalBalance,
    ),
    amount(PRODUCT_INFO_OPTIONS.MONTHLY_INSTALLMENT_AMOUNT, 'monthlyInstallmentAmount', loan.installmentAmount),
    row(t, PRODUCT_INFO_OPTIONS.INTEREST, 'interest', getString(interestRate) && `${interestRate}%`),
  ]
}

export const getLoansDetailsData = (loan: LoanDetails, t: Translate): ProductDataSection[] => [
  { title: t('products.loanDetails.loanAccountDetails'), data: loanAccountsDetails(t, loan) },
  { title: t('global.loanDetails'), data: loanDetails(t, loan) },
]

export const loanAmortizationDetails = (t: Translate, summary: AmortizationSummary): ProductDataRow[] => [
  row(t, PRODUCT_INFO_OPTIONS.LOAN_TENURE, 'loanTenure', summary.loanTenure ?? ''),
  row(t, PRODUCT_INFO_OPTIONS.NO_OF_INSTALLMENTS_PAID, 'noOfInstallmentsPaid', summary.noOfInstallmentsPaid ?? ''),
  row(t, PRODUCT_INFO_OPTIONS.REMAINING_INSTALLMENTS, 'remainingInstallments', summary.remainingInstallments ?? ''),
  row(
    t,
    PRODUCT_INFO_OPTIONS.TOTAL_DISBURSED_AMOUNT,
    'totalDisbursedAmount',
    getCurrencyFormattedString(summary.totalDisbursedAmount, summary.currency),
  ),
]

export const getAmortizationData = (summary: AmortizationSummary, t: Translate): ProductDataSection[] => [
  { title: t('products.loanDetails.accountDetails'), data: loanAmortizationDetails(t, summary) },
]

export function loanAmortizationChartEntry(t: Translate, entry: ScheduledInstalment): ProductDataRow[] {
  const line = (label: KeyIn<'products.loanDetails'>, detail: string) => ({
    info: t(`products.loanDetails.${label}`),
    detail,
  })
  const amount = (value: Amount) => getCurrencyFormattedString(value, entry.currency)
  return [
    line('installmentNumber', getString(entry.installmentNumber)),
    line('dueDate', getFormattedDate(entry.dueDate)),
    line('principal', amount(entry.principal)),
    line('interestAmount', amount(entry.interestAmount)),
    line('emiAmount', amount(entry.emiAmount)),
  ]
}

/** The row above the repayments that identifies the loan. */
export const loanRepaymentEntry = (t: Translate, { loanAccNo = '' }: LoanDetails): ProductDataRow[] => [
  row(t, 0, 'loanAccountNumber', loanAccNo),
]
