import { randomUUID } from 'node:crypto'
import { Endpoints } from '../../src/core/network/endpoints'
import type { SessionInfo } from '../../src/core/session/sessionActions'
import type { Generation } from '../../src/features/access/otp/state'
import type { CardAuthAnswer } from '../../src/features/access/registration/state'
import { answers, type OpenRequest, refuse, remember, type Unread } from '../answering'
import { giveCredentials, ownerOf } from '../bank/applicants'
import type { Bank } from '../bank/Bank'
import { type Customer, TERMS_VERSION } from '../bank/model'
import { readSecrets } from '../crypto/keys'
import { maskedMobile, readPassword } from './access'

/** Registration with a card or an account, and recovering or changing a user name or a password. */

/** An identity check: by card or account first, then by a one-time password. */
type Proof = { customer: Customer; confirmed: boolean }
const proofs = remember((_bank: Bank) => new Map<string, Proof>())

const proofOf = ({ bank, body }: OpenRequest) =>
  proofs(bank).get(body.text('identifier', '')) ?? refuse('CS-5000', 'Start again with your card or account.')

/** Starts an identity check for a customer who was identified in another way, so that a code can be sent. */
export const rememberProof = (bank: Bank, identifier: string, customer: Customer) =>
  proofs(bank).set(identifier, { customer, confirmed: false })

/** The customer whose identity check is complete. */
function provenCustomer(request: OpenRequest) {
  const { customer, confirmed } = proofOf(request)
  return confirmed ? customer : refuse('CS-5000', 'The one-time password is missing.')
}

function beginProof({ bank, body }: OpenRequest, fits: (customer: Customer) => boolean) {
  const userName = body.text('username', '').toLowerCase()
  const customer = bank.customers.find(
    (one) =>
      fits(one) && one.facts.born === body.text('dob') && (!userName || one.access.userName.toLowerCase() === userName),
  )
  if (!customer) return refuse('CS-1026', 'These details do not match those of a customer.')
  // only a registration sends a referral or its flow
  const registers = body.all.referral !== undefined || body.all.flow === 'SIGN_UP'
  if (registers && customer.access.registered) return refuse('CS-1004', 'This customer has a user name.')
  const identifier = randomUUID()
  rememberProof(bank, identifier, customer)
  return { identifier, mobileNumber: maskedMobile(customer) }
}

answers.open('POST', Endpoints.CHECK_USER_EXIST, [], (request): CardAuthAnswer => {
  const { body } = request
  const read = (name: string) => readSecrets(body.text('dpRandomNumber'), body.text(name))?.[0]
  const [number, cvv] = [read('cardNumber'), read('cvv')]
  return beginProof(request, ({ cards }) => cards.some((card) => card.number === number && card.cvv === cvv))
})

for (const endpoint of [Endpoints.CHECK_USER_EXIST_ACC_CIF, Endpoints.CHECK_USER_EXIST_ACC_CIF_SKIPCVV])
  answers.open('POST', endpoint, [], (request): CardAuthAnswer => {
    const number = request.body.text('identifier')
    return beginProof(
      request,
      ({ facts, accounts }) => facts.cif === number || accounts.some((account) => account.number === number),
    )
  })

answers.open(
  'POST',
  Endpoints.PRELOGIN_OTP_GENERATE_ENDPOINT,
  [],
  (request): Generation =>
    request.bank.otp.send(maskedMobile(proofOf(request).customer), request.body.text('flow', '')),
)

answers.open('POST', Endpoints.PRELOGIN_OTP_VERIFY_ENDPOINT, [], (request): Unread => {
  const proof = proofOf(request)
  const { bank, body } = request
  bank.otp.check(body.text('challengeToken', ''), body.text('otp', ''), 'BEFORE_SIGN_IN')
  proof.confirmed = true
  return { verified: true }
})

// User names

const decoded = (userName: string) => Buffer.from(userName, 'base64').toString()
const availability = (bank: Bank, userName: string) => (ownerOf(bank, userName) ? 'NOT_AVAILABLE' : 'OK')

answers.open('GET', Endpoints.CHECK_USERNAME_AVAILABLE('name'), ['name'], ({ bank, params }): string =>
  availability(bank, decoded(params.name)),
)
answers.open('POST', Endpoints.CASA_CHECK_USERNAME_AVAILABLE, [], ({ bank, body }): string =>
  availability(bank, decoded(body.text('userId'))),
)

answers.open('POST', Endpoints.RETRIEVE_USERNAME, [], (request): void => {
  const { access } = provenCustomer(request)
  // the user name is sent to the customer's phone, never in the response
  if (!access.registered) return refuse('CS-5010', 'This customer has no user name yet.')
})

// Registration and new passwords

answers.open('POST', Endpoints.USER_CREATION, [], (request): void => {
  const { bank, body } = request
  body.only(
    ...['username', 'identifier', 'password', 'challengeToken', 'country', 'userType', 'flow'],
    ...['referral?', 'tncVersion?'],
  )
  const customer = provenCustomer(request)
  const password = readPassword(body, 'password')
  giveCredentials(bank, customer, { userName: body.text('username'), password })
  customer.access.terms.signIn = body.text('tncVersion', TERMS_VERSION)
})

answers.open('POST', Endpoints.RESET_PW__USERNAME, [], (request): Pick<SessionInfo, 'notActive'> => {
  request.body.only('identifier', 'challengeToken', 'encPassword')
  const customer = provenCustomer(request)
  const password = readPassword(request.body)
  if (password === customer.access.password) return refuse('CS-1045', 'The password was used before.')
  giveCredentials(request.bank, customer, { password })
  return { notActive: customer.access.suspended }
})

answers.on('POST', Endpoints.RESET_TEMP_PW_USERNAME, [], ({ bank, customer, body }): void => {
  body.only('newUsername', 'encPassword', 'challengeToken', 'acceptedTnC?')
  if (!customer.access.temporary) return refuse('INVALID_REQUEST', 'Only temporary credentials are replaced here.')
  const password = readPassword(body)
  giveCredentials(bank, customer, { userName: body.text('newUsername'), password })
})

answers.on('POST', Endpoints.CHANGE_PASSWORD, [], ({ bank, customer, body, confirm }): void => {
  body.only('newEncPassword', 'challengeToken', 'otp', 'otpChallengeToken')
  const [old, password] = readSecrets(body.text('challengeToken', ''), body.text('newEncPassword', '')) ?? []
  if (!password || old !== customer.access.password) return refuse('CS-1047', 'The current password is wrong.')
  confirm({}, 'otpChallengeToken')
  giveCredentials(bank, customer, { password })
})

answers.on('POST', Endpoints.RESET_USERNAME_ENDPOINT, [], ({ bank, customer, body, confirm }): void => {
  body.only('newUsername', 'otp', 'challengeToken')
  confirm()
  giveCredentials(bank, customer, { userName: body.text('newUsername') })
})
