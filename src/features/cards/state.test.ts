import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { sendRequest, type Read } from '@/core/state/defineRequest'
import { BeneficiaryStatus } from '@/features/beneficiaries/shared/vocabulary'
import { beneficiaryActivation } from '@/features/beneficiaries/state'
import { startStore } from '../../../scripts/jest/startStore'
import { registerAutopay } from './autopay/state'
import { enquiryCashback } from './cashback/state'
import { fetchCountryControl, fetchMCC, saveMCC, temporaryLockInit } from './control/state'
import { decreaseCardLimitChange, decreaseCardLimitEnquiry } from './limitDecrease/state'
import { creditCardsReducer } from './state'
import { getEligibleSuppCards, postSubmitSuppDetails } from './supplementary/state'

jest.mock('@/core/network/makeNetworkCall')

const known = { cardNumber: 'one', totalCreditLimit: '9000' }
const primary = { encryptedCardNumber: 'one' }

// A missing value means "unknown", never zero or "no".
test.each([
  ['cashback without its amount', enquiryCashback, {}, undefined],
  ['no cashback yet', enquiryCashback, { redeemableAmount: 0 }, { redeemableAmount: 0 }],
  ['a limit that only the card has', decreaseCardLimitEnquiry, { minimumLimit: 500 }, { currentLimit: 9000 }],
  ['merchants without codes', fetchMCC, [{ blocked: true }], undefined],
  ['no merchants', fetchMCC, [], []],
  ['a continent without a code', fetchCountryControl, [{ name: 'Asia' }], [{ name: 'Asia', code: 'Asia' }]],
  ['cards as a plain list', getEligibleSuppCards, [primary], { cards: [primary] }],
  ['cards in a record', getEligibleSuppCards, { cards: [] }, { cards: [] }],
  ['neither', getEligibleSuppCards, {}, undefined],
  ['an applicant’s details, without data', postSubmitSuppDetails, undefined, {}],
  ['a change after which nothing is blocked', saveMCC, [], []],
  ['a lower limit, confirmed by an empty record', decreaseCardLimitChange, {}, {}],
])('%s', async (_, read, data, expected) => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data: { status: 'success', data } } as never)
  const { store } = startStore(creditCardsReducer)
  const outcome = await sendRequest(store.dispatch, read as Read<unknown, unknown>, known)
  expect(outcome).toMatchObject(expected ? { ok: true, response: expected } : { ok: false })
})

test('a card is locked even if the response has no body', async () => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data: '' } as never)
  const { store } = startStore(creditCardsReducer)
  const order = { cardNumber: 'one', cardName: '', creditCard: true, isChildCard: false, temporaryLock: true }
  expect(await sendRequest(store.dispatch, temporaryLockInit, order)).toMatchObject({ ok: true })
})

test.each([
  ['', { ok: true }],
  [{ data: { errorCode: 'MW_TIMEOUT' } }, { ok: false, error: { isLost: true } }],
])('autopay with the response %j', async (data, outcome) => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data } as never)
  const { store } = startStore(creditCardsReducer)
  const choice = { cardNumber: 'one', autoRecoveryOption: 'P', recoveryAccount: '1' }
  expect(await sendRequest(store.dispatch, registerAutopay, choice)).toMatchObject(outcome)
})

test.each([
  [{}, 'ACTIVE'],
  [{ activeAfterDuration: 24 }, 'IN_COOLING_PERIOD'],
  [{ status: 'INACTIVE' }, 'INACTIVE'],
])('a draft card whose activation returns %j is %s', async (data, status) => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data: { data } } as never)
  const { store } = startStore(creditCardsReducer)
  const draft = { id: '1', nickname: 'Ali', status: BeneficiaryStatus.DRAFT }
  const outcome = await sendRequest(store.dispatch, beneficiaryActivation, { beneficiaryId: '1', draft })
  expect(outcome).toMatchObject({ response: { nickname: 'Ali', status } })
})
