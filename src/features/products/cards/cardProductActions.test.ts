import { ACTION_OPTIONS, ColorInfo, PRODUCT_INFO_OPTIONS } from '../shared/productActions'
import { creditCardGenericData, getCardsActionItems, getCardsActions, getCardsNavigationTo } from './cardProductActions'
import { getLabels } from './cardTexts'

const t = (key: string) => key.split('.').at(-1) ?? ''
const { CARD_DETAILS, REWARDS, CREDIT_CARD_LIMIT, CARD_SUPPLEMENTARY_APPLY, MORE_OPTIONS } = ACTION_OPTIONS

test('a supplementary card leaves out what belongs to its primary one', () => {
  const all = getCardsActions({ cardType: 'P' })
  const left = getCardsActions({ cardType: 'S' })
  expect(all).toHaveLength(12)
  expect(all.filter((key) => !left.includes(key))).toEqual([
    CARD_DETAILS,
    REWARDS,
    CREDIT_CARD_LIMIT,
    CARD_SUPPLEMENTARY_APPLY,
  ])
})

test('every action of a card needs the bank’s permission, except for “more”', () =>
  expect(
    getCardsActionItems(t)
      .filter(({ isAllowedKey }) => !isAllowedKey)
      .map(({ key }) => key),
  ).toEqual([MORE_OPTIONS]))

test.each([
  ['BLOCKED', 0, false],
  ['BLOCKED', 120, true],
  ['BLOCKED', undefined, true],
  ['BLOCKED', null, true],
  ['LOCKED', 0, true],
])('a card that is %s and owes %s can be paid: %s', (cardStatus, outstandingBalance, isPaid) =>
  expect(getCardsActions({ cardStatus, outstandingBalance }).includes(ACTION_OPTIONS.PAY_CARD)).toBe(isPaid),
)

test('the journey to lower a limit gets the selected card', () =>
  expect(getCardsNavigationTo(CREDIT_CARD_LIMIT, {}, t)?.params).toEqual({ hideCardSelection: true }))

test.each([
  ['P', 'minimumDueLabel'],
  ['F', 'totalOutstandingLabel'],
  [undefined, ''],
])('automatic payment "%s" reads "%s"', (autoRecoveryOption, detail) => {
  const rows = creditCardGenericData(t, { autoRecoveryOption }, t)
  expect(rows.find(({ key }) => key === PRODUCT_INFO_OPTIONS.AUTO_PAYMENT)?.detail).toBe(detail)
})

test.each([
  ['ACTIVE', ColorInfo.ACTIVE_COLOR],
  ['BLOCKED', ColorInfo.BLOCKED_COLOR],
  ['LOCKED', ColorInfo.LOCKED_COLOR],
])('the status %s has its colour', (cardStatus, color) =>
  expect(creditCardGenericData(t, { cardStatus }, t)[0]?.color).toBe(color),
)

test('a supplementary card shows the limit that it has used, a primary one the amount owed', () => {
  const card = { cardNo: '0023', currency: 'AED', outstandingBalance: 900, utilisedLimit: 50 }
  expect(getLabels(t, { ...card, cardType: 'P' }).utilisedLimitValue).toBe('AED\u00a0900.00')
  expect(getLabels(t, { ...card, cardType: 'S' })).toMatchObject({
    cardNo: '**** 0023',
    cardTypeValue: 'supplementary',
    utilisedLimitValue: 'AED\u00a050.00',
  })
})
