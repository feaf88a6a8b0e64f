import { toBuffer } from 'qrcode'
import { vevoSdkErrorCodes } from '../../../src/features/wallet/sdk/errorCodes'
import type { PaymentAnswer, VevoSdkModule } from '../../../src/features/wallet/sdk/types'
import { answers, controls, refuse } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import type { Fields } from '../../http/fields'
import { codeOf, readCode } from './codes'
import { termsIn } from './terms'
import { book, leftToday, limits, openWalletFor, provider, topUpIfLow, type Wallet, walletOf } from './wallets'

/** The wallet's provider, called by the app's simulated SDK. */

type Call = { bank: Bank; customer: Customer; body: Fields }
type Operation = Exclude<keyof VevoSdkModule, 'initializeSdk' | 'getDeviceFingerprint'>
type Operations = {
  [Name in Operation]: (call: Call) => Awaited<ReturnType<VevoSdkModule[Name]>> | ReturnType<VevoSdkModule[Name]>
}

const ownWallet = ({ bank, customer }: Call) => walletOf(bank, customer) ?? refuse('WALLET_NOT_FOUND')

function usable(call: Call) {
  const wallet = ownWallet(call)
  return wallet.acceptedTerms < provider(call.bank).terms ? refuse('TNC_REACCEPTANCE_REQUIRED') : wallet
}

const panOf = ({ mobile }: Wallet) => `**** ${mobile.slice(2, 6)}`
const byId = (bank: Bank, id?: string) => provider(bank).wallets.find((wallet) => wallet.id === id)

/**
 * Money sent to a mobile number reaches the number's default wallet. If that is at another bank, its balance isn't
 * tracked.
 */
const defaultOf = (wallet: Wallet): Wallet =>
  wallet.isDefault ? wallet : { ...wallet, owner: undefined, balance: 0, isLocked: false, history: [] }

function pay(call: Call, payee: Wallet | undefined): PaymentAnswer {
  const { bank, body } = call
  const payer = usable(call)
  const amount = body.number('amount', 0)
  if (body.text('currency', '') !== '784') refuse('INVALID_CURRENCY')
  if (!payee) return refuse('DESTINATION_WALLET_NOT_FOUND')
  if (payer.isLocked || payee === payer) refuse('TRANSACTION_NOT_ALLOWED')
  if (payee.isLocked) refuse('PAYMENT_TRANSFER_CANNOT_BE_COMPLETED')
  if (amount < limits.minAmount) refuse('LOWER_TRANSACTION_LIMIT_WALLET')
  if (amount > limits.maxAmount) refuse('HIGHER_TRANSACTION_LIMIT_WALLET')
  if (amount > leftToday(bank, payer)) refuse('TRANSACTION_LIMIT_SENDER')
  if (amount > payer.balance) refuse('INSUFFICIENT_BALANCE')
  if (payee.owner && payee.balance + amount > limits.maxBalance) refuse('TRANSACTION_LIMIT_BENEFICIARY')

  const entry = { amount, remarks: body.text('remarks', '') }
  const transactionRefNo = book(bank, payer, { ...entry, type: 'PAID', counterparty: payee.name })
  book(bank, payee, { ...entry, type: 'RECEIVED', counterparty: payer.name })
  const balance = payer.balance.toFixed(2)
  topUpIfLow(bank, payer)
  return { transactionRefNo, balance }
}

function setLock(call: Call, isLocked: boolean) {
  ownWallet(call).isLocked = isLocked
  return true
}

const operations: Operations = {
  setAuthToken: () => true,
  terminateAppInstance: ({ bank, body }) => provider(bank).tokens.delete(body.text('token')),

  getWalletState({ bank, customer }) {
    const wallet = walletOf(bank, customer)
    if (!wallet) return 'INACTIVE'
    return wallet.isLocked ? 'BLOCKED' : 'ACTIVE'
  },
  blockWallet: (call) => setLock(call, true),
  unblockWallet: (call) => setLock(call, false),

  getTermsAndConditions: ({ bank, body }) => ({
    content: termsIn(body.text('language', '')),
    version: String(provider(bank).terms),
    contentType: 'HTML',
  }),
  updateTermsAndCondition(call) {
    const { terms } = provider(call.bank)
    if (call.body.number('version', 0) !== terms) refuse('INVALID_ACCEPTED_VERSION')
    if (ownWallet(call).acceptedTerms === terms) refuse('TERMS_AND_CONDITION_REACCEPTANCE_NOT_REQUIRED')
    ownWallet(call).acceptedTerms = terms
    return true
  },

  createWalletAccount({ bank, customer, body }) {
    const number = body.record('userIdentifierData').record('mobileNumberData').text('mobileNumber', '')
    if (walletOf(bank, customer)) refuse('USER_ALREADY_EXIST')
    if (body.number('acceptedTncVersion', 0) !== provider(bank).terms) refuse('INVALID_TERMS_AND_CONDITIONS')
    if (`971${number}` !== customer.facts.mobile) refuse('INVALID_MOBILE_NUMBER')
    if (!body.text('email', '').includes('@')) refuse('INVALID_EMAIL')
    if (!body.text('lastName', '')) refuse('INVALID_LAST_NAME')
    return { walletId: openWalletFor(bank, customer).id }
  },

  getWalletBalance: (call) => ({ balance: usable(call).balance.toFixed(2), currency: '784' }),
  getWalletProfile(call) {
    const wallet = ownWallet(call)
    const [firstName = '', ...more] = wallet.name.split(' ')
    return {
      walletId: wallet.id,
      name: { firstName, lastName: more.join(' ') },
      mobileNumberInfo: { countryCode: '971', mobileNumber: wallet.mobile },
      email: call.customer.facts.email,
      isDefaultWallet: wallet.isDefault,
      pseudoPan: panOf(wallet),
    }
  },
  getWallets(call) {
    const wallet = ownWallet(call)
    const here = {
      walletId: wallet.id,
      bankName: 'Velmora',
      pseudoPan: panOf(wallet),
      isDefaultWallet: wallet.isDefault,
    }
    const twin = {
      walletId: `${wallet.id}B`,
      bankName: 'Marsa Bank',
      pseudoPan: '**** 7310',
      isDefaultWallet: !wallet.isDefault,
    }
    return wallet.hasTwin ? [here, twin] : [here]
  },
  setAsDefaultWallet(call) {
    if (ownWallet(call).isDefault) refuse('WALLET_ALREADY_DEFAULT')
    ownWallet(call).isDefault = true
    return true
  },

  getWalletTransactions(call) {
    const { body } = call
    const [from, to, kind] = [body.text('fromDate'), body.text('toDate'), body.text('transactionType')]
    const [page, size] = [body.number('pageNumber'), body.number('pageSize')]
    if (from > to) refuse('INVALID_DATE_RANGE')
    if (page < 1) refuse('INVALID_PAGE_NUMBER')
    const found = usable(call).history.filter(
      ({ type, date }) => (kind === 'NO_FILTER' || kind === type) && date >= from && date.slice(0, 10) <= to,
    )
    return {
      sections: found.slice((page - 1) * size, page * size).map((entry) => ({ date: entry.date, data: [entry] })),
      endOfPage: page * size >= found.length,
    }
  },

  async generateQrCode(call) {
    const amount = call.body.number('transactionAmount', -1)
    if (amount < 0 || amount > limits.maxAmount || call.body.text('currency', '') !== '784') refuse('INVALID_QR_INPUT')
    return (await toBuffer(codeOf(usable(call), amount), { scale: 12, margin: 2 })).toString('base64')
  },
  scanQrCode({ bank, body }) {
    const qrCodeString = body.text('qrCodeString', '')
    const code = readCode(qrCodeString)
    const { name, city } = byId(bank, code?.walletId) ?? refuse('QR_SCANNING_FAILED')
    return { qrCodeString, payeeName: name, payeeCity: city, amount: code?.amount }
  },
  payByQr(call) {
    const code = readCode(call.body.text('qrCodeString', '')) ?? refuse('INVALID_QR_CODE_STRING')
    if (code.amount && Number(code.amount) !== call.body.number('amount', 0)) refuse('INVALID_AMOUNT')
    return pay(call, byId(call.bank, code.walletId))
  },
  payByMobileNumber(call) {
    const payee = provider(call.bank).wallets.find(({ mobile }) => mobile === call.body.text('mobileNumber'))
    if (payee && Boolean(payee.owner) !== (call.body.text('payeeUserType') === 'CONSUMER'))
      refuse('INVALID_BENEFICIARY')
    return pay(call, payee && defaultOf(payee))
  },
}

const LOST = 'Carried out, answer lost'
const EMPTY = 'Empty answer'

const failing = controls.choice('Wallet operation that fails', [
  'None',
  'initializeSdk',
  'getDeviceFingerprint',
  ...Object.keys(operations),
])
const failure = controls.choice('Wallet operation fails with', [
  'TECHNICAL_ERROR',
  LOST,
  EMPTY,
  ...[...new Set(Object.values(vevoSdkErrorCodes).flat())].filter((code) => code !== 'TECHNICAL_ERROR').sort(),
])

answers.open('POST', '/provider/{operation}', ['{operation}'], async ({ bank, body, params }): Promise<unknown> => {
  const simulated = failing(bank) === params.operation ? failure(bank) : undefined
  if (simulated === EMPTY) return null
  if (simulated && simulated !== LOST) refuse(simulated)
  // Initialising the SDK needs no token.
  if (!Object.hasOwn(operations, params.operation)) return true

  const issued = provider(bank).tokens.get(body.text('token', ''))
  if (issued?.dfp !== body.text('dfp')) return refuse('INVALID_AUTH_TOKEN')
  const answer = await operations[params.operation as Operation]({ bank, customer: issued.customer, body })
  return simulated ? refuse('NETWORK_ERROR') : answer
})

controls.button('Publish new wallet terms', (bank) => provider(bank).terms++)
