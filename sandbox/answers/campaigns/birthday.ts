/*
 * Runs a birthday campaign: it tells whether the customer may take part, issues a voucher to
 * higher earners, and records one gift for the draw. Each request first passes through a shared
 * check of date, segment and earlier entry, which also returns the stored record of that year's
 * celebration. Entering the draw closes the celebration, so a coupon has to be requested before
 * it. The texts and gifts are registered as content, and the gift keys there are the ones that the
 * draw accepts.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { BirthdayProgramErrorCodes, Coupon, Eligibility } from '../../../src/features/campaigns/birthday/state'
import { answers, customers, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { type ContentItem, content, type Text } from '../../content/content'
import { couponCode, dayOf } from './common'

/**
 * The eligibility answer sends this id as cmsId, so it must stay equal to the id of the content
 * item below.
 */
const DRAW = '{BIRTHDAY-DRAW}'
/**
 * The explicit type limits the codes to those of this campaign. Its never result also lets
 * TypeScript treat the year as defined after the check in partyOf.
 */
const turnAway: (code: BirthdayProgramErrorCodes) => never = refuse

// The salaries lie on either side of the 20,000 that isElite asks for, so only the first customer
// can get a voucher.
for (const [userName, name, arabicName, salary, note] of [
  ['lujain', 'Lujain Samir Nassar', 'لجين سمير نصار', 32_000, 'Oza. It is her birthday: a voucher and a draw wait.'],
  ['tomas', 'Tomas Reyes', 'توماس رييس', 9000, 'Oza. It is his birthday: a draw waits.'],
] as const)
  customers.add(
    { userName, name, arabicName, salary, note, segment: 'OZA', gender: userName === 'tomas' ? 'M' : 'F' },
    // 1992 was a leap year, so every day exists.
    ({ facts }, bank) => (facts.born = `1992${dayOf(bank.clock()).slice(4)}`),
  )

const gifts: [key: string, name: Text][] = [
  ['travel', { en: 'A travel voucher', ar: 'قسيمة سفر' }],
  ['market', { en: 'A month of groceries', ar: 'مشتريات بقالة لشهر' }],
  ['shopping', { en: 'A mall gift card', ar: 'بطاقة هدايا للتسوق' }],
  ['electronics', { en: 'Wireless headphones', ar: 'سماعات لاسلكية' }],
  ['wearables', { en: 'A piece of jewellery', ar: 'قطعة مجوهرات' }],
]
const terms: Text[] = [
  { en: 'You can enter once a year, for one gift.', ar: 'يمكنك المشاركة مرة في السنة وعلى هدية واحدة.' },
  { en: 'We draw one winner for each gift every month.', ar: 'نسحب فائزاً واحداً لكل هدية كل شهر.' },
  { en: 'Gifts can’t be exchanged for cash.', ar: 'لا تُستبدل الهدايا بمبالغ نقدية.' },
]
/**
 * Ids are built from the type and the position, as in {BIRTHDAY-VOUCHER-0}, so reordering a list
 * moves its ids to other children.
 */
const group = (type: string, children: Omit<ContentItem, 'id'>[]): ContentItem => ({
  id: `{BIRTHDAY-${type}}`,
  name: type,
  fields: { type },
  children: children.map((child, at) => ({ id: `{BIRTHDAY-${type}-${at}}`, ...child })),
})

content.add('/birthday', [
  {
    id: DRAW,
    name: 'Birthday draw',
    fields: {
      heading: { en: 'Birthday draw', ar: 'سحب عيد الميلاد' },
      title: { en: 'Which gift would you love?', ar: 'أي هدية تتمنى؟' },
      longRTE: { en: 'Pick one, and you’re in the draw for it.', ar: 'اختر هدية لتدخل السحب عليها.' },
      ctaText: { en: 'Enter the draw', ar: 'شارك في السحب' },
    },
    children: [
      group(
        'TNC',
        terms.map((longRTE, at) => ({ name: `term ${at + 1}`, fields: { longRTE } })),
      ),
      group(
        'VOUCHER',
        gifts.map(([key, name]) => ({ name, fields: { key, icon: key, value: '1000' } })),
      ),
    ],
  },
])

/**
 * Keyed by the year of the celebration, so each new year starts with an empty record.
 */
const partiesOf = remember((_customer: Customer): Record<number, { coupon?: Coupon; gift?: string }> => ({}))
const isElite = ({ facts }: Customer) => facts.salary >= 20_000

/** This year's celebration, from four days before the birthday until the end of the third day after it. */
function partyOf(bank: Bank, customer: Customer) {
  const now = bank.clock()
  const born = new Date(customer.facts.born)
  const thisYear = new Date(now).getUTCFullYear()
  // The neighbouring years are needed around New Year: for a birthday on 30 December, 2 January is
  // within the window of the previous year. Distances are measured from midnight UTC of the
  // birthday. In a year without 29 February, Date.UTC moves that birthday to 1 March.
  const year = [thisYear - 1, thisYear, thisYear + 1].find(
    (one) => Math.abs(now - Date.UTC(one, born.getUTCMonth(), born.getUTCDate())) < 4 * DAY,
  )
  if (!year || !customer.facts.segment.startsWith('OZA')) turnAway('E_BDAY_NOT_ELIGIBLE')
  const party = (partiesOf(customer)[year] ??= {})
  // This turns away every later request of the same celebration, including one for a coupon
  // already issued.
  if (party.gift) turnAway('E_BDAY_JOURNEY_COMPLETED')
  return party
}

answers.on('GET', Endpoints.OZA_BIRTHDAY_ELIGIBILITY, [], ({ bank, customer }): Eligibility => {
  // Called only for its refusals; the record itself is not needed here.
  partyOf(bank, customer)
  // The draw is on the first of the month after the day five days from now, so it is never less
  // than five days away. On 20 March that gives 1 April, but on 28 March it gives 1 May. A month
  // past December rolls over into the next year.
  const inFiveDays = new Date(bank.clock() + 5 * DAY)
  return {
    customerCategory: isElite(customer) ? 'ELITE' : 'NORMAL',
    cmsId: DRAW,
    drawDate: dayOf(Date.UTC(inFiveDays.getUTCFullYear(), inFiveDays.getUTCMonth() + 1, 1)),
  }
})

// A repeated request returns the same coupon.
answers.on('POST', Endpoints.OZA_BIRTHDAY_ISSUE_COUPON, [], ({ bank, customer, body }): Coupon => {
  body.only()
  const party = partyOf(bank, customer)
  if (!isElite(customer)) turnAway('E_BDAY_NO_AVAILABLE_COUPON')
  const couponExpiryDate = dayOf(bank.clock() + 30 * DAY)
  // The first coupon is kept with its expiry date. Without that, a request on a later day would
  // give another code, since the date is part of the seed.
  return (party.coupon ??= { couponCode: couponCode('BDAY', customer.facts.cif + couponExpiryDate), couponExpiryDate })
})

answers.on('POST', Endpoints.OZA_BIRTH_DAY_SUBMIT_DRAW, [], ({ bank, customer, body }): void => {
  body.only('selectedOffer')
  const gift = body.text('selectedOffer')
  // An unknown gift is refused before the celebration is looked up, so nothing is stored for it.
  if (!gifts.some(([key]) => key === gift)) turnAway('E_BDAY_NO_RECORD_EXIST')
  // partyOf refuses once a gift is stored, so a second entry cannot replace the first.
  partyOf(bank, customer).gift = gift
})
