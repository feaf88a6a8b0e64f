/*
 * Answers a sign-in in which a user name or a mobile number identifies the customer. One request
 * reports the status of a number, one checks the name and password, and one signs the customer in.
 * The last two share checkedUser, so signing in checks the password again.
 */
import { Endpoints } from '../../src/core/network/endpoints'
import type { OlderSignIn, PhoneCheck, UserCheck } from '../../src/features/access/older/loginSetup/state'
import { answers, refuse } from '../answering'
import type { Bank } from '../bank/Bank'
import type { Fields } from '../http/fields'
import { readPassword } from './access'
import { rememberProof } from './registration'

/** The older sign-in, by mobile number. */

const byMobile = (bank: Bank, number: string) =>
  bank.customers.find(({ facts }) => number.length >= 9 && facts.mobile.endsWith(number.replace(/^0/, '')))

function checkedUser(bank: Bank, body: Fields) {
  const name = body.text('username')
  // A user name takes precedence over a mobile number. byMobile drops one leading zero and
  // compares endings, so a number typed in its local form matches one stored with the country
  // code.
  const customer = bank.find(name) ?? byMobile(bank, name)
  const password = 'encPassword' in body.all ? readPassword(body) : body.text('password')
  // An unknown name gets the same refusal as a wrong password, so the answer doesn't tell which of
  // them failed.
  const { access } = customer ?? refuse('CS-1026', 'User name or password is wrong.')
  // a locked customer's new password is sent here
  if (access.locked && body.all.needsRecreatePW === false) Object.assign(access, { password, locked: false })
  return access.password === password ? customer! : refuse('CS-1026', 'User name or password is wrong.')
}

answers.open('POST', Endpoints.AUTH_PHONE_ENDPOINT, [], ({ bank, body }): PhoneCheck => {
  const access = byMobile(bank, body.text('number'))?.access
  if (!access) return { status: 'NOTFOUND' }
  if (!access.registered) return { status: 'NEEDSIGNUP' }
  return { status: access.temporary ? 'PREACTIVE' : 'ACTIVE' }
})

answers.open('POST', Endpoints.AUTH_USER_ENDPOINT, [], ({ bank, body }): UserCheck => {
  const customer = checkedUser(bank, body)
  const { access, facts } = customer
  rememberProof(bank, body.text('username'), customer)
  return { needsRecreatePW: access.locked, useralias: facts.name, entitlements: {} }
})

answers.open('POST', Endpoints.SIGNIN_API_ENDPOINT, [], ({ bank, body, signIn }): OlderSignIn => {
  signIn(checkedUser(bank, body))
  return { entitlement: {} }
})
