/*
 * Links mobile numbers to accounts and sends money to them. Registering takes two requests:
 * `sendCode` remembers which number a code went to, and `register` accepts the code for that
 * number only. `sendToNumber` debits the sender at once; the money is then delivered if the number
 * is registered, waits for `enrol` if it is not, or goes back after 48 hours. The registry, the
 * payments sent and the numbers of the codes are kept per bank and shared by the signed-in and
 * signed-out requests.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { Generation } from '../../../src/features/access/otp/state'
import type {
  Bank as BankEntry,
  M2MOrder,
  NumberDetails,
  Registration,
  Registrations,
} from '../../../src/features/transfers/mobile/state'
import { answers, assumed, type OpenRequest, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { checkKyc } from '../../bank/kyc'
import { dayOf } from '../../bank/limits'
import type { Account, Customer } from '../../bank/model'
import { freezeOf } from '../../bank/sources'
import { readSecrets } from '../../crypto/keys'
import { checkIban } from '../beneficiaries/banks'
import { branches, branchOfIban, OWN_BANK } from '../beneficiaries/directory'
import { timeOf } from './tracker'

/** The registry of mobile numbers, with one account per number, and transfers to them. */

const HOUR = 3_600_000
/** Money for an unregistered number is refunded after this time. */
const WAITS = 48 * HOUR
/**
 * The app is told this limit in the number details, and a payment request is checked against it
 * again. Exactly 10,000 is still allowed.
 */
const MAX_AMOUNT = 10_000

/**
 * `account` is set only if the money goes to an account at this bank. `customer` is also set when
 * a signed-in customer links an account elsewhere, and is absent after a signed-out registration.
 */
type Entry = Registration & { holderName: string; customer?: Customer; account?: Account }
/**
 * `state` leaves `WAITING` once, for either `PAID` or `RETURNED`, and does not change again.
 * Delivery and refund both check it first, which keeps a payment from being both paid out and
 * refunded.
 */
type Sent = {
  id: string
  sender: Customer
  from: Account
  amount: number
  to: string
  name: string
  at: number
  state: 'WAITING' | 'PAID' | 'RETURNED'
}

/**
 * The key is the mobile number, so registering a number again replaces its entry.
 */
export const registryOf = remember((_bank: Bank) => new Map<string, Entry>())
const sentOf = remember((_bank: Bank): Sent[] => [])
/** The mobile number that each code was sent to. */
const codesOf = remember((_bank: Bank) => new Map<string, string>())

/**
 * Accepts `+9715` followed by exactly eight digits. The default lets an undefined number be
 * refused in the same way as a badly written one.
 */
const checkNumber = (number = '') =>
  /^\+9715\d{8}$/.test(number) ? number : refuse('M2M-1001', 'This is no UAE mobile number.')

function deliver(bank: Bank, sent: Sent) {
  const entry = registryOf(bank).get(sent.to)
  // Makes a second call harmless: a payment already paid or returned is left alone, and one to an
  // unregistered number keeps waiting.
  if (!entry || sent.state !== 'WAITING') return
  sent.state = 'PAID'
  // An entry for another bank has no account here, so the payment counts as paid but nothing is
  // posted.
  entry.account?.post({ description: `Transfer from ${sent.sender.facts.name}`, amount: sent.amount })
}

/** Registers a number for an account, replacing its earlier one, and pays out pending transfers. */
export function enrol(bank: Bank, entry: Entry) {
  // The entry must be stored before the loop, because `deliver` looks the number up in the
  // registry.
  registryOf(bank).set(entry.mobileNumber, entry)
  for (const sent of sentOf(bank)) if (sent.to === entry.mobileNumber) deliver(bank, sent)
}

export function sendToNumber(bank: Bank, sender: Customer, from: Account, amount: number, to: string, name: string) {
  bank.pay(from, amount, `Transfer to ${name || to}`)
  // Counts the payments of all senders, so the sixth one at the bank ends in `006`. This relies on
  // payments staying in the list after they are paid or returned.
  const id = `MM${sender.facts.cif}${String(sentOf(bank).length + 1).padStart(3, '0')}`
  const sent: Sent = { id, sender, from, amount, to, name, at: bank.clock(), state: 'WAITING' }
  // New payments go to the front, so the list reads from newest to oldest.
  sentOf(bank).unshift(sent)
  deliver(bank, sent)
  // The timer is set even for a payment that was delivered at once; it then finds another state
  // and does nothing. Otherwise the full amount goes back to the account it came from.
  bank.at(sent.at + WAITS, () => {
    if (sent.state !== 'WAITING') return
    sent.state = 'RETURNED'
    from.post({ description: `Not claimed by ${name || to}`, amount })
  })
  return sent
}

function orderOf({ id, amount, to, name, at, state }: Sent, now: number): M2MOrder {
  const [hour = 0, minute] = timeOf(at).split(':')
  // Converts to a twelve-hour clock: `00:05` becomes `12:05 AM`, because 0 hours would otherwise
  // show as 00, and `13:05` becomes `01:05 PM`.
  const time = `${String(Number(hour) % 12 || 12).padStart(2, '0')}:${minute} ${Number(hour) < 12 ? 'AM' : 'PM'}`
  // `validity` is the number of hours left before the refund, rounded up: 90 minutes after
  // sending, 46.5 hours remain and 47 is shown. Payments that no longer wait have none.
  return {
    transactionId: id,
    currency: 'AED',
    amount,
    benMobileNo: to,
    benName: name,
    createdOn: `${dayOf(at).split('-').reverse().join(':')} ${time}`,
    validity: state === 'WAITING' ? Math.ceil((at + WAITS - now) / HOUR) : undefined,
  }
}

// Registering

function sendCode({ bank, body }: Pick<OpenRequest, 'bank' | 'body'>): Generation {
  body.only('mobileNo', 'dpRandomNumber', 'dpPublicKeyIndex')
  // The number arrives encrypted. If it cannot be read, the result is undefined and `checkNumber`
  // refuses it.
  const number = checkNumber(readSecrets(body.text('dpRandomNumber'), body.text('mobileNo'))?.[0])
  const sent = bank.otp.send(number, 'Register this number')
  // `register` needs this link from the challenge to the number; without it, a code sent to one
  // phone could register a different number.
  codesOf(bank).set(sent.challengeToken, number)
  return sent
}
answers.on('POST', Endpoints.POSTLOGIN_M2M_OTP_GENERATE, [], (request): Generation => sendCode(request))
answers.open('POST', Endpoints.PRELOGIN_M2M_OTP_GENERATE, [], (request): Generation => sendCode(request))

function register({ bank, body, confirm }: Pick<OpenRequest, 'bank' | 'body' | 'confirm'>, customer?: Customer) {
  body.only('mobileNo', 'name?', 'accountNumber', 'bankId?', 'isSignedIn?', 'otp', 'challengeToken')
  const mobileNumber = checkNumber(body.text('mobileNo'))
  confirm()
  if (codesOf(bank).get(body.text('challengeToken')) !== mobileNumber)
    refuse('M2M-1002', 'The code went to another number.')
  // A number that belongs to a customer can be registered again only by the same customer. A
  // signed-out request has no customer, so it is refused for any such number. An entry without a
  // customer can be replaced.
  const owner = registryOf(bank).get(mobileNumber)?.customer
  if (owner && owner !== customer) refuse('M2M-1003', 'A customer has registered this number.')

  const creditAccountNumber = body.text('accountNumber')
  const bankId = body.text('bankId', '')
  // A signed-in customer who names no bank registers an own account, which is given by its account
  // number. In all other cases the number is treated as an IBAN at another bank.
  if (customer && !bankId) {
    const account = customer.account(creditAccountNumber)
    if (account.currency !== 'AED') refuse('TN-5001', 'Only an account in dirhams can be registered.')
    return enrol(bank, { mobileNumber, creditAccountNumber, holderName: customer.facts.name, customer, account })
  }
  checkIban(creditAccountNumber, 'AE')
  const branch = branchOfIban(creditAccountNumber)
  // An IBAN whose branch is unknown has no bank code to match and is refused here too. Accounts at
  // this bank are not accepted on this path; they are registered by the branch above.
  if (branch?.bankCode !== bankId || branch.bankName === OWN_BANK) refuse('M2M-1004', 'This IBAN is not at that bank.')
  const name = body.text('name').trim()
  // The customer is kept but no account, so the number appears in the customer's list although
  // payments to it are not posted here.
  enrol(bank, { mobileNumber, creditAccountNumber, bankId, name, holderName: name, customer })
}
answers.on('POST', Endpoints.REGISTER_M2M_USER, [], (request): void => register(request, request.customer))
answers.open('POST', Endpoints.REGISTER_M2M_UNAUTH_USER, [], (request): void => register(request))

answers.on(
  'GET',
  Endpoints.CHECK_USER_REGISTERED,
  [],
  ({ bank, customer }): Registrations => ({
    users: [...registryOf(bank).values()]
      .filter((entry) => entry.customer === customer)
      .map(({ mobileNumber, creditAccountNumber, bankId, name }) => ({
        mobileNumber,
        creditAccountNumber,
        bankId,
        name,
      })),
  }),
)

answers.on('POST', Endpoints.DELINK_USER_REGISTERED, [], ({ bank, customer, body }): void => {
  body.only('mobileNo')
  const number = body.text('mobileNo')
  // An unregistered number has no customer and gets the same refusal as a number of someone else.
  if (registryOf(bank).get(number)?.customer !== customer) refuse('INVALID_REQUEST', 'This number is not one of yours.')
  registryOf(bank).delete(number)
})

const banksIn = (country: string): BankEntry[] => {
  const there = branches.filter(({ countryCode }) => countryCode === country)
  // A bank with several branches appears once. The map is keyed by name, so a bank keeps the place
  // of its first branch but takes the code of its last.
  return [...new Map(there.map(({ bankCode = '', bankName }) => [bankName, { bankCode, bankName }])).values()]
}
answers.on('GET', Endpoints.GET_BANK_LIST, ['countryCode'], ({ params }): BankEntry[] => banksIn(params.countryCode))
answers.open('GET', Endpoints.GET_UNAUTH_BANK_LIST, ['countryCode'], ({ params }): BankEntry[] =>
  banksIn(params.countryCode),
)

// Sending

function detailsOf(bank: Bank, number: string): NumberDetails {
  const entry = registryOf(bank).get(number)
  // Enough to recognise a person, but not enough to identify an unknown number's owner.
  const name = entry?.holderName.replace(/ (\S)\S*/g, ' $1.')
  // Later words of the name are cut to an initial, so "Anna Maria Lee" becomes "Anna M. L.". An
  // unregistered number has no name but still gets the limit.
  return assumed({ isRegistered: Boolean(entry), name, maxAmount: MAX_AMOUNT })
}

answers.on('POST', Endpoints.GET_NUMBER_DETAILS, [], ({ bank, body }): NumberDetails => {
  body.only('mobileNumber')
  return detailsOf(bank, checkNumber(body.text('mobileNumber')))
})

answers.on('POST', Endpoints.REQUEST_M2M_TRANSACTION, [], ({ bank, customer, body, confirm }): M2MOrder => {
  const sender = ['senderAccountNo', 'senderTransferBranch']
  body.only('amount', 'benMobileNo', 'benName?', 'challengeToken', 'currency', 'otp', ...sender)
  const from = customer.account(body.text('senderAccountNo'))
  if (body.text('senderTransferBranch') !== from.branch) refuse('INVALID_REQUEST', 'The account is at another branch.')
  const to = checkNumber(body.text('benMobileNo'))
  const amount = body.number('amount')
  // The password is checked against the payee name in the request or, if there is none, the
  // shortened name that the number details showed to the sender.
  confirm({ amount, currency: body.text('currency'), payee: [body.text('benName', '') || detailsOf(bank, to).name] })
  checkKyc(customer)
  if (amount > MAX_AMOUNT) refuse('LM-2013', 'This is more than one payment may be.')
  const isToItself = registryOf(bank).get(to)?.account === from
  // Only an unfrozen dirham account can pay, and not to a number that is linked to that same
  // account. All refusals come before `sendToNumber`, which takes the money first.
  if (from.currency !== 'AED' || freezeOf(from).debits || isToItself) refuse('TN-5001', 'This account cannot pay that.')
  return orderOf(sendToNumber(bank, customer, from, amount, to, body.text('benName', '')), bank.clock())
})

// Refunded payments are left out; waiting and paid ones are listed from newest to oldest.
answers.on('GET', Endpoints.FETCH_M2M_TRANSACTION_LIST, [], ({ bank, customer }): { orders: M2MOrder[] } => ({
  orders: sentOf(bank)
    .filter(({ sender, state }) => sender === customer && state !== 'RETURNED')
    .map((sent) => orderOf(sent, bank.clock())),
}))
