import { Endpoints } from '../../../src/core/network/endpoints'
import type { OtpVerdict } from '../../../src/features/applicant/code/defineOtp'
import { ForeignCurrenciesList } from '../../../src/features/casa/newAccount/holdings'
import { productCodeOf, type ProductGroup } from '../../../src/features/casa/newAccount/productCodes'
import type { OpenedAccount } from '../../../src/features/casa/newAccount/state'
import { answers, assumed, type CustomerRequest, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { openMetal } from '../../bank/metals'
import type { Account, Customer } from '../../bank/model'
import { cardProducts, issueCard, openAccount } from '../../bank/products'
import { checkFunds, checkStanding, codes, MONTH, receiptOf, usableAccount } from './common'

const names = {
  KAVO_SAVING: ['Kavo Savings', 'حساب كافو للتوفير'],
  VANTA_MULTIPLIER: ['Vanta Multiplier', 'حساب فانتا المضاعِف'],
  BASIC_SAVING: ['Savings Account', 'حساب التوفير'],
  WISP_SAVER: ['Wisp Saver', 'حساب ويسب للتوفير'],
  BRIO_SAVER: ['Brio Saver', 'حساب بريو للتوفير'],
  SOLEN_SAVING: ['Solen Bonus Saver', 'حساب سولن للتوفير'],
  TAMSA_SAVER: ['Tamsa Saver', 'حساب تمسا للتوفير'],
  TAMSA_SAVER_PLUS: ['Tamsa Saver Plus', 'حساب تمسا للتوفير بلس'],
  FOREIGN_CURRENCY: ['Foreign Currency Account', 'حساب العملات الأجنبية'],
  DRIFT: ['Drift Current', 'حساب دريفت الجاري'],
} as const
type Group = ProductGroup & keyof typeof names

export function productOf(group: Group, { facts }: Customer) {
  const [name, arabicName] = names[group]
  // The suffix after the underscore only selects the key facts; the account's product code doesn't have it.
  return { code: productCodeOf(group, facts.segment).split('_')[0]!, name, arabicName }
}

/** Opens an account. A customer can have one of each product and currency, but any number of goals. */
function open({ bank, customer }: CustomerRequest, group: Group, currency = 'AED') {
  checkStanding(customer)
  const product = productOf(group, customer)
  if (
    group !== 'WISP_SAVER' &&
    customer.accounts.some((one) => one.product.code === product.code && one.currency === currency)
  )
    refuse(codes.E_CASA_VM_ACCOUNT_ALREADY_EXIST, 'The customer has this account already.')
  const account = openAccount(customer, product, bank.clock, { currency, branch: customer.accounts[0]?.branch })
  if (group === 'DRIFT') Object.assign(account, { kind: 'CURRENT', hasChequeBook: true })
  return account
}

const opened = (bank: Bank, { number, iban }: Account): OpenedAccount => ({
  ...receiptOf(bank),
  accountNo: number,
  ibanNumber: iban,
})

const checkConsent = ({ body }: CustomerRequest) =>
  body.flag('isKycReceived') || refuse('INVALID_REQUEST', 'The key facts were not agreed to.')

const plain: [endpoint: string, group: Group, currencies?: string[]][] = [
  [Endpoints.VANTA_MULTIPLIER_ENDPOINT, 'VANTA_MULTIPLIER'],
  [Endpoints.DRIFT_CURRENT_ENDPOINT, 'DRIFT'],
  [Endpoints.TAMSA_SAVER_ENDPOINT, 'TAMSA_SAVER', ['AED', 'USD']],
  [Endpoints.TAMSA_SAVER_PLUS_ENDPOINT, 'TAMSA_SAVER_PLUS', ['AED', 'USD', 'GBP']],
  [Endpoints.CREATE_FCA_ACCOUNT_ENDPOINT, 'FOREIGN_CURRENCY', Object.keys(ForeignCurrenciesList)],
]
for (const [endpoint, group, currencies] of plain)
  answers.on('POST', endpoint, [], (request): OpenedAccount => {
    request.body.only(...(currencies ? ['accountCurrency'] : []), 'isKycReceived')
    checkConsent(request)
    const currency = currencies && request.body.text('accountCurrency')
    if (currency && !currencies.includes(currency)) refuse(codes.E_CASA_VM_CURRENCY_NOT_ALLOWED)
    return opened(request.bank, open(request, group, currency))
  })

answers.on('POST', Endpoints.SOLEN_BOUNS_ENDPOINT, [], (request): OpenedAccount => {
  request.body.only()
  return opened(request.bank, open(request, 'SOLEN_SAVING'))
})

function openWithCard(request: CustomerRequest, group: Group) {
  const { bank, customer, body } = request
  const account = open(request, group)
  if (body.flag('debitCardOpted'))
    issueCard(customer, cardProducts.debit, bank.clock, { accountNumber: account.number })
  return opened(bank, account)
}

answers.on('POST', Endpoints.OPEN_BASIC_SAVINGS_ACCOUNT_ENDPOINT, [], (request): OpenedAccount => {
  request.body.only('debitCardOpted', 'isKycReceived')
  checkConsent(request)
  return openWithCard(request, 'BASIC_SAVING')
})

/** Opens an account with money from another one. Without enough money nothing is opened. */
function openFunded(request: CustomerRequest, group: Group, amount: number) {
  checkConsent(request)
  checkStanding(request.customer)
  const from = usableAccount(request.customer, request.body.text('debitAccountNo'))
  checkFunds(from, amount)
  const account = open(request, group)
  request.bank.transfer(from, account, amount, `Opening of ${account.product.name}`)
  return { from, account }
}

answers.on('POST', Endpoints.CREATE_BRIO_SAVER_ACCOUNT_ENDPOINT, [], (request): OpenedAccount => {
  request.body.assumed('amount', 'debitAccountNo', 'isKycReceived')
  const amount = request.body.number('amount')
  if (amount < 500 || amount > 100_000) refuse('INVALID_REQUEST', 'The amount must be from 500 to 100,000.')
  const { account } = openFunded(request, 'BRIO_SAVER', amount)
  return { ...opened(request.bank, account), accountBalance: String(account.balance) }
})

/** The account that regularly pays into a goal, if any. */
export const planOf = remember((_goal: Account): { from?: Account } => ({}))

answers.on('POST', Endpoints.CREATE_WISP_SAVER_ACCOUNT_ENDPOINT, [], (request): OpenedAccount => {
  const { bank, body } = request
  body.assumed(
    ...['goalAmount', 'months', 'monthlySaving', 'dreamName', 'dreamCategory'],
    ...['debitAccountNo', 'debitAccountBranch?', 'isKycReceived'],
  )
  const [amount, months, nickname] = [body.number('monthlySaving'), body.number('months'), body.text('dreamName')]
  if (amount <= 0 || months < 1 || months > 60) refuse('INVALID_REQUEST', 'This is no plan of saving.')
  const { from, account } = openFunded(request, 'WISP_SAVER', amount)
  Object.assign(account, { kind: 'GOAL', nickname })
  planOf(account).from = from
  for (let month = 1; month < months; month++)
    bank.at(bank.clock() + month * MONTH, () => bank.transfer(from, account, amount, `Saving for ${nickname}`))
  bank.at(bank.clock() + (months - 1) * MONTH, () => (planOf(account).from = undefined))
  return opened(bank, account)
})

const kavoCodeOf = remember((_customer: Customer) => ({ challengeToken: '', isProved: false }))

for (const endpoint of [Endpoints.KAVO_SAVER_OTP_GENERATE, Endpoints.KAVO_SAVER_OTP_RE_GENERATE])
  answers.on('POST', endpoint, [], ({ bank, customer }): void => {
    Object.assign(kavoCodeOf(customer), bank.otp.send(customer.facts.mobile, 'Kavo Savings', 'ONBOARDING'), {
      isProved: false,
    })
  })

answers.on('POST', Endpoints.KAVO_SAVER_OTP_VALIDATION, [], ({ bank, customer, body }): OtpVerdict => {
  body.assumed('otp')
  bank.otp.check(kavoCodeOf(customer).challengeToken, body.text('otp'), 'ONBOARDING')
  kavoCodeOf(customer).isProved = true
  return assumed({ otpValid: true })
})

answers.on('POST', Endpoints.KAVO_SAVER_ACCOUNT_CREATE, [], (request): OpenedAccount => {
  request.body.assumed('debitCardOpted', 'kavoId', 'isNewKavoId')
  const code = kavoCodeOf(request.customer)
  if (!code.isProved) refuse('INVALID_REQUEST', 'The one-time password comes first.')
  code.isProved = false
  return openWithCard(request, 'KAVO_SAVING')
})

answers.on(
  'POST',
  Endpoints.CREATE_GOLD_CREST_INVEST_ACCOUNT_ENDPOINT,
  [],
  ({ bank, customer, body }): OpenedAccount => {
    body.only()
    checkStanding(customer)
    if (customer.investments.some(({ kind }) => kind === 'GOLD')) refuse(codes.E_CASA_VM_ACCOUNT_ALREADY_EXIST)
    return { ...receiptOf(bank), accountNo: openMetal(customer, 'GOLD', bank.clock).number }
  },
)
