import { ProductStatus, ProductType } from '@/core/components/products/productTypes'
import { translate } from '@/core/i18n/texts'
import {
  getCardCount,
  getCustomerName,
  getDisplayProducts,
  getListedCards,
  getSummary,
  isAEDActiveAccountPresent,
  isAllowedToFetchVTC,
  shouldRenderEmpty,
} from './shared/productUtilities'

// It imports icons.
jest.mock('./shared/productInfo', () => ({}))

const t = (key: string) => key

test.each([
  ['en', 1, '1 loan'],
  ['en', '2', '2 loans'],
  ['ar', 1, 'قرض واحد'],
  ['ar', 2, 'قرضان'],
  ['ar', 3, '3 قروض'],
  ['ar', 11, '11 قرضاً'],
  ['en', undefined, 'Loans'],
  ['ar', undefined, 'القروض'],
])('in %s a count of %j is worded "%s"', (lng, count, subHeading) => {
  const inLanguage = (key: string, values?: object) => translate(key, { ...values, lng, defaultValue: key })
  expect(getSummary({ count }, ProductType.Loan, inLanguage)).toMatchObject({ subHeading })
})

test('a customer without an investment of a kind gets an offer, except for silver', () => {
  expect(getDisplayProducts([], ProductType.Investment, ProductStatus.GOLD, t)).toEqual([
    expect.objectContaining({ status: 'NOT_FOUND', productName: 'XAU' }),
  ])
  expect(getDisplayProducts([], ProductType.Investment, ProductStatus.SILVER, t)).toEqual([])
})

test('an investment with a value of 0 is left out; one with an unknown value is shown', () => {
  const bonds = [{ totalAmout: '0.00' }, { totalAmout: '5.00' }, {}].map((one) => ({ ...one, currency: 'BONDS' }))
  expect(getDisplayProducts(bonds, ProductType.Investment, ProductStatus.BONDS, t)).toEqual(bonds.slice(1))
})

test('supplementary cards are counted for the card that they belong to', () => {
  const cards = [
    { cardType: 'P', encryptedCardNumber: 'a' },
    { cardType: 'S', encryptedCardNumber: 'b', encryptedPrimaryCard: 'a' },
    { cardType: 'S', encryptedCardNumber: 'c', encryptedPrimaryCard: 'a' },
    { cardType: 'P', encryptedCardNumber: 'd' },
    { cardType: 'S', encryptedCardNumber: 'e', encryptedPrimaryCard: 'of another customer' },
  ]
  expect(getCardCount(cards, cards[0]!, ProductType.CreditCard)).toBe(2)
  expect(getCardCount(cards, cards[3]!, ProductType.CreditCard)).toBe(0)
  expect(getCardCount(cards, cards[4]!, ProductType.CreditCard)).toBe(0)
  expect(getCardCount(cards, cards[0]!, ProductType.Loan)).toBe(0)
  expect(getListedCards(cards).map(({ encryptedCardNumber }) => encryptedCardNumber)).toEqual(['a', 'd', 'e'])
})

test.each([
  [undefined, false],
  [
    [
      { currency: 'USD', status: 'ACTIVE' },
      { currency: 'AED', status: 'DORMANT' },
    ],
    false,
  ],
  [[{ currency: 'AED', status: 'ACTIVE' }], true],
  // The bank may leave out the status.
  [[{ currency: 'AED' }], true],
])('an active account in dirhams among %j: %s', (accounts, isPresent) =>
  expect(isAEDActiveAccountPresent(accounts)).toBe(isPresent),
)

test('certificates are not fetched before the restrictions are known', () => {
  expect(isAllowedToFetchVTC(undefined)).toBe(false)
  expect(isAllowedToFetchVTC([])).toBe(true)
})

test('offers are hidden only if the investment service has failed', () => {
  expect(
    [[], [null], [{ errorCode: 'OTHER' }], [null, { errorCode: 'SAXO_ERROR' }]].map((errors) =>
      shouldRenderEmpty(errors),
    ),
  ).toEqual([true, true, true, false])
})

test('a long first name is cut, and a missing one is empty', () => {
  expect(getCustomerName('Abcdefghijklmnopqrstuvwxy Z')).toBe('Abcdefghijklmnopqr')
  expect(getCustomerName()).toBe('')
})
