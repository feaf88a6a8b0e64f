import type { Applicant, Bank } from './Bank'
import { bareCustomer } from './makeCustomer'
import type { Customer, Facts } from './model'
import { freePlace } from './population'
import { refuse } from './refusal'

/** What an application must have collected; the other facts have defaults. */
type Known = Pick<Facts, 'name' | 'born' | 'gender' | 'nationality' | 'emiratesId' | 'segment'> & Partial<Facts>

/**
 * Makes an applicant a customer, once. The customer has no products (`openAccount`, `issueCard`) and can sign in after
 * `giveCredentials`.
 */
export function admit(bank: Bank, applicant: Applicant, known: Known): Customer {
  if (applicant.customer) return applicant.customer
  if (bank.customers.some(({ facts }) => facts.emiratesId === known.emiratesId))
    return refuse('E_JOURNEY_ACCOUNT_ALREADY_EXIST', 'The holder of this Emirates ID is a customer already.')
  const customer = bareCustomer(
    {
      arabicName: known.name,
      city: 'Dubai',
      employer: '',
      salary: 0,
      ...known,
      userName: known.emiratesId,
      note: 'Came through an application in the app, and has a password of their own.',
      wealth: 0,
      special: 'UNREGISTERED',
    },
    freePlace(bank, known.emiratesId),
    bank.clock,
  )
  Object.assign(customer.facts, Object.fromEntries(Object.entries(known).filter(([, value]) => value !== undefined)))
  bank.customers.push(customer)
  applicant.customer = customer
  return customer
}

/** The customer who signs in with this user name. */
export function ownerOf(bank: Bank, userName: string) {
  const customer = bank.find(userName)
  return customer?.access.registered ? customer : undefined
}

/** Sets a customer's user name, password or both. A customer with a password can sign in. */
export function giveCredentials(bank: Bank, customer: Customer, given: { userName?: string; password?: string }) {
  const { access } = customer
  const { userName = access.userName, password } = given
  const holder = bank.find(userName) ?? customer
  if (holder !== customer) {
    if (holder.access.registered) refuse('INVALID_REQUEST', 'This user name belongs to somebody else.')
    // the holder never registered: only the bank's page shows this user name
    holder.access.userName = holder.facts.cif
  }
  access.userName = userName
  if (password)
    Object.assign(access, { password, registered: true, locked: false, temporary: false, wrongPasswords: 0 })
}
