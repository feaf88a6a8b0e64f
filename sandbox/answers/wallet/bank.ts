import { randomUUID } from 'node:crypto'
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type * as App from '../../../src/features/wallet/shared/channel'
import { answers, assumed, type CustomerRequest, decline, refuse, type Unread } from '../../answering'
import { checkKyc, kycOf } from '../../bank/kyc'
import { DAY } from '../../bank/numbers'
import { freezeOf } from '../../bank/sources'
import { accountName, atBank, book, leftToday, limits, provider, walletOf } from './wallets'

answers.on(
  'POST',
  Endpoints.GET_JWT_TOKEN_FOR_VEVO_ENDPOINT,
  [],
  ({ bank, customer, body }): ResponseOf<typeof App.getJwtTokenForVevo> => {
    body.only('dfp')
    const token = randomUUID()
    const dfp = Buffer.from(body.text('dfp'), 'base64').toString()
    provider(bank).tokens.set(token, { customer, dfp })
    atBank(customer).phones.add(dfp)
    return token
  },
)

answers.on('GET', Endpoints.GET_CUSTOMER_DATA_ENDPOINT, [], ({ bank, customer }): Partial<App.CustomerData> => {
  const { name, born, gender, email, mobile, emiratesId } = customer.facts
  const [firstName = '', ...more] = name.split(' ')
  return assumed({
    firstName,
    lastName: more.join(' '),
    dateOfBirth: born,
    gender: gender === 'F' ? 'FEMALE' : 'MALE',
    email,
    mobileNumber: mobile,
    emiratesId,
    emiratesIdExpiry: new Date(bank.clock() + 700 * DAY).toISOString().slice(0, 10),
    bankId: 'VELMORA',
    programCode: 'RETAIL',
    isKycExpired: kycOf(customer).isExpired,
  })
})

answers.on('POST', Endpoints.REQUEST_VEVO_GENERIC_OTP, [], ({ customer, body }): void => {
  body.only()
  checkKyc(customer)
  atBank(customer).hasConfirmed = true
})

answers.on('POST', Endpoints.SAVE_VEVO_REGISTRATION_DETAILS_ENDPOINT, [], ({ bank, customer, body }): Unread => {
  body.only('walletId', 'dfp', 'mobileNo')
  const known = atBank(customer)
  const wallet = walletOf(bank, customer)
  if (known.walletId === body.text('walletId')) decline('EDW_WALLET_ID_ALREADY_REGISTERED')
  if (!known.hasConfirmed || !known.phones.has(body.text('dfp'))) decline('INVALID_REQUEST')
  if (wallet?.id !== body.text('walletId') || `0${wallet.mobile}` !== body.text('mobileNo')) decline('INVALID_REQUEST')
  known.walletId = body.text('walletId')
  return {}
})

answers.on(
  'GET',
  Endpoints.GET_VEVO_WALLET_REGISTRATION_DETAILS_ENDPOINT,
  [],
  ({ customer }): Partial<App.RegistrationDetails> => assumed({ walletId: atBank(customer).walletId }),
)

function registeredWallet({ bank, customer, body }: CustomerRequest<never>) {
  const wallet = atBank(customer).walletId === body.text('walletId') && walletOf(bank, customer)
  return wallet || refuse('INVALID_REQUEST', 'This wallet is not one of yours.')
}

function dirhamAccount({ customer, body }: CustomerRequest<never>, field: string) {
  const account = customer.account(body.text(field))
  return account.currency === 'AED' && account.status === 'ACTIVE' ? account : refuse('TN-4102')
}

function amountOf({ body }: CustomerRequest<never>, field: string) {
  const amount = body.number(field)
  return amount >= limits.minAmount && amount <= limits.maxAmount ? amount : refuse('TN-4001')
}

/** Checks that top-ups and withdrawals have in common. */
function funding(request: CustomerRequest<never>, accountField: string) {
  request.body.only('amount', accountField, 'walletId', 'deviceFingerprint', 'otp', 'challengeToken')
  request.confirm()
  const wallet = registeredWallet(request)
  if (!atBank(request.customer).phones.has(request.body.text('deviceFingerprint')))
    refuse('INVALID_REQUEST', 'No token was issued for this phone.')
  if (wallet.isLocked) refuse('TN-4102', 'The wallet is locked.')
  return { wallet, account: dirhamAccount(request, accountField), amount: amountOf(request, 'amount') }
}

answers.on('POST', Endpoints.REQUEST_TOP_UP_VEVO_WALLET, [], (request): App.FundingAnswer => {
  const { wallet, account, amount } = funding(request, 'accountNumber')
  if (freezeOf(account).debits) refuse('TN-4102')
  if (wallet.balance + amount > limits.maxBalance) refuse('TN-4001', 'The wallet can’t hold so much.')
  request.bank.pay(account, amount, 'Vevo wallet top-up')
  return { transactionRefNo: book(request.bank, wallet, { type: 'ADDED', amount, counterparty: accountName(account) }) }
})

answers.on('POST', Endpoints.REQUEST_WITHDRAW_FROM_VEVO_WALLET, [], (request): App.FundingAnswer => {
  const { wallet, account, amount } = funding(request, 'toAccount')
  if (freezeOf(account).credits) refuse('TN-4102')
  if (amount > wallet.balance) refuse('TN-4101')
  account.post({ description: 'Vevo wallet withdrawal', amount })
  const entry = { type: 'WITHDRAWN', amount, counterparty: accountName(account) } as const
  return { transactionRefNo: book(request.bank, wallet, entry) }
})

answers.on(
  'POST',
  Endpoints.FETCH_VEVO_PAYMENTS_LIMITS_ENDPOINT,
  [],
  (request): Partial<App.PaymentLimits> =>
    assumed({ ...limits, leftToday: leftToday(request.bank, registeredWallet(request)) }),
)

answers.on('POST', Endpoints.SAVE_VEVO_PAYMENT_TRANSACTION_DETAILS_ENDPOINT, [], ({ customer, body }): void => {
  body.only('transactionType', 'benName?', 'benMobileNumber?', 'amount', 'balance?', 'status', 'error?')
  atBank(customer).records.unshift(body.all as App.PaymentRecord)
})

answers.on(
  'GET',
  Endpoints.GET_RECENT_P2PM_CONTACTS,
  ['type', 'countValue'],
  ({ bank, customer, params }): App.RecentPayee[] => {
    const paid = atBank(customer).records.filter(
      (one) => one.transactionType === params.type && one.status === 'success',
    )
    return [...new Set(paid.map(({ benMobileNumber }) => benMobileNumber))]
      .slice(0, Number(params.countValue))
      .map((benMobileNumber) => ({
        benMobileNumber,
        benName:
          paid.find((one) => one.benMobileNumber === benMobileNumber)?.benName ||
          provider(bank).wallets.find(({ mobile }) => `0${mobile}` === benMobileNumber)?.name,
      }))
  },
)

answers.on(
  'GET',
  Endpoints.GET_AUTO_TOP_UP_SETTINGS_ENDPOINT,
  [],
  ({ customer }): App.AutoTopUpSettings | undefined => {
    const { autoTopUp } = atBank(customer)
    return autoTopUp && assumed(autoTopUp)
  },
)

answers.on('POST', Endpoints.SUBMIT_AUTO_TOP_UP_ENDPOINT, [], (request): void => {
  request.body.only('autoTopUpEnabled', 'debitAccountNo?', 'topUpAmount?', 'triggerAmount?', 'otp', 'challengeToken')
  request.confirm()
  atBank(request.customer).autoTopUp = request.body.flag('autoTopUpEnabled')
    ? {
        autoTopUpEnabled: 'Y',
        debitAccountNo: dirhamAccount(request, 'debitAccountNo').number,
        topUpAmount: amountOf(request, 'topUpAmount').toFixed(2),
        triggerAmount: amountOf(request, 'triggerAmount').toFixed(2),
      }
    : { autoTopUpEnabled: 'N' }
})
