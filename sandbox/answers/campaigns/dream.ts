/*
 * Runs a prize draw in campaigns of thirteen weeks, in which customers choose a prize and collect
 * entries through payments and products. Entries are not stored: they are computed from the
 * customer's transactions, balances and products for a given moment. Weekly figures are
 * differences between two such totals. Only the choice and its time are remembered, and the choice
 * carries over into later campaigns.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { DreamCampaignType } from '../../../src/features/campaigns/dream/constants'
import type {
  dreamCampaignSubmitEnrolment,
  Earned,
  Entries,
  fetchDreamCampaignEligibility,
  Week,
} from '../../../src/features/campaigns/dream/state'
import { answers, assumed, customers, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { countOf, type Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { bookings, dayOf } from './common'

const WEEK = 7 * DAY
const choices = ['CAR', 'CASH', 'GOLD', 'WORLD_TOUR', 'NOT_INTERESTED']
const purchases = ['GROCERIES', 'DINING', 'TRANSPORT', 'HEALTH', 'LEISURE', 'SHOPPING', 'TRAVEL']

const choiceOf = remember((_customer: Customer) => ({ dream: '', at: 0 }))

// Joining three weeks ago gives this customer past weeks to show, though fewer if the current
// campaign began more recently.
customers.give('hessa', 'Dreams of gold in the prize draw.', (hessa, bank) =>
  Object.assign(choiceOf(hessa), { dream: 'GOLD', at: bank.clock() - 3 * WEEK }),
)

/** 1 January 1970 was a Thursday. */
const mondayOf = (time: number) => Math.floor((time + 3 * DAY) / WEEK) * WEEK - 3 * DAY

/** A campaign lasts thirteen weeks, and the next one starts immediately. */
function campaignAt(time: number) {
  // Weeks are numbered from the Monday before 1 January 1970, and the number modulo 13 tells how
  // many full weeks of the campaign have passed. For week 2900 the remainder is 1, so the campaign
  // started on the Monday before this one. Its draw falls on the moment the next campaign starts.
  const week = Math.floor((time + 3 * DAY) / WEEK)
  const starts = mondayOf(time) - (week % 13) * WEEK
  return { starts, draw: starts + 13 * WEEK }
}

/** The entries that a customer has earned until a moment: by payments since the campaign began, and by products. */
function earnedBy(bank: Bank, customer: Customer, until: number): Required<Earned>[] {
  // The start comes from the current time and not from the given moment, so totals for past weeks
  // all refer to the campaign running now.
  const { starts } = campaignAt(bank.clock())
  const booked = bookings(customer).filter(({ at }) => at >= starts && at <= until)
  const of = (...categories: string[]) => booked.filter(({ category }) => categories.includes(category))
  // This is today's balance whatever moment is asked for, as are the teenagers and the cards
  // below. They add the same entries to both totals of a weekly difference and cancel out there,
  // unless the earlier total lies before joining.
  const balance = customer.accounts.reduce((sum, one) => sum + (one.currency === 'AED' ? one.balance : 0), 0)
  // Payments are booked as negative amounts, so subtracting them gives a positive sum, and a
  // refund lowers it.
  const spent = of(...purchases).reduce((sum, { amount }) => sum - amount, 0)
  const teenagers = bank.customers.filter(({ facts }) => facts.parent === customer.facts.cif)
  // Each row gives how often something was achieved, how often it can count, and the entries for
  // each time.
  const ways: [DreamCampaignType, times: number, atMost: number, entries: number][] = [
    ['SALARY_TRANSFER', of('SALARY').length, 1, 100],
    ['BALANCE', balance / 10_000, 3, 20],
    ['INTL_REMITTANCE', of('REMITTANCE').length, 11, 10],
    ['CARD_SPENDS', spent / 1000, 11, 5],
    ['INSURANCE', customer.policies.filter((one) => one.starts <= until).length, 1, 30],
    ['VTC', countOf(customer.certificates.filter(({ bought }) => bought <= until)), 4, 15],
    ['OZA_PIM', teenagers.length, 1, 25],
    ['LOANS', customer.loans.filter(({ opened }) => opened <= until).length, 1, 50],
    ['CC_APPLY', customer.cards.filter(({ kind, primary }) => kind === 'CREDIT' && !primary).length, 1, 40],
  ]
  return ways.map(([type, times, atMost, entries]) => {
    // Only full steps count, up to the cap: a balance of 47,500 is 4.75 steps, cut to 4 and capped
    // at 3, which gives 60 entries. Net refunds would make the spending negative, so the lower
    // bound is 0.
    const count = Math.max(0, Math.min(atMost, Math.floor(times)))
    return { type, count, entries: count * entries }
  })
}

answers.on(
  'GET',
  Endpoints.DREAM_CAMPAIGN_ELIGIBILITY,
  [],
  ({ customer }): ResponseOf<typeof fetchDreamCampaignEligibility> => ({ dream: choiceOf(customer).dream }),
)

answers.on(
  'POST',
  Endpoints.DREAM_CAMPAIGN_SUBMIT,
  [],
  ({ bank, customer, body }): ResponseOf<typeof dreamCampaignSubmitEnrolment> => {
    body.only('dream')
    const dream = body.text('dream')
    if (!choices.includes(dream)) refuse('INVALID_REQUEST', 'There is no such dream.')
    // NOT_INTERESTED is stored like any other choice, so declining is final as well.
    if (choiceOf(customer).dream) refuse('INVALID_REQUEST', 'You have chosen already.')
    Object.assign(choiceOf(customer), { dream, at: bank.clock() })
    return assumed({ grandDrawDate: dayOf(campaignAt(bank.clock()).draw) })
  },
)

answers.on('GET', Endpoints.DREAM_CAMPAIGN_FETCH_ENTRIES, [], ({ bank, customer }): Entries => {
  const { dream, at: joined } = choiceOf(customer)
  if (!dream || dream === 'NOT_INTERESTED') refuse('INVALID_REQUEST', 'You are not in the draw.')
  const now = bank.clock()
  const { starts, draw } = campaignAt(now)
  const monday = mondayOf(now)
  // Someone who joined in an earlier campaign counts from the start of the current one.
  const first = Math.max(joined, starts)
  // Products from before the campaign count in the first week.
  const totalAt = (time: number) =>
    time < first ? 0 : earnedBy(bank, customer, time).reduce((sum, { entries }) => sum + entries, 0)
  const pastWeeks: Week[] = []
  // Walks back from this week's Monday, newest week first. For someone who joined on a Wednesday,
  // the oldest week begins before joining, so its total is measured from zero and takes in
  // everything earned until then.
  for (let end = monday; end > first; end -= WEEK)
    pastWeeks.push({ drawDate: dayOf(end), entries: totalAt(end) - totalAt(end - WEEK) })
  return assumed({
    totalGrandEntries: totalAt(now),
    grandDrawDate: dayOf(draw),
    entriesEndDate: dayOf(draw - DAY),
    currentWeekEntries: totalAt(now) - totalAt(monday),
    nextWeeklyDrawDate: dayOf(monday + WEEK),
    weekEntriesEndDate: dayOf(monday + WEEK - DAY),
    earned: earnedBy(bank, customer, now),
    pastWeeks,
    iban: customer.accounts.find(({ currency }) => currency === 'AED')?.iban,
  })
})
