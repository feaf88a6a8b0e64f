/*
 * Fills the sandbox with a transfer history that looks as if it had built up over weeks. `pastOf`
 * gives two helpers: `to` describes a transfer and `made` enters it in the book at an earlier time
 * and posts its debits. `givePast` uses them to write one fixed history, and the customer added at
 * the end gets special accounts and beneficiaries before that history. All times are counted from
 * the bank's clock, so the history stays equally old whenever the sandbox starts.
 */
import {
  ChargeBearer,
  PAY_LATER,
  PAY_NOW,
  STANDING_INSTRUCTION,
} from '../../../src/features/transfers/shared/vocabulary'
import { customers } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { dayOf } from '../../bank/limits'
import { openMetal } from '../../bank/metals'
import type { Customer } from '../../bank/model'
import { DAY, withIbanCheck } from '../../bank/numbers'
import { accountProducts, cardProducts, issueCard, openAccount } from '../../bank/products'
import { freezeOf } from '../../bank/sources'
import { addBeneficiary, beneficiariesOf, personAt } from '../beneficiaries/list'
import { debitsOf, enter, type Instruction, type Order, schedule } from './book'
import { morningOf } from './initiate'
import { type Kind, purposes, quote } from './prices'

/** Transfers from before the sandbox started, and a customer with every special case. */

/** `to` describes a transfer from the first account, and `made` records it as made some days ago. */
export function pastOf(customer: Customer, bank: Bank) {
  const now = bank.clock()
  const to = (nickname: string, kind: Kind, amount: number, purposeCode = 'FAM'): Instruction => {
    // The nickname must exist among the customer's beneficiaries; otherwise reading the currency
    // below fails with an error.
    const beneficiary = beneficiariesOf(customer).find((one) => one.nickname === nickname)!
    const purpose = purposes.find((one) => one.purposeCode === purposeCode)
    const { currency = 'AED' } = beneficiary
    return {
      kind,
      source: customer.accounts[0]!,
      beneficiary,
      amount,
      currency,
      purpose,
      chargeBearer: ChargeBearer.SENDER,
    }
  }
  const made = (daysAgo: number, instruction: Instruction, more?: Partial<Order>) => {
    // Writes the order straight into the book instead of carrying it out, so that it can have a
    // time in the past. `more` is spread last and can therefore replace the status or add a note.
    const order = enter(customer, {
      ...instruction,
      orderType: PAY_NOW,
      at: now - daysAgo * DAY,
      quote: quote(customer, instruction),
      status: 'COMPLETED',
      ...more,
    })
    // A rejected order stays in the book but takes no money. For the others, each debit is posted
    // with a negative sign at the time of the order, so the account history matches the transfer.
    if (order.status !== 'REJECTED')
      for (const debit of debitsOf(order.kind, order.quote, order.beneficiary?.fullName))
        order.source.postEarlier(order.at, { ...debit, amount: -debit.amount })
    return order
  }
  return { to, made }
}

function givePast(customer: Customer, bank: Bank) {
  const now = bank.clock()
  const { to, made } = pastOf(customer, bank)
  // Scheduled days are set to the morning run rather than to the current time of day.
  const inDays = (days: number) => morningOf(dayOf(now + days * DAY))

  const rent = to('Rent', 'LOCAL', 4500, 'RNT')
  const monthly = { starts: inDays(12), ends: inDays(320), frequency: 'MONTHLY' } as const
  const standing = schedule(bank, customer, rent, STANDING_INSTRUCTION, monthly)
  // `schedule` books the standing order now, so it is moved back by hand. At 55 days it is older
  // than its two runs, 49 and 18 days ago, which lie 31 days apart as fits a monthly order.
  standing.at = now - 55 * DAY
  // `runOf` must hold the standing order itself, because the list of its runs is found through
  // this link. It also keeps these payments out of the recent transfers.
  made(49, rent, { runOf: standing })
  made(33, to('Bilal', 'QRT', 40_000), { status: 'REJECTED' })
  made(26, to('Priya', 'QRT', 25_000))
  made(18, rent, { runOf: standing })
  made(9, to('Thomas', 'INFT', 350, 'EDU'), { note: 'Course fee' })
  made(4, to('Rashid', 'LOCAL', 220, 'GDS'))
  made(2, to('Priya', 'QRT', 18_000))
  schedule(bank, customer, to('Rashid', 'LOCAL', 600, 'GDS'), PAY_LATER, { starts: inDays(9) })
}

customers.add(
  {
    userName: 'tariq',
    name: 'Tariq Mansour',
    gender: 'M',
    note: 'For Send money: past and scheduled transfers; dollar, gold, silver and frozen accounts; beneficiaries in every quick-remit country and with missing details.',
  },
  (customer, bank) => {
    const now = bank.clock()
    // Comes before the past transfers, which are paid from this same first account.
    customer.accounts[0]!.post({ description: 'Bonus', amount: 60_000 })
    const open = (product: Parameters<typeof openAccount>[1], currency: string, balance: number) =>
      openAccount(customer, product, bank.clock, { currency, balance })
    open(accountProducts.foreign, 'USD', 4000)
    openMetal(customer, 'GOLD', bank.clock, 3)
    openMetal(customer, 'SILVER', bank.clock, 0.5)
    issueCard(customer, cardProducts.pearl, bank.clock, { limit: 20_000, status: 'ACTIVE' })
    const frozen = open(accountProducts.savings, 'AED', 900)
    frozen.nickname = 'Frozen savings'
    // Changes the object that `freezeOf` returns, so the freeze depends on that being the
    // account's own record. With debits blocked, for instance, a payment to a mobile number from
    // this account is refused.
    Object.assign(freezeOf(frozen), { debits: true, credits: true })

    // Fields written after a spread replace those that `personAt` filled in, which gives some
    // beneficiaries details that `lacksOf` can report.
    const people = [
      personAt('Cinnamon Coast Bank', 'INFT', 'Nimal Perera', '880012345678'),
      personAt('High Valley Bank', 'INFT', 'Sita Gurung', '440098765432'),
      personAt('Bank Seribu Pulau', 'INFT', 'Dewi Lestari', '770055512345'),
      {
        ...personAt('Deccan Plateau Bank', 'QRIN', 'Arjun Rao', '501234567890'),
        swiftCode: '',
        routingCode: 'DCPL0005020',
      },
      { ...personAt('Great Lakes Trust', 'INFT', 'Grace Miller', '1234567890'), beneficiaryCity: 'Chicago #1' },
    ]
    // These are 90 days old, which is older than any order in the history below.
    for (const person of people) addBeneficiary(customer, person, now - 90 * DAY)
    const cooling = personAt('Thameside Bank', 'INFT', 'Oliver Hart', withIbanCheck('GB', 'THMS40112755509876'))
    // Added at the current moment, so this is the one beneficiary here without any age.
    addBeneficiary(customer, { ...cooling, addressLine1: '' }, now)
    // Runs last because it looks up beneficiaries by nickname and takes money from the first
    // account.
    givePast(customer, bank)
  },
)
