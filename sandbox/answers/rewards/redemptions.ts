import dayjs from 'dayjs'
import { Endpoints } from '../../../src/core/network/endpoints'
import type {
  ConversionRate,
  MembershipCheck,
  RecentReceiver,
  Redemption,
  Voucher,
  VoucherRate,
} from '../../../src/features/rewards/shared/types'
import { answers, assumed, controls, type CustomerRequest, customers, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { cents, randomFrom } from '../../bank/numbers'
import { merchants, POINTS_A_DIRHAM, vouchers } from './partners'
import { takePoints } from './points'

const SKYWARDS = 'ORV_SKYWARDS'
const CASH = 'ORV_CASH'
const MOST_AT_ONCE = 500_000

type Terms = ConversionRate & { title: string }

/** The bank's current exchange rates for points. */
export const programmesOf = remember(
  (_bank: Bank): Record<string, Terms> => ({
    [SKYWARDS]: { title: 'Skywards miles', minimumValue: 5000, roundTo: 500, exchangeRate: 10 },
    [CASH]: { title: 'Card payment', minimumValue: 5000, roundTo: 100, exchangeRate: POINTS_A_DIRHAM, currency: 'AED' },
    ...Object.fromEntries(
      merchants.map(({ code, name, minimum, rate, bonusPercent }) => [
        code,
        { title: name.en, minimumValue: minimum, roundTo: 100, exchangeRate: rate, bonusPercent },
      ]),
    ),
  }),
)

const termsOf = (bank: Bank, type: string) =>
  programmesOf(bank)[type] ?? refuse('INVALID_REQUEST', 'There is no such programme.')

const outcome = controls.choice('Redeeming points', ['Completes', 'Stays pending', 'CL-1002', 'CL-1003', 'CL-1010'])
const voucherOutcome = controls.choice('Issuing a voucher', [
  'Completes',
  'MW_TIMEOUT',
  'NOT_ENOUGH_POINTS',
  'VOUCHER_FINISHED',
  'SYSTEM_ERROR_DEBITED',
  'SYSTEM_ERROR',
])
controls.show('Membership numbers', () => [
  { text: 'Skywards knows any nine digits, a merchant any six or more, unless they begin with 0.' },
])

answers.on('POST', Endpoints.REWARD_POST_EXCHANGE_RATE_ENDPOINT, [], ({ bank, body }): Partial<ConversionRate> => {
  body.assumed('conversionType')
  const { title: _title, minimumValue, ...terms } = termsOf(bank, body.text('conversionType'))
  return { minimumValue, ...assumed({ ...terms, maximumValue: MOST_AT_ONCE }) }
})

function redeem({ bank, customer, body }: CustomerRequest<never>, type: string, receiver?: string) {
  const { title, minimumValue, roundTo } = termsOf(bank, type)
  const points = body.number('pointsToRedeem')
  if (outcome(bank).startsWith('CL-')) refuse(outcome(bank))
  if (points < minimumValue || points > customer.points) refuse('CL-1010', 'There are not enough points.')
  if (points % roundTo || points > MOST_AT_ONCE) refuse('CL-1002', `Points go in steps of ${roundTo}.`)
  return {
    referenceNo: takePoints(bank, customer, points, receiver ? `${title} for ${receiver}` : title),
    transactionComplete: outcome(bank) === 'Completes',
  }
}

// Miles and the merchants' points

const memberships = remember(
  (_customer: Customer): Record<string, { own?: string; receivers: RecentReceiver[] }> => ({}),
)
const membershipOf = (customer: Customer, type: string) => (memberships(customer)[type] ??= { receivers: [] })

const CODE = ['otp', 'challengeToken']

const isMember = (type: string, number: string) => (type === SKYWARDS ? /^[1-9]\d{8}$/ : /^[1-9]\d{5,}$/).test(number)

const kinds = [
  {
    numberField: 'skywardsNumber',
    typeField: 'loyaltyType',
    typeOf: () => SKYWARDS,
    format: (redemption: Redemption) => redemption,
    existing: Endpoints.REWARD_FETCH_EXISTING_SKYWARD_NUMBER_ENDPOINT,
    validate: Endpoints.REWARD_POST_VALIDATE_SKYWARD_NUMBER_ENDPOINT,
    recent: Endpoints.REWARD_FETCH_SKYWARD_GIFT_RECIEVER_ENDPOINT,
    validateReceiver: Endpoints.REWARD_POST_VALIDATE_SKYWARD_GIFT_RECIEVER_ENDPOINT,
    own: Endpoints.REWARD_SKYWARDS_REDEEM_ENDPOINT,
    gift: Endpoints.REWARD_POST_SKYWARD_GIFTING_REDEEM_ENDPOINT,
  },
  {
    numberField: 'merchantNumber',
    typeField: 'conversionType',
    typeOf: ({ body }: CustomerRequest<never>) => body.text('conversionType'),
    format: (redemption: Redemption) => assumed(redemption),
    existing: Endpoints.REWARD_FETCH_EXISTING_MERCHANT_NUMBER_ENDPOINT,
    validate: Endpoints.REWARD_POST_VALIDATE_MERCHANT_NUMBER_ENDPOINT,
    recent: Endpoints.REWARD_FETCH_MERCHANT_GIFT_RECIEVER_ENDPOINT,
    validateReceiver: Endpoints.REWARD_POST_VALIDATE_MERCHANT_GIFTEE_ACCOUNT_ENDPOINT,
    own: Endpoints.REWARD_MERCHANT_OWN_REDEEM_ENDPOINT,
    gift: Endpoints.REWARD_POST_MERCHANT_GIFTING_REDEEM_ENDPOINT,
  },
] as const

for (const { numberField, typeField, typeOf, format, ...paths } of kinds) {
  const membership = (request: CustomerRequest<never>) => membershipOf(request.customer, typeOf(request))
  const isValid = (request: CustomerRequest<never>) => {
    request.body.assumed('conversionType', 'membershipNumber', 'firstName?', 'lastName?')
    return isMember(typeOf(request), request.body.text('membershipNumber'))
  }
  const check = (request: CustomerRequest<never>) => assumed(isValid(request) ? {} : { valid: false })

  answers.on('POST', paths.existing, [], (request): string | undefined => membership(request).own)
  answers.on('POST', paths.recent, [], (request): RecentReceiver[] => membership(request).receivers)
  answers.on('POST', paths.validateReceiver, [], (request): MembershipCheck => check(request))
  answers.on('POST', paths.validate, [], (request): MembershipCheck => {
    if (isValid(request)) membership(request).own = request.body.text('membershipNumber')
    return check(request)
  })

  answers.on('POST', paths.own, [], (request): Redemption => {
    request.body.only(typeField, 'pointsToRedeem', ...CODE)
    request.confirm()
    if (!membership(request).own) refuse('CL-1002', 'No membership is on record.')
    return format(redeem(request, typeOf(request)))
  })

  answers.on('POST', paths.gift, [], (request): Redemption => {
    const { body } = request
    body.only(typeField, 'pointsToRedeem', 'firstName', 'lastName', numberField, ...CODE)
    request.confirm()
    const [firstName, lastName, number] = [body.text('firstName'), body.text('lastName'), body.text(numberField)]
    if (!isMember(typeOf(request), number)) refuse('CL-1002', 'There is no such member.')
    const redemption = redeem(request, typeOf(request), `${firstName} ${lastName}`)
    const known = membership(request)
    known.receivers = [
      { firstName, lastName, [numberField]: number },
      ...known.receivers.filter((one) => one[numberField]?.replaceAll(' ', '') !== number),
    ]
    return format(redemption)
  })
}

customers.give('sara', 'Is a Skywards member, and has given miles before.', (sara) =>
  Object.assign(membershipOf(sara, SKYWARDS), {
    own: '204 518 736',
    receivers: [
      { firstName: 'Huda', lastName: 'Saleh', skywardsNumber: '318 842 905' },
      { firstName: 'Yousef', lastName: 'Nasser', skywardsNumber: '672210458' },
    ],
  }),
)

// A card payment

answers.on('POST', Endpoints.REWARD_POST_ORVANA_CASH_REDEEM_ENDPOINT, [], (request): Redemption => {
  const { bank, customer, body } = request
  body.only('pointsToRedeem', 'cardNumber', 'conversionType')
  const card = customer.card(body.text('cardNumber'))
  if (card.kind !== 'CREDIT' || card.primary || !['ACTIVE', 'DIGITAL'].includes(card.status))
    refuse('CL-1002', 'Points cannot be paid to this card.')
  const { transactionComplete, referenceNo } = redeem(request, CASH)
  const amount = cents(body.number('pointsToRedeem') / termsOf(bank, CASH).exchangeRate)
  const pay = () => card.post({ description: 'Payment with Orvana points', amount })
  if (transactionComplete) pay()
  else bank.at(dayjs(bank.clock()).add(1, 'day').valueOf(), pay)
  return { transactionComplete, ...assumed({ referenceNo }) }
})

// Vouchers

const STOCK: Record<number, number> = { 50: 20, 100: 20, 250: 1, 500: 0, 1000: 5 }
const sold = remember((_bank: Bank) => new Map<string, number>())

function offerOf(bank: Bank, type: string) {
  const { name, rate } =
    vouchers.find(({ code }) => code === type) ?? refuse('SYSTEM_ERROR', 'There is no such voucher.')
  const rates = Object.entries(STOCK).map(([amount, stock]): VoucherRate => {
    const voucherId = `${type}-${amount}`
    return {
      voucherId,
      amount: Number(amount),
      currency: 'AED',
      points: Number(amount) * rate,
      inStock: (sold(bank).get(voucherId) ?? 0) < stock,
    }
  })
  return { name: name.en, rates }
}

answers.on('POST', Endpoints.REWARD_POST_FETCH_VOUCHER_RATES_ENDPOINT, [], ({ bank, body }): Partial<VoucherRate>[] =>
  offerOf(bank, body.text('conversionType')).rates.map(assumed),
)

answers.on('POST', Endpoints.REWARD_VOUCHER_OWN_REDEEM_ENDPOINT, [], ({ bank, customer, body, confirm }): Voucher => {
  body.assumed('conversionType', 'voucherId', 'pointsToRedeem', ...CODE)
  confirm()
  const { name, rates } = offerOf(bank, body.text('conversionType'))
  const { voucherId, points, inStock } =
    rates.find((one) => one.voucherId === body.text('voucherId') && one.points === body.number('pointsToRedeem')) ??
    refuse('SYSTEM_ERROR', 'No voucher has this price.')
  const voucherResult = voucherOutcome(bank)
  if (voucherResult !== 'Completes' && voucherResult !== 'SYSTEM_ERROR_DEBITED') refuse(voucherResult)
  if (!inStock) refuse('VOUCHER_FINISHED')
  if (points > customer.points) refuse('NOT_ENOUGH_POINTS')

  const referenceNo = takePoints(bank, customer, points, `${name} voucher`)
  if (voucherResult === 'SYSTEM_ERROR_DEBITED') refuse(voucherResult, referenceNo)
  sold(bank).set(voucherId, (sold(bank).get(voucherId) ?? 0) + 1)
  return assumed({
    referenceNo,
    voucherCode: `GC${randomFrom(referenceNo).digits(10)}`,
    expiryDate: dayjs(bank.clock()).add(1, 'year').format('YYYY-MM-DD'),
  })
})
