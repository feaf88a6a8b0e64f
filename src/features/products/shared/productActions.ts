import type { ComponentType } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import type { Restrictable } from '@/core/session/entitlements'

/** The actions of all products. Others rely on the numbers, so new keys go at the end. */
export const ACTION_OPTIONS = {
  YOUR_DEALS: 0,
  SEND_MONEY: 1,
  ACCOUNT_DETAILS: 2,
  CARD_DETAILS: 3,
  CARD_CONTROL: 4,
  CREDIT_CARD_CONTROL: 5,
  MORE_OPTIONS: 6,
  ESTATEMENT: 7,
  PAPER_STATEMENT: 8,
  REWARDS: 9,
  CASHBACK_REDEMPTION: 10,
  ACTION2: 11,
  ACTION3: 12,
  CHECK_BOOK: 13,
  LOAN_DETAILS: 14,
  AMORTIZATION_DETAILS: 15,
  REPAYMENT_ENQUIRY: 16,
  PART_PAYMENT: 17,
  FULL_LOAN_SETTLEMENT: 18,
  LIFE_INSURANCE_CERTIFICATE: 19,
  PROPERTY_INSURANCE_CERTIFICATE: 20,
  TITLE_DEED: 21,
  DEPOSIT_DETAILS: 22,
  AMEND_DEPOSIT: 23,
  REDEEM_DEPOSIT: 24,
  EIBOR_LIBOR: 25,
  CARDLESS_CASH: 26,
  ACTIVATE_CARD: 27,
  CREDIT_CARD_LIMIT: 28,
  CLOSE_ACCOUNT: 29,
  CLOSE_WISP_SAVER_ACCOUNT: 30,
  AMEND_FD: 31,
  CREDIT_CARD_CANCELATION: 32,
  PAY_PROTECT_CANCELLATION: 33,
  POSTPONE_INSTALMENT: 34,
  CARD_SUPPLEMENTARY_APPLY: 35,
  PAY_CARD: 36,
} as const

export type ActionKey = (typeof ACTION_OPTIONS)[keyof typeof ACTION_OPTIONS]

/** The issuer of credit cards, for lists that mix them with other cards. */
export const CREDIT_ISSUER = '1000'

/** How an action is displayed. The session's `restrictKeys` and the product's allowed keys can hide it. */
export type ProductActionItem = Restrictable & {
  key: ActionKey
  title: string
  imageIcon: ComponentType<DrawingProps>
  /** Greyed out and disabled. */
  disabledAction?: boolean
  hideAction?: boolean
}

/** The rows among a product's details. */
export const PRODUCT_INFO_OPTIONS = {
  NICKNAME: 'NICKNAME',
  ACCOUNT_TYPE: 'ACCOUNT_TYPE',
  CURRENCY: 'CURRENCY',
  STATUS: 'STATUS',
  OPENING_DATE: 'OPENING_DATE',
  ACCOUNT_RELATIONSHIP: 'ACCOUNT_RELATIONSHIP',
  ACCOUNT_NUMBER: 'ACCOUNT_NUMBER',
  IBAN: 'IBAN',
  SHARE: 'SHARE',
  CHEQUE_BOOK: 'CHEQUE_BOOK',
  CURRENT_BALANCE: 'CURRENT_BALANCE',
  UNCLEARD_BALANCE: 'UNCLEARD_BALANCE',
  BALANCE_AVAILABLE: 'BALANCE_AVAILABLE',
  NET_AVAILABLE_BALANCE_FOR_WITHDRAWAL: 'NET_AVAILABLE_BALANCE_FOR_WITHDRAWAL',
  MINIMUM_DUE_AMOUNT: 'MINIMUM_DUE_AMOUNT',
  PAYMENT_DUE_DATE: 'PAYMENT_DUE_DATE',
  AUTO_PAYMENT: 'AUTO_PAYMENT',
  STATEMENT_DATE: 'STATEMENT_DATE',
  STATEMENT_DUE_AMOUNT: 'STATEMENT_DUE_AMOUNT',
  COMBINED_AVAILABLE_CASH_LIMIT: 'COMBINED_AVAILABLE_CASH_LIMIT',
  TOTAL_UNBILLED_AMOUNT: 'TOTAL_UNBILLED_AMOUNT',
  AVAILABLE_CASH_LIMIT: 'AVAILABLE_CASH_LIMIT',
  CASH_WITHDRAWAL_LIMIT: 'CASH_WITHDRAWAL_LIMIT',
  PAID_ON: 'PAID_ON',
  PAID_AMOUNT: 'PAID_AMOUNT',
  RECOVERY_ACCOUNT: 'RECOVERY_ACCOUNT',
  LOAN_NUMBER: 'LOAN_NUMBER',
  CUSTOMER_ID: 'CUSTOMER_ID',
  TOTAL_INSTALLMENTS: 'TOTAL_INSTALLMENTS',
  PRODUCT_NAME: 'PRODUCT_NAME',
  DISBURSAL_DATE: 'DISBURSAL_DATE',
  FIRST_PAYMENT_DATE: 'FIRST_PAYMENT_DATE',
  PROJECTED_LAST_PAYMENT_DATE: 'PROJECTED_LAST_PAYMENT_DATE',
  LAST_PAYMENT_DATE: 'LAST_PAYMENT_DATE',
  NEXT_PAYMENT_DATE: 'NEXT_PAYMENT_DATE',
  NO_OF_INSTALLMENTS_PAID: 'NO_OF_INSTALLMENTS_PAID',
  TOTAL_LOAN_AMOUNT: 'TOTAL_LOAN_AMOUNT',
  TOTAL_LOAN_AMOUNT_PAID: 'TOTAL_LOAN_AMOUNT_PAID',
  TOTAL_PRINCIPAL_PAID: 'TOTAL_PRINCIPAL_PAID',
  REMAINING_PRINCIPAL_BALANCE: 'REMAINING_PRINCIPAL_BALANCE',
  MONTHLY_INSTALLMENT_AMOUNT: 'MONTHLY_INSTALLMENT_AMOUNT',
  INTEREST: 'INTEREST',
  LOAN_TENURE: 'LOAN_TENURE',
  REMAINING_INSTALLMENTS: 'REMAINING_INSTALLMENTS',
  TOTAL_DISBURSED_AMOUNT: 'TOTAL_DISBURSED_AMOUNT',
  DEPOSIT_NUMBER: 'DEPOSIT_NUMBER',
  DEPOSIT_DATE: 'DEPOSIT_DATE',
  MATURITY_DATE: 'MATURITY_DATE',
  MATURITY_AMOUNT: 'MATURITY_AMOUNT',
  CREDIT_ACCOUNT: 'CREDIT_ACCOUNT',
  POLICY_NUMBER: 'POLICY_NUMBER',
  INSURER: 'INSURER',
  PREMIUM: 'PREMIUM',
  COVER: 'COVER',
} as const

type InfoKey = (typeof PRODUCT_INFO_OPTIONS)[keyof typeof PRODUCT_INFO_OPTIONS]

/** Colour roles among the details. The theme maps them to colours. */
export const ColorInfo = {
  NONE: 0,
  SHARE_COLOR: 1,
  ACTIVE_COLOR: 2,
  INACTIVE_COLOR: 3,
  LOCKED_COLOR: 4,
  BLOCKED_COLOR: 5,
} as const

type ColorRole = (typeof ColorInfo)[keyof typeof ColorInfo]

/** One label and its value among the details. */
export type ProductDataRow = Restrictable & {
  key?: InfoKey | 0
  info: string
  detail?: string
  /** The displayed text, if it differs from the copied one. */
  shown?: string
  /** Shown instead of an empty value, as an invitation to enter one. */
  emptyStateData?: string
  /** The row opens a screen: the nickname, or a card's automatic payments. */
  navigatable?: boolean
  nickName?: boolean
  copyable?: boolean
  /** The row shares the account's details. */
  share?: boolean
  onShareClicked?: () => void
  /** The colour of the control that copies or shares. */
  shareColor?: ColorRole
  /** The colour of the value. */
  color?: ColorRole | true
  icon?: ComponentType<DrawingProps>
  bordered?: boolean
}

export type ProductDataSection = { title?: string; data: ProductDataRow[] }

/** Why the signature journey was opened. */
export const UpdateSignatureJourneyTypes = { GENERIC: 'GENERIC', CHEQUE_BOOK: 'CHEQUE_BOOK' } as const
