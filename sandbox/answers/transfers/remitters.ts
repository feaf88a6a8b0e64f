/*
 * Sets up customers on whom the transfers tab can be tried: one with a rich history and others who
 * each have a single obstacle, such as dormant accounts or expired details. An existing customer
 * also gets a registered mobile number. Each setup function works directly on the customer it is
 * given, and in the longest one the order of steps matters.
 */
import { STANDING_INSTRUCTION } from '../../../src/features/transfers/shared/vocabulary'
import { customers } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { kycOf } from '../../bank/kyc'
import { dayOf } from '../../bank/limits'
import type { Customer } from '../../bank/model'
import { DAY, ibanOf } from '../../bank/numbers'
import { accountProducts, openAccount } from '../../bank/products'
import { addBeneficiary, personAt } from '../beneficiaries/list'
import { schedule } from './book'
import { morningOf } from './initiate'
import { enrol, sendToNumber } from './mobile'
import { pastOf } from './past'

/** The customers of the transfers tab. */

function registerOwnNumber(customer: Customer, bank: Bank) {
  // Needs a customer with at least one account. The number in the facts has no plus sign, so it is
  // added here.
  const account = customer.accounts[0]!
  const { mobile, name: holderName } = customer.facts
  enrol(bank, { mobileNumber: `+${mobile}`, creditAccountNumber: account.number, holderName, customer, account })
}

customers.give('victoria', 'Gets money that is sent to her mobile number.', registerOwnNumber)

customers.add(
  {
    userName: 'rania',
    name: 'Rania Khoury',
    note: 'For the Transfers tab: a registered mobile number, SWIFT transfers, quick remits with a standing instruction, followed rates.',
  },
  (customer, bank) => {
    // All times are counted from the bank's clock, so the history keeps its age whenever the bank
    // is started.
    const now = bank.clock()
    const source = customer.accounts[0]!
    source.post({ description: 'Bonus', amount: 90_000 })
    openAccount(customer, accountProducts.foreign, bank.clock, { currency: 'USD', balance: 2500 })
    const inDollars = personAt('Gulf Pearl Bank', 'INFT', 'Marina Trading', ibanOf('7770001', '971'))
    addBeneficiary(customer, { ...inDollars, currency: 'USD' }, now - 60 * DAY)
    customer.settings.FX_RATE = 'USD,EUR,INR'
    registerOwnNumber(customer, bank)
    sendToNumber(bank, customer, source, 150, '+971554127788', 'Huda Saleh')

    // The standing instruction has to be scheduled before its runs are made, because both runs
    // must point at the object that `schedule` returns: the dashboard finds them by it. Its own
    // time is then set back 60 days, so that it is older than they are.
    const { to, made } = pastOf(customer, bank)
    const home = to('Priya', 'QRT', 20_000)
    const monthly = { starts: morningOf(dayOf(now + 10 * DAY)), ends: now + 300 * DAY, frequency: 'MONTHLY' } as const
    const runOf = schedule(bank, customer, home, STANDING_INSTRUCTION, monthly)
    runOf.at = now - 60 * DAY
    made(51, home, { runOf })
    made(40, to('Thomas', 'INFT', 1200))
    made(30, to('Bilal', 'QRT', 55_000), { status: 'REJECTED' })
    made(20, home, { runOf })
    made(6, to('Jose', 'QRT', 9000))
    made(0.5, to('Marina', 'INFT', 800))
  },
)

customers.add(
  { userName: 'imran', name: 'Imran Qureshi', gender: 'M', note: 'Has no passport on record.' },
  (customer) => {
    customer.facts.passport = ''
  },
)

// This touches the accounts she has at this moment; one opened later keeps its own status.
customers.add({ userName: 'wafa', name: 'Wafa Darwish', note: 'Her accounts are dormant.' }, (customer) => {
  for (const account of customer.accounts) account.status = 'DORMANT'
})

customers.add(
  { userName: 'faris', name: 'Faris Jaber', gender: 'M', note: 'His details are out of date: he cannot send money.' },
  (customer) => {
    kycOf(customer).isExpired = true
  },
)
