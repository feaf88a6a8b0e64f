import { ProductStatus } from '@/core/components/products/productTypes'
import { type Amount, customToFixed } from '@/core/utils/amounts'
import { AMOUNT_DECIMALS, isCcyXauXag, multiplyFloats } from '@/features/transfers/shared/vocabulary'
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

/** Whether the money leaves the investment for the bank account. */
export const isSell = (type: TransactionType) =>
  type === GOLD_TRANSACTION_TYPE.SELL || type === SAXO_TRANSACTION_TYPE.WITHDRAW

/** True when the transaction would overdraw the bank account. */
export const checkBalance = (available: Amount, needed: Amount, type: TransactionType) =>
  !isSell(type) && Number(available) < Number(needed)

const NOT_FOR_TRADING = ['XAU', 'XAG', 'TMSPRD']

/** Whether an account may pay for a product, or be paid by it. */
export function checkAccountValid({ accountType = '', currency, status }: Partial<BankAccount>, id: ProductId) {
  if (status !== ProductStatus.ACTIVE) return false
  return id === 'trading' ? !NOT_FOR_TRADING.includes(accountType) && !isCcyXauXag(currency) : currency === CURRENCY_AED
}

const transferTypes = { trading: 'SAXO', gold: 'XAU', silver: 'XAG' }

/** What the bank calls a product's transfers when it is asked which accounts may take part. */
export const getInvestmentTransferType = (id: ProductId) => transferTypes[id]

type Listed = { accountNo?: string; productType?: string; currency?: string; status?: string }

/** The account in dirhams to start with: a current account before a savings account. */
export function getCurrentAccountNumber(accounts: readonly Listed[] = []) {
  const usable = accounts.filter(({ currency, status }) => currency === CURRENCY_AED && status === ProductStatus.ACTIVE)
  const first = (type: string) => usable.find(({ productType }) => productType === type)?.accountNo
  return first('Current') ?? first('Savings') ?? ''
}

/** The titles are keys of texts. */
export function groupPricePlanCategory({ pricePlans = [] }: { pricePlans?: PricePlan[] } = {}): PricePlanSection[] {
  const of = (wanted: string) => pricePlans.filter(({ category }) => category === wanted)
  return [
    { data: of('Currency') },
    { title: 'products.investmentDetails.globalStock.pricePlan.section.0', data: of('Share') },
    { title: 'products.investmentDetails.globalStock.pricePlan.section.1', data: of('Trade') },
  ]
}

/** Asks what one unit of the investment's currency costs, or fetches, in the bank account's. */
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

/** What a transfer of so much comes to on the account. */
export const priced = (
  transfer: InvestmentTransfer,
  selectedAccount: SelectedAccount,
  amount: string,
): InvestmentOrder => ({
  ...transfer,
  selectedAccount,
  amount: customToFixed(Number(amount), AMOUNT_DECIMALS),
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

/** The section of an order's texts. */
export const textsOf = ({ id, type }: Pick<InvestmentTransfer, 'id' | 'type'>) => orderTexts[id][type]!
