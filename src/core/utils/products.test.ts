import { addTexts, translate as t } from '@/core/i18n/texts'
import { getBeneficiaryUserTypeFromQr } from './payeeQr'
import { getCardAsAccount, getCreditCardProductName, getMappedProduct } from './products'
import { getSectionData } from './sections'
import { getUserSegmentTextIDs } from './segments'
import { formatEidNo, getInitials, maskUsername, titleCasedString } from './texts'

beforeAll(() => addTexts({ en: { productNames: { accounts: { CUR: 'Current account' } } }, ar: {} }))

test('a card needs its encrypted number to count as one', () => {
  const card = { cardNo: '1234', plasticTypeDescription: 'GOLD CARD', availableCreditLimit: 5, currency: 'AED' }
  expect(getMappedProduct(t, { ...card, encryptedCardNumber: 'x' })).toEqual({
    name: 'GOLD CARD',
    identifier: '**** 1234',
    amount: 5,
    currency: 'AED',
  })
  expect(getMappedProduct(t, card)).toEqual({ name: '', identifier: '', amount: '', currency: 'AED' })
  expect(getCardAsAccount({ ...card, encryptedCardNumber: 'x' })).toMatchObject({ isCard: true, cardHolderName: '' })
  expect(getCardAsAccount(card)).toBe(card)
  expect(getCreditCardProductName(t, 'GOLD CARD')).toBe('Gold Card')
})

test('an account shows its nickname, else its product, else its description', () => {
  const account = { accountNickName: 'Home', accountType: 'CUR', accountDescription: 'CA 1' }
  const names = [account, { ...account, accountNickName: '' }, { accountType: 'OLD', accountDescription: 'CA 1' }]
  expect(names.map((one) => getMappedProduct(t, one).name)).toEqual(['Home', 'Current account', 'CA 1'])
})

test('sections start with whole numbers, keep the order of the others, and are sorted on request', () => {
  const list = ['5', 'b', '2', 'b'].map((group, at) => ({ group, at }))
  expect(getSectionData(list).map(({ sectionLabel }) => sectionLabel)).toEqual(['2', '5', 'b'])
  const groupListParams = { iteratees: ['at' as const], orders: ['desc' as const] }
  expect(
    getSectionData(list, 'group', { groupListParams })
      .at(-1)
      ?.data.map(({ at }) => at),
  ).toEqual([3, 1])
  expect(getSectionData(list)[0]?.data[0]).not.toBe(list[2])
  expect([getSectionData([]), getSectionData(null)]).toEqual([[], []])
})

test('short forms of names and numbers', () => {
  expect(['Sara Ali Hassan', 'sara', '', 'سارة علي'].map(getInitials)).toEqual(['SH', 'S', '', 'س\u200cع'])
  expect(['sara.ali', 'abc', 'a'].map(maskUsername)).toEqual(['sa*****i', 'a**', 'a'])
  expect(['784199012345671', '784-1990-1234567-1', '7841 990x', '78419901234567199'].map(formatEidNo)).toEqual([
    '784-1990-1234567-1',
    '784-1990-1234567-1',
    '784-1990',
    '784-1990-1234567-1',
  ])
  expect(titleCasedString('UNITED ARAB emirates')).toBe('United Arab Emirates')
  expect(getUserSegmentTextIDs('ISLAMIC_GOLD')).toEqual(['islamic', 'gold'])
})

test('a payment code distinguishes a person from a shop', () => {
  expect(['00020101021', '00020102021', '00020101', ''].map(getBeneficiaryUserTypeFromQr)).toEqual([
    'CONSUMER',
    'MERCHANT',
    'MERCHANT',
    'MERCHANT',
  ])
})
