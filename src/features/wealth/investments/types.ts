import type { TextKey } from '@/core/i18n/textKeys'
import type { TransferSource } from '@/features/transfers/shared/vocabulary'

export type Metal = 'gold' | 'silver'
export type ProductId = Metal | 'trading'
export type TransactionType = 'buy' | 'sell' | 'deposit' | 'withdraw'

/** `available` is the amount that can be withdrawn. */
type InvestmentAccount = { identifier: string; currency: string; available: number }

/** The data that every transfer starts with. */
export type InvestmentTransfer = { id: ProductId; type: TransactionType; investmentAccount: InvestmentAccount }

export type BankAccount = TransferSource & { accountNumber: string }

/** `liveRate` is the value of one unit of the investment's currency in this account's currency. */
export type SelectedAccount = BankAccount & { liveRate: number; financialNumber?: string }

/** `amount` is in the investment's currency, `convertedAmount` in the bank account's. */
export type InvestmentOrder = InvestmentTransfer & {
  selectedAccount: SelectedAccount
  amount: string
  convertedAmount: number
}

export type RateQuery = {
  accountNumber: string
  accountCurrency: string
  accountCurrencyAmount: 1
  transactionCurrency: string
  conversionType?: 'AC-TRN'
}

export type FundTransfer = {
  fromAccount: string
  toAccount: string
  /** The ounces bought. */
  amount?: string
  /** The ounces sold. */
  srcAmount?: string
  serviceType: 'WYVA'
  purposeCode: string
  purposeDesc: string
  chargeBearer: 'O'
  finTxnNo?: string
  currency: string
  convertedAmount: number
}

export type CashTransfer = {
  screenType: 'depositCash' | 'Withdraw'
  saxoAccountNumber: string
  accountNumber: string
  amount: string
  debitedAmount: number
  finTxnNo?: string
}
export type CashReferences = { channelRefNo?: string; hostRefNo?: string }

export type SurveyAnswers = { questionId: number; question: string; answer: number }[]

/**
 * A plan of the category "Currency" contains the account's charges. The others contain an exchange and its commission.
 */
export type PricePlan = {
  category: string
  exchangeHouse?: string
  categoryValue?: string
  commission?: string
  currency?: string
  conversionFee?: string
  custodyFee?: string
  minimumDeposit?: string
}
export type PricePlanSection = { title?: TextKey; data: PricePlan[] }
