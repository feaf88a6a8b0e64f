import {
  BankAccountType,
  type Beneficiary,
  type BeneficiaryDetails,
  BeneficiaryRelationShip,
  BeneficiaryStatus,
} from '../../../src/features/beneficiaries/shared/vocabulary'
import { customers, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Account, Customer } from '../../bank/model'
import { cents, DAY, ibanOf, randomFrom, withIbanCheck } from '../../bank/numbers'
import { countryOf } from './countries'
import { branches, OWN_BANK } from './directory'

/** The list of a customer's beneficiaries, shared by all endpoints of transfers, bills and card payments. */

export type Saved = BeneficiaryDetails & {
  id: string
  added: number
  favorite: boolean
  /** The end of the cooling period. It hasn't started for a draft; the bank has deactivated an inactive beneficiary. */
  activeFrom: number | 'DRAFT' | 'INACTIVE'
  /** In dirhams. */
  paidWhileCooling: number[]
  /** Replaces the PIN of a toll account; only the list of billers returns it. */
  salikPinCode?: string
}

const HOUR = 3_600_000
export const COOLING_PERIOD = 6 * HOUR
const COOLING_LIMITS = { coolingLimitAmount: 7000, coolingLimitCount: 2 }

/** The service codes of transfers; all others are billers and cards. */
export const TRANSFER_CODES = ['WAVA', 'LOCAL', 'INFT', 'QRIN', 'QRPK']
/** Transfers abroad are possible in the cooling period, within limits. */
const hasCoolingLimits = ({ serviceTypeCode }: Saved) => ['INFT', 'QRIN', 'QRPK'].includes(serviceTypeCode)

export const beneficiariesOf = remember((_customer: Customer): Saved[] => [])
const addedSoFar = remember((_customer: Customer) => ({ count: 0 }))

export const beneficiaryOf = (customer: Customer, id: string) =>
  beneficiariesOf(customer).find((one) => one.id === id) ??
  refuse('INVALID_REQUEST', 'This beneficiary is not in your list.')

/** Adds a beneficiary to the list without checks; the cooling period starts at `added`. */
export function addBeneficiary(customer: Customer, details: BeneficiaryDetails & Partial<Saved>, added: number): Saved {
  const id = `B${customer.facts.cif}${++addedSoFar(customer).count}`
  const saved = { id, added, favorite: false, activeFrom: added + COOLING_PERIOD, paidWhileCooling: [], ...details }
  beneficiariesOf(customer).push(saved)
  return saved
}

export function statusOf({ activeFrom }: Saved, now: number) {
  if (typeof activeFrom === 'string') return BeneficiaryStatus[activeFrom]
  return activeFrom > now ? BeneficiaryStatus.IN_COOLING_PERIOD : BeneficiaryStatus.ACTIVE
}

/**
 * A beneficiary with the app's field names. For billers and cards, the bank sends no status once they are active, and
 * the remaining time in whole hours.
 */
export function recordOf(saved: Saved, now: number): Beneficiary {
  const { added, activeFrom, paidWhileCooling: _paid, salikPinCode: _pin, ...details } = saved
  const isTransfer = TRANSFER_CODES.includes(saved.serviceTypeCode)
  const status = statusOf(saved, now)
  const record = {
    ...details,
    ...((isTransfer || status !== BeneficiaryStatus.ACTIVE) && { status }),
    createdDate: new Date(added).toISOString(),
  }
  if (typeof activeFrom === 'string' || activeFrom <= now) return record
  const minutes = Math.ceil((activeFrom - now) / 60_000)
  if (!isTransfer) return { ...record, activeAfterDuration: Math.ceil(minutes / 60) }
  const activeAfterDuration = new Date(minutes * 60_000).toISOString().slice(11, 16)
  return { ...record, activeAfterDuration, ...(hasCoolingLimits(saved) && COOLING_LIMITS) }
}

/**
 * Refuses a payment that the beneficiary's status or cooling limits don't allow. Returns a function that records the
 * payment once the money has moved.
 */
export function checkPayable(saved: Saved, dirhams: number, now: number) {
  const status = statusOf(saved, now)
  if (status === BeneficiaryStatus.ACTIVE) return () => undefined
  if (status !== BeneficiaryStatus.IN_COOLING_PERIOD || !hasCoolingLimits(saved))
    refuse('TN-1103', 'This beneficiary cannot be paid yet.')
  const paid = saved.paidWhileCooling
  const total = cents(paid.reduce((sum, one) => sum + one, dirhams))
  if (paid.length >= COOLING_LIMITS.coolingLimitCount || total > COOLING_LIMITS.coolingLimitAmount)
    refuse('TN-1103', 'This is more than a new beneficiary can be paid.')
  return () => void paid.push(dirhams)
}

/** The account at this bank with this number or IBAN, and its holder. */
export function findAccount(bank: Bank, number: string): { holder: Customer; account: Account } | undefined {
  for (const holder of bank.customers) {
    const account = holder.accountsWithMetal.find((one) => one.number === number || one.iban === number)
    if (account) return { holder, account }
  }
}

/** A beneficiary at the first branch of a bank in the directory, with all fields that the bank's country requires. */
export function personAt(bankName: string, serviceTypeCode: string, fullName: string, accountNumber: string) {
  const { branchName, countryCode = '', ...branch } = branches.find((one) => one.bankName === bankName)!
  const country = countryOf(countryCode)
  return {
    ...branch,
    serviceTypeCode,
    fullName,
    nickname: fullName.split(' ')[0]!,
    accountNumber,
    currency: country.nativeCurrency,
    beneficiaryAccountType: BankAccountType.INDIVIDUAL,
    bankBranchName: branchName,
    bankCountryISO: countryCode,
    routingCodeType: country.routingCode?.code,
    addressLine1: '14 Garden Street',
    beneficiaryCity: branch.bankCity,
    beneficiaryState: branch.bankState,
    beneficiaryCountryOfResidence: countryCode,
    beneficiaryRelationship: BeneficiaryRelationShip.NOT_RELATED,
  } satisfies BeneficiaryDetails
}

customers.each((customer, bank) => {
  if (customer.facts.segment === 'OZA_PIM' || !customer.accounts[0]?.balance) return
  const { digits, whole } = randomFrom(`${customer.facts.cif} beneficiaries`)
  const friend = bank.customer(customer.access.userName === 'fatima' ? 'sara' : 'fatima')
  const people = [
    { ...personAt(OWN_BANK, 'WAVA', friend.facts.name, friend.accounts[0]!.number), favorite: true },
    {
      ...personAt('Gulf Pearl Bank', 'LOCAL', 'Al Waha Real Estate', ibanOf(digits(13), '971')),
      nickname: 'Rent',
      beneficiaryAccountType: BankAccountType.COMPANY,
    },
    personAt('Union of the Coast Bank', 'LOCAL', 'Rashid Omar Saif', ibanOf(digits(13), '972')),
    personAt('Nordhafen Bank', 'INFT', 'Thomas Weber', withIbanCheck('DE', `20070011${digits(10)}`)),
    { ...personAt('Malabar Bank', 'QRIN', 'Priya Menon', digits(12)), favorite: true },
    personAt('Indus Crescent Bank', 'QRPK', 'Bilal Ahmed', withIbanCheck('PK', `INCR${digits(16)}`)),
    personAt('Luzon Savings Bank', 'INFT', 'Jose Reyes', digits(12)),
  ]
  for (const person of people) addBeneficiary(customer, person, bank.clock() - whole(20, 500) * DAY)
})
