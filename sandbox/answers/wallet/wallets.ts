import type { WalletTransaction } from '../../../src/features/wallet/sdk/types'
import type { AutoTopUpOrder, PaymentRecord } from '../../../src/features/wallet/shared/channel'
import { remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { dayOf } from '../../bank/limits'
import type { Customer } from '../../bank/model'
import { cents } from '../../bank/numbers'
import { freezeOf } from '../../bank/sources'
import { timeOf } from '../transfers/tracker'

/** The provider's wallets, and the bank's data about them. */

export const limits = { minAmount: 1, maxAmount: 10_000, dailyLimit: 15_000, maxBalance: 25_000 }

export type Wallet = {
  id: string
  name: string
  city: string
  /** nine digits */
  mobile: string
  /** a shop has none */
  owner?: Customer
  balance: number
  isLocked: boolean
  isDefault: boolean
  /** the mobile number also has a wallet at another bank */
  hasTwin: boolean
  acceptedTerms: number
  /** newest first */
  history: WalletTransaction[]
}

export const provider = remember((_bank: Bank) => ({
  wallets: [] as Wallet[],
  terms: 2,
  entries: 0,
  /** each was issued for one customer and one phone */
  tokens: new Map<string, { customer: Customer; dfp: string }>(),
}))

export const atBank = remember((_customer: Customer) => ({
  hasConfirmed: false,
  walletId: undefined as string | undefined,
  phones: new Set<string>(),
  records: [] as PaymentRecord[],
  /** Undefined until the customer sets it up. */
  autoTopUp: undefined as AutoTopUpOrder | undefined,
}))

export const walletOf = (bank: Bank, customer: Customer) =>
  provider(bank).wallets.find(({ owner }) => owner === customer)

export function openWallet(bank: Bank, holder: Pick<Wallet, 'name' | 'city' | 'mobile' | 'owner'>) {
  const { wallets, terms } = provider(bank)
  const wallet: Wallet = {
    ...holder,
    id: `VW${holder.mobile}`,
    balance: 0,
    isLocked: false,
    isDefault: true,
    hasTwin: false,
    acceptedTerms: terms,
    history: [],
  }
  wallets.push(wallet)
  return wallet
}

export function openWalletFor(bank: Bank, owner: Customer) {
  const { name, city, mobile } = owner.facts
  return openWallet(bank, { name, city, mobile: mobile.slice(-9), owner })
}

/** The date and time in the UAE. */
const stamp = (at: number) => `${dayOf(at)} ${timeOf(at)}`

type Entry = Pick<WalletTransaction, 'type' | 'counterparty' | 'remarks'> & { amount: number; at?: number }

/** Books an amount, and returns its reference. */
export function book(bank: Bank, wallet: Wallet, { amount, at = bank.clock(), ...entry }: Entry) {
  const isCredit = ['ADDED', 'RECEIVED', 'REFUNDED'].includes(entry.type)
  const transactionId = `VV${70_410_000 + ++provider(bank).entries}`
  wallet.balance = cents(wallet.balance + (isCredit ? amount : -amount))
  wallet.history.unshift({ ...entry, transactionId, amount: amount.toFixed(2), date: stamp(at) })
  return transactionId
}

export function leftToday(bank: Bank, { history }: Wallet) {
  const today = stamp(bank.clock()).slice(0, 10)
  const paid = history.filter(({ type, date }) => type === 'PAID' && date.startsWith(today))
  return cents(paid.reduce((left, { amount }) => left - Number(amount), limits.dailyLimit))
}

export const accountName = ({ number }: { number: string }) => `**** ${number.slice(-4)}`

/** Runs after a payment from a wallet. Does nothing if the account can't pay. */
export function topUpIfLow(bank: Bank, wallet: Wallet) {
  if (!wallet.owner) return
  const { autoTopUpEnabled, debitAccountNo, topUpAmount, triggerAmount } = atBank(wallet.owner).autoTopUp ?? {}
  if (autoTopUpEnabled !== 'Y' || wallet.balance >= Number(triggerAmount)) return
  const amount = Number(topUpAmount)
  const account = wallet.owner.accounts.find(({ number }) => number === debitAccountNo)
  if (account?.status !== 'ACTIVE' || account.balance < amount || freezeOf(account).debits) return
  bank.pay(account, amount, 'Vevo wallet auto top-up')
  book(bank, wallet, { type: 'ADDED', amount, counterparty: accountName(account) })
}
