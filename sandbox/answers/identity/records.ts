/*
 * Keeps the KYC holders and the reminder of each customer in two remembered stores, and prepares
 * the customers whose data is due. `holderOf` fills the list of holders from the bank's facts when
 * it is first needed, so other code should reach a profile through it. The functions that `idEnds`
 * and `reviewIn` return write the reminder and the first holder's profile together, so that both
 * show the same date. The route at the end returns the reminder as it stands.
 */
import type { KycStatus } from '../../../src/features/customerStatus/state'
import type { BankProfile } from '../../../src/features/identity/kyc/profile'
import type { SowDetails } from '../../../src/features/identity/kyc/wealth/state'
import { Endpoints } from '../../../src/core/network/endpoints'
import { answers, customers, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { kycOf } from '../../bank/kyc'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { dayOf } from '../../bank/statement'

/** The bank's KYC data about each holder of a customer's accounts, and the updates that are due. */

export type Holder = {
  /**
   * Changed in place by renewals and preparations, so a caller that holds it sees later changes.
   */
  profile: BankProfile
  sow?: SowDetails
  /** The names of the files uploaded for the next update. */
  files: Set<string>
  submitted?: Record<string, unknown>
}

/** The customer is the first holder. */
export const holdersOf = remember((_customer: Customer): Holder[] => [])
/** The reminder on the customer's home. */
export const dueOf = remember((_customer: Customer) => ({ status: {} as KycStatus }))

/**
 * Counts from the bank's clock and not the machine's; a negative number gives a past day, so -3 is
 * three days ago.
 */
export const inDays = (bank: Bank, days: number) => dayOf(bank.clock() + days * DAY)

/**
 * Derives the starting profile from the customer's facts. Having an employer decides several
 * fields at once: with one the risk is `Level1` and the identifier `IND_SAL_NORM`, without one
 * they are `Level2` and `IND_EMP_UEMP`. The preparations below overwrite what doesn't fit their
 * customer.
 */
function profileOf(bank: Bank, { facts }: Customer): BankProfile {
  const { cif, name, segment, nationality, employer, salary, city } = facts
  return {
    id: cif,
    name,
    nationality,
    gcc: ['AE', 'SA', 'KW', 'QA', 'BH', 'OM'].includes(nationality),
    riskLevel: employer ? 'Level1' : 'Level2',
    customerIdentifier: employer ? 'IND_SAL_NORM' : 'IND_EMP_UEMP',
    customerSegment: segment.endsWith('GOLD') ? 'CUSTGOLD' : segment.endsWith('PRIVATE') ? 'CUSTPVT' : 'CUSTRET',
    employerName: employer,
    visaSponsorName: employer,
    designation: employer && 'Accountant',
    salary,
    uaeResident: 'Y',
    nationalIdExpiry: inDays(bank, 500),
    passportExpiryDate: inDays(bank, 900),
    kycNextReviewDate: inDays(bank, 700),
    addressDetails: {
      addressLine1: 'Flat 1204, Marina Heights',
      addressLine2: 'Al Safa',
      addressLine3: city,
      country: 'AE',
    },
    crsDetails: { countryOfBirth: nationality },
  }
}

/**
 * The list is empty until the first call, which adds the customer under their own `cif`. Later
 * calls find that same object, so changes to it last. An `id` that matches no holder is refused.
 */
export function holderOf(bank: Bank, customer: Customer, id = customer.facts.cif) {
  const holders = holdersOf(customer)
  if (!holders.length) holders.push({ profile: profileOf(bank, customer), files: new Set() })
  return holders.find(({ profile }) => profile.id === id) ?? refuse('KYC-IND-1014', 'There is no such holder.')
}

/** Renews the Emirates ID, which ends the reminder. */
export function renewId(bank: Bank, customer: Customer) {
  // Without an id, `holderOf` gives the first holder, so a joint holder's date stays as it was.
  holderOf(bank, customer).profile.nationalIdExpiry = inDays(bank, 730)
  // A reminder of type `KYC` is left alone, since a new ID doesn't settle a review.
  if (dueOf(customer).status.expiryType === 'ID') dueOf(customer).status = {}
}

type Prepare = (customer: Customer, bank: Bank) => void

/**
 * Makes a preparation for an ID that ends `days` from now: 21 puts the date three weeks ahead, -5
 * puts it five days back. `more` is spread last, so it can replace the values before it.
 */
const idEnds =
  (days: number, more: KycStatus): Prepare =>
  (customer, bank) => {
    dueOf(customer).status = { expiryType: 'ID', kycExpiryDate: bank.clock() + days * DAY, ...more }
    // The face check is pending only when the reminder asks for it; otherwise an earlier status is
    // cleared.
    Object.assign(holderOf(bank, customer).profile, {
      nationalIdExpiry: inDays(bank, days),
      efrStatus: more.enableLiveness ? 'PENDING' : undefined,
    })
  }

/**
 * Makes a preparation for a review. `changes` is a function because its dates need the bank's
 * clock, which is known only when the preparation runs.
 */
const reviewIn =
  (days: number, changes: (bank: Bank) => Partial<BankProfile> = () => ({})): Prepare =>
  (customer, bank) => {
    // Replaces the whole reminder, so nothing of an earlier one for the ID remains. The category
    // follows the sign of `days`: -40 gives `R2`, while 0 and 30 give `A`.
    dueOf(customer).status = {
      expiryType: 'KYC',
      category: days < 0 ? 'R2' : 'A',
      kycExpiryDate: bank.clock() + days * DAY,
    }
    // `changes` comes last and wins over the derived profile.
    Object.assign(holderOf(bank, customer).profile, { kycNextReviewDate: inDays(bank, days), ...changes(bank) })
  }

/** Makes an update overdue, so that the bank refuses the customer's orders. */
export const overdue: Prepare = (customer, bank) => {
  reviewIn(-40)(customer, bank)
  // The reminder alone doesn't set this flag, which is kept with the bank's own KYC data.
  kycOf(customer).isExpired = true
}

customers.give('victoria', 'Her ID ends in three weeks.', idEnds(21, { category: 'A' }))
customers.give('samir', 'His ID has ended.', idEnds(-5, { category: 'R1', expiredDays: 25 }))
customers.give('yousef', 'Owes a face check.', idEnds(14, { category: 'A', enableLiveness: true }))
customers.give('omar', 'Has details to confirm.', reviewIn(30))
customers.give('faris', 'His details are overdue.', reviewIn(-40))

/**
 * Blanks what `profileOf` took from the job. `visaSponsorName` isn't among these, so it keeps its
 * value.
 */
const noJob = { employerName: '', salary: 0, designation: '' }

customers.add(
  {
    userName: 'ghassan',
    name: 'Ghassan Rami Tabet',
    gender: 'M',
    nationality: 'LB',
    note: 'Self-employed and wealthy; a face check comes before his update.',
  },
  reviewIn(20, () => ({
    ...noJob,
    customerIdentifier: 'SLF_NOR_NORM',
    customerSegment: 'CUSTGOLD',
    company: 'Cedar Line Trading',
    annualIncome: 900_000,
    efrStatus: 'PENDING',
  })),
)
// The ID's date is set through `changes` and not `idEnds`, so the reminder speaks of the review
// while the profile has an ID that ended three days ago. The empty `crsDetails` replaces the whole
// object and so removes the country of birth.
customers.add(
  {
    userName: 'lubna',
    name: 'Lubna Tariq Sheikh',
    nationality: 'PK',
    note: 'Has a sponsor, an ID that has ended and details to confirm.',
  },
  reviewIn(10, (bank) => ({
    ...noJob,
    customerIdentifier: 'IND_OTH_HWFE',
    nationalIdExpiry: inDays(bank, -3),
    crsDetails: {},
  })),
)
customers.add(
  {
    userName: 'henrik',
    name: 'Henrik Olav Lund',
    gender: 'M',
    nationality: 'NO',
    note: 'Lives abroad; he and his joint holder have details to confirm.',
  },
  (customer, bank) => {
    // Replaces the address as a whole; a line left out here, such as `addressLine2`, is gone from
    // the profile.
    const addressDetails = { addressLine1: 'Strandgaten 14', addressLine3: 'Bergen', country: 'NO' }
    reviewIn(15, () => ({ customerIdentifier: 'IND_SAL_NRNR', uaeResident: 'N', addressDetails }))(customer, bank)
    const { profile } = holderOf(bank, customer)
    // The joint holder is copied after `reviewIn` has run, so the copy has the same review date,
    // residence and address. The suffix `-2` gives it an id by which `holderOf` can find it.
    holdersOf(customer).push({ profile: { ...profile, id: `${profile.id}-2`, name: 'Ingrid Lund' }, files: new Set() })
  },
)

// A customer without a reminder gets an empty object.
answers.on('GET', Endpoints.KYC_EXPIRY_STATUS, [], ({ customer }): KycStatus => dueOf(customer).status)
