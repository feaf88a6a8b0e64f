import { unlessActive } from '@/core/journey/sources'
import { type Amount, customToFixed, decimalsOf } from '@/core/utils/amounts'
import { isCcyXauXag, multiplyFloats } from '@/features/transfers/shared/vocabulary'
import { CURRENCY_AED, GOLD_TRANSACTION_TYPE, SAXO_TRANSACTION_TYPE } from './investmentConstants'
import type {
  BankAccount,
  CashTransfer,
  FundTransfer,
  InvestmentOrder,
  InvestmentTransfer,
  PricePlan,
  PricePlanSection,
  ProductId,
  RateQuery,
  SelectedAccount,
  TransactionType,
} from './types'

/** Whether the money moves from the investment to the bank account. */
export const isSell = (type: TransactionType) =>
  type === GOLD_TRANSACTION_TYPE.SELL || type === SAXO_TRANSACTION_TYPE.WITHDRAW

/** True when the transaction would overdraw the bank account. */
export const checkBalance = (available: Amount, needed: Amount, type: TransactionType) =>
  !isSell(type) && Number(available) < Number(needed)

const NOT_FOR_TRADING = ['XAU', 'XAG', 'TMSPRD']

/** Whether an account can be used to pay for a product, or to receive its proceeds. */
export function checkAccountValid({ accountType = '', currency, status }: Partial<BankAccount>, id: ProductId) {
  if (unlessActive({ status })) return false
  return id === 'trading' ? !NOT_FOR_TRADING.includes(accountType) && !isCcyXauXag(currency) : currency === CURRENCY_AED
}

const transferTypes = { trading: 'SAXO', gold: 'XAU', silver: 'XAG' }

/** The bank's name for a product's transfers, needed to fetch the accounts for them. */
export const getInvestmentTransferType = (id: ProductId) => transferTypes[id]

type Listed = { accountNo?: string; productType?: string; currency?: string; status?: string }

/** The default dirham account. Prefers a current account to a savings account. */
export function getCurrentAccountNumber(accounts: readonly Listed[] = []) {
  const usable = accounts.filter((one) => one.currency === CURRENCY_AED && !unlessActive(one))
  const first = (type: string) => usable.find(({ productType }) => productType === type)?.accountNo
  return first('Current') ?? first('Savings') ?? ''
}

/** The titles are text keys. */
export function groupPricePlanCategory({ pricePlans = [] }: { pricePlans?: PricePlan[] } = {}): PricePlanSection[] {
  const of = (wanted: string) => pricePlans.filter(({ category }) => category === wanted)
  return [
    { data: of('Currency') },
    { title: 'products.investmentDetails.globalStock.pricePlan.section.0', data: of('Share') },
    { title: 'products.investmentDetails.globalStock.pricePlan.section.1', data: of('Trade') },
  ]
}

/** The request for the rate from one unit of the investment's currency to the bank account's currency. */
export function rateQueryOf({ type, investmentAccount }: InvestmentTransfer, account: BankAccount): RateQuery {
  const { accountNumber, currency } = account
  if (!isSell(type))
    return {
      accountNumber,
      accountCurrency: currency,
      accountCurrencyAmount: 1,
      transactionCurrency: investmentAccount.currency,
    }
  return {
    accountNumber: type === GOLD_TRANSACTION_TYPE.SELL ? investmentAccount.identifier : accountNumber,
    accountCurrency: investmentAccount.currency,
    accountCurrencyAmount: 1,
    transactionCurrency: currency,
    conversionType: 'AC-TRN',
  }
}

/** Adds the amount in the account's currency to a transfer. */
export const priced = (
  transfer: InvestmentTransfer,
  selectedAccount: SelectedAccount,
  amount: string,
): InvestmentOrder => ({
  ...transfer,
  selectedAccount,
  amount: customToFixed(Number(amount), decimalsOf(transfer.investmentAccount.currency)),
  convertedAmount: multiplyFloats(Number(amount) || 0, selectedAccount.liveRate, selectedAccount.currency),
})

export function fundTransferOf(order: InvestmentOrder): FundTransfer {
  const { type, amount, convertedAmount, investmentAccount, selectedAccount } = order
  const [metal, cash] = [investmentAccount.identifier, selectedAccount.accountNumber]
  return {
    ...(isSell(type)
      ? { fromAccount: metal, toAccount: cash, srcAmount: amount }
      : { fromAccount: cash, toAccount: metal, amount }),
    serviceType: 'WYVA',
    purposeCode: 'FAM',
    purposeDesc: 'Family Support',
    chargeBearer: 'O',
    finTxnNo: selectedAccount.financialNumber,
    currency: investmentAccount.currency,
    convertedAmount,
  }
}

export const cashTransferOf = (order: InvestmentOrder): CashTransfer => ({
  screenType: isSell(order.type) ? 'Withdraw' : 'depositCash',
  saxoAccountNumber: order.investmentAccount.identifier,
  accountNumber: order.selectedAccount.accountNumber,
  amount: order.amount,
  debitedAmount: order.convertedAmount,
  finTxnNo: order.selectedAccount.financialNumber,
})

type OrderTexts = `products.investmentDetails.${ProductId}.${TransactionType}`
const orderTexts: Record<ProductId, Partial<Record<TransactionType, OrderTexts>>> = {
  gold: { buy: 'products.investmentDetails.gold.buy', sell: 'products.investmentDetails.gold.sell' },
  silver: { buy: 'products.investmentDetails.silver.buy', sell: 'products.investmentDetails.silver.sell' },
  trading: {
    deposit: 'products.investmentDetails.trading.deposit',
    withdraw: 'products.investmentDetails.trading.withdraw',
  },
}

/** The text section of an order. */
export const textsOf = ({ id, type }: Pick<InvestmentTransfer, 'id' | 'type'>) => orderTexts[id][type]!
