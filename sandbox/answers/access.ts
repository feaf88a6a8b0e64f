import { createHash } from 'node:crypto'
import { Endpoints } from '../../src/core/network/endpoints'
import type { ResponseOf } from '../../src/core/state/requestState'
import type { DitKeyMaterial } from '../../src/core/crypto/ditKeys'
import type { MaintenanceStatus } from '../../src/core/session/maintenance'
import type { PreAuthData } from '../../src/core/session/preAuth'
import type { quickBalance, SignInResponse } from '../../src/core/session/sessionActions'
import type { Generation } from '../../src/features/access/otp/state'
import { answers, refuse, type Unread } from '../answering'
import { SESSION_LIFETIME } from '../bank/Bank'
import { type Customer, type Device, TERMS_VERSION } from '../bank/model'
import { newDitKeys, newPreAuthKeys, readSecrets } from '../crypto/keys'
import type { Fields } from '../http/fields'

/** Signing in and out, encryption keys, one-time passwords after sign-in, terms. */

const WRONG_PASSWORDS_ALLOWED = 5

/** Decrypts a request's password with the keys that `challengeToken` identifies. */
export const readPassword = (body: Fields, field = 'encPassword') =>
  readSecrets(body.text('challengeToken', ''), body.text(field, ''))?.at(-1) ??
  refuse('CS-1048', 'The password was not encrypted with the keys of this request.')

export const hashedCif = ({ facts }: Customer) => createHash('sha256').update(facts.cif).digest('hex')

export const maskedMobile = ({ facts }: Customer) => `+971 ** *** ${facts.mobile.slice(-4)}`

/** The data about the signed-in customer that the app stores. */
function sessionInfo({ facts, access }: Customer): SignInResponse {
  return {
    authenticated: true,
    countryCode: 'AE',
    userType: 'RETAIL',
    userSegments: facts.segment,
    fullName: facts.name,
    hashedCif: hashedCif({ facts } as Customer),
    loginID: access.userName,
    mobileNumber: facts.mobile,
    dateOfBirth: facts.born,
    passport: facts.passport,
    notActive: access.suspended,
    previousLoginDate: String(access.previousSignIn),
    registeredDevices: access.devices.map(({ id }) => id),
    deviceIdRegisteredForPushNotify: access.pushDevice,
    restrictedActions: facts.restrictedActions,
    tokenExpiresIn: SESSION_LIFETIME,
    custtnc: {
      error: null,
      tncChanged: access.terms.signIn !== TERMS_VERSION,
      tncAlreadyAccepted: access.terms.signIn === TERMS_VERSION,
    },
    custbio: { error: null, tncChanged: access.terms.biometrics !== TERMS_VERSION },
  }
}

answers.open('POST', Endpoints.SIGN_IN_ENDPOINT, [], ({ bank, body, signIn }): SignInResponse => {
  const customer = bank.find(body.text('loginId'))
  const password = readPassword(body)
  if (!customer?.access.registered) return refuse('ONEFA_LOGIN_USSM_101', 'User name or password is wrong.')
  const { access } = customer
  if (access.locked) return refuse('ONEFA_LOGIN_USSM_105', 'The user is locked.')
  if (password !== access.password) {
    access.wrongPasswords += 1
    access.locked = access.wrongPasswords >= WRONG_PASSWORDS_ALLOWED
    return access.locked
      ? refuse('ONEFA_LOGIN_10403', 'The password was wrong too often.')
      : refuse('ONEFA_LOGIN_10020', 'User name or password is wrong.')
  }
  access.wrongPasswords = 0
  signIn(customer)
  // the customer must choose a user name and a password first
  if (access.temporary) return { authenticated: false, temporaryCredentials: true, loginID: access.userName }
  const info = sessionInfo(customer)
  access.previousSignIn = bank.clock()
  return info
})

answers.open('POST', Endpoints.BIOMETRIC_SIGNIN_ENDPOINT, [], ({ bank, body, signIn }): SignInResponse => {
  // the app registers a device under its id with a suffix
  const isDevice = ({ id, secret }: Device) => id.startsWith(body.text('deviceId')) && secret === body.text('secret')
  const customer = bank.customers.find(({ access }) => access.devices.some(isDevice))
  if (!customer) return refuse('BIO_LOGIN_10000', 'This device is not registered.')
  if (customer.access.locked) return refuse('BIO_LOGIN_10105', 'The user is locked.')
  signIn(customer)
  const info = sessionInfo(customer)
  customer.access.previousSignIn = bank.clock()
  return info
})

answers.open('POST', Endpoints.QUICK_BALANACE, [], ({ bank, body }): ResponseOf<typeof quickBalance>['data'] => {
  const deviceId = body.text('deviceId')
  // A watch is also registered under its phone's id, and may belong to another customer.
  const isPhone = ({ id, isWearable }: Device) => id.startsWith(deviceId) && !isWearable
  const customer = bank.customers.find(({ access }) => access.devices.some(isPhone))
  if (!customer) return refuse('BIO_LOGIN_10000', 'This device is not registered.')
  if (customer.access.locked) return refuse('BIO_LOGIN_10105', 'The user is locked.')
  return {
    accounts: customer.accounts.map(({ number, nickname, product, currency, balance }) => ({
      accountNumber: number,
      accountNickName: nickname,
      accountType: product.code,
      accountDescription: product.name,
      currency,
      availableBalance: balance,
    })),
  }
})

answers.open('GET', Endpoints.SIGNOUT_ENDPOINT, [], ({ bank, headers }): Unread => {
  bank.endSession(String(headers['x-auth-token']))
  return { userLoggedOut: true }
})

answers.on(
  'GET',
  Endpoints.EXTEND_SESSION,
  [],
  (): Pick<SignInResponse, 'tokenExpiresIn'> => ({ tokenExpiresIn: SESSION_LIFETIME }),
)

answers.on(
  'POST',
  Endpoints.ENTITLEMENTS,
  [],
  ({ customer }): Pick<SignInResponse, 'restrictedActions'> => ({
    restrictedActions: customer.facts.restrictedActions,
  }),
)

answers.open(
  'GET',
  Endpoints.REQUEST_MAINTENANCE_CHECK('country'),
  ['country'],
  ({ bank }): MaintenanceStatus => bank.maintenance ?? {},
)

answers.on('POST', Endpoints.REQUEST_TNC, [], ({ customer, body }): Unread => {
  // The body contains only the version, under the name of the terms.
  if (Object.keys(body.all).length !== 1) refuse('INVALID_REQUEST', 'One kind of terms is accepted at a time.')
  const { bioTnCVersion, ...others } = body.all
  const { terms } = customer.access
  if (bioTnCVersion !== undefined) terms.biometrics = String(bioTnCVersion)
  for (const version of Object.values(others)) terms.signIn = String(version)
  return { saved: true }
})

// Keys

answers.open(
  'GET',
  Endpoints.PRE_AUTH_ENDPOINT,
  ['factorAuthType'],
  ({ params }): PreAuthData =>
    ['1FA', 'BIO', 'PINRESET'].includes(params.factorAuthType)
      ? newPreAuthKeys()
      : refuse('INVALID_REQUEST', `There are no keys for "${params.factorAuthType}".`),
)

answers.open('GET', Endpoints.DIT_API_ENDPOINT, [], (): DitKeyMaterial => newDitKeys())

// One-time passwords of customers who are signed in

/** The text of the message about the operation that the code confirms. */
const purposeOf = (body: Fields) =>
  ['transactionType', 'currency', 'amount', 'beneficiaryName']
    .map((name) => body.text(name, ''))
    .join(' ')
    .trim()

for (const endpoint of [
  Endpoints.POSTLOGIN_OTP_GENERATE_ENDPOINT,
  Endpoints.POST_LOGIN_OTP_GENERATE_V2,
  Endpoints.POSTLOGIN_CUSTOM_OTP_GENERATE,
])
  answers.on(
    'POST',
    endpoint,
    [],
    ({ bank, customer, body }): Generation =>
      bank.otp.send(maskedMobile(customer), purposeOf(body), 'AFTER_SIGN_IN', {
        amount: body.text('amount', '') ? body.number('amount') : undefined,
        currency: body.text('currency', '') || undefined,
        payee: body.text('beneficiaryName', '') || undefined,
      }),
  )

for (const endpoint of [Endpoints.POSTLOGIN_OTP_VERIFY_ENDPOINT, Endpoints.POSTLOGIN_M2M_OTP_VERIFY])
  answers.on('POST', endpoint, [], ({ confirm }): Unread => {
    confirm()
    return { verified: true }
  })
