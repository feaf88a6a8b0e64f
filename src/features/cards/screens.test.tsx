import { act, fireEvent, screen } from '@testing-library/react-native'
import { ProductType } from '@/core/components'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_CARD_YOUR_DEALS } from '@/core/navigation/routeNames'
import type { Screen } from '@/core/navigation/screens'
import { refetchers } from '@/core/state/defineRequest'
import { paymentSource } from '@/core/state/paymentSource'
import { limitForBP } from '@/features/bills/state'
import { cards } from '@/features/products/holdings/state'
import type { CardProduct } from '@/features/products/holdings/types'
import { cardDetails, SetSelectedProductDetails } from '@/features/products/state'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import BEPPReview from './bepp/screens/BEPPReview'
import { beppBooking, beppEnquiry } from './bepp/state'
import { savedLimits } from './control/rules'
import CardControlLanding from './control/screens/CardControlLanding'
import LimitControl from './control/screens/LimitControl'
import { fetchMCC, saveLimitControl, temporaryLockInit } from './control/state'
import CCDealTransactionDetails from './deals/screens/CCDealTransactionDetails'
import YourCardDeals from './deals/screens/YourCardDeals'
import { dealAmount } from './deals/state'
import CardLimitManagement from './limitDecrease/screens/CardLimitManagement'
import { decreaseCardLimitEnquiry } from './limitDecrease/state'
import NewSalaryDetails from './onboarding/screens/NewSalaryDetails'
import { PaymentForm } from './payments/components/PaymentForm'
import OtherCardPaymentDetails from './payments/screens/OtherCardPaymentDetails'

test('a supplementary card’s limit is not validated against a primary card that failed to load', async () => {
  const params = { type: 'CARD_LIMIT', limits: { totalCreditLimit: 2000 }, encryptedCardNumber: 'S1' }
  const { happens } = renderScreen(LimitControl, { params })
  await happens(cards.failure({ errorCode: 'DOWN' }))
  expect(screen.getByText('Try again')).toBeTruthy()
  expect(screen.queryByText(/can’t be above/)).toBeNull()
})

test.each([
  ['', undefined],
  ['150000', { dailyTranAmount: 1500 }],
])('a daily limit typed as "%s" saves %j', (typed, saved) => {
  const limits = { dailyTranAmount: 5000, tranAmount: 2000 }
  const params = { type: 'DAILY_LIMIT', limits, encryptedCardNumber: 'P1', cardName: 'Pearl', isCredit: true }
  const { sent } = renderScreen(LimitControl, { params })
  fireEvent.changeText(screen.getByLabelText('Daily limit'), typed)
  fireEvent.press(screen.getByText('Save'))
  const card = { cardNumber: 'P1', cardName: 'Pearl', creditCard: true }
  expect(sent.find(saveLimitControl.request.match)?.payload).toEqual(saved && { ...card, ...saved })
})

test('after a change, the blocked merchant types can’t be opened until they have reloaded', async () => {
  const params = { cardDetails: { encryptedCardNumber: 'P1', cardStatus: 'ACTIVE' } }
  const { happens } = renderScreen(CardControlLanding, { params })
  await happens(fetchMCC.success([{ code: 'ONLINE', name: 'Online shops' }]))
  expect(screen.getByText('Block merchant types')).toBeTruthy()
  act(() => refetchers.get(fetchMCC.request.type)?.forEach((refetch) => refetch()))
  expect(screen.queryByText('Block merchant types')).toBeNull()
  await happens(fetchMCC.success([{ code: 'ONLINE', name: 'Online shops', blocked: true }]))
  expect(screen.getByText('1 blocked')).toBeTruthy()
})

test('while a card reloads, it can be locked unless its status was changed before', async () => {
  const params = { cardDetails: { encryptedCardNumber: 'P1', cardStatus: 'ACTIVE' } }
  const { happens } = renderScreen(CardControlLanding, { params })
  const canLock = () => Boolean(screen.queryByRole('button', { name: 'Lock card', disabled: false }))
  await happens(cardDetails.request('P1'))
  expect(canLock()).toBe(true)
  await happens(temporaryLockInit.success({}))
  expect(canLock()).toBe(false)
  await happens(cardDetails.success({}))
  expect(canLock()).toBe(true)
})

test('a card that the bank has blocked can’t be locked, although the page below shows it as active', async () => {
  const params = { cardDetails: { encryptedCardNumber: 'P1', cardStatus: 'ACTIVE' } }
  const { happens } = renderScreen(CardControlLanding, { params })
  const answer = (cardStatus: string) =>
    happens(cards.success({ products: { crd: [{ encryptedCardNumber: 'P1', cardStatus } as CardProduct] } }))
  await answer('ACTIVE')
  fireEvent.press(screen.getByRole('button', { name: 'Lock card' }))
  await happens(temporaryLockInit.success({}))
  expect(screen.getByText('Unlock card')).toBeTruthy()
  await answer('BLOCKED')
  expect(screen.getByRole('button', { name: 'Lock card', disabled: true })).toBeTruthy()
})

test('the message contains the new limit and the others that the bank has lowered', () => {
  const before = { dailyTranAmount: 5000, tranAmount: 2000, dailyTranCount: 20 }
  const after = { dailyTranAmount: 1500, tranAmount: 1500, dailyTranCount: 20 }
  const named = (answer?: object) => savedLimits('DAILY_LIMIT', 1500, before, answer).map(({ field }) => field)
  expect(named(after)).toEqual(['dailyTranAmount', 'tranAmount'])
  expect(named()).toEqual(['dailyTranAmount'])
})

test('a limit can’t be chosen when there is no step between the lowest and the current one', async () => {
  const { happens } = renderScreen(CardLimitManagement, { params: { card: { encryptedCardNumber: 'P1' } } })
  await happens(decreaseCardLimitEnquiry.success({ currentLimit: 10_000, minimumLimit: 9950 }))
  expect(screen.getByText('This limit can’t go lower')).toBeTruthy()
})

test('one press marks all missing fields of the salary and of its account', () => {
  renderScreen(NewSalaryDetails, {
    params: { cardData: {}, numberOfSteps: 3, selectedCompany: { employerName: 'Acme' } },
  })
  fireEvent.press(screen.getByText('Continue'))
  expect(screen.getByText('Please enter an amount above zero')).toBeTruthy()
  expect(screen.getByText('Please check the account number.')).toBeTruthy()
})

test('an account’s whole balance shows an error if it is above the customer’s limits', async () => {
  const payee = { type: 'WITHIN_OWN_CARDS', cardForPayment: {} } as const
  const { happens } = renderScreen(() => <PaymentForm payee={payee} fromAccount="1" max={500} />)
  const account = { accountNumber: '1', availableBalance: 900, currency: 'AED', status: 'ACTIVE' }
  await happens(paymentSource.success({ source: { accounts: [account] } }))
  expect(screen.getByText(/Your limits allow up to AED\s500/)).toBeTruthy()
})

test.each([{ currentAvailableCount: 0, currentAvailableAmount: 900 }, { currentAvailableAmount: 0 }])(
  'with the limits %j, the page says before an amount is entered that the card can’t be paid today',
  async (limits) => {
    const { happens } = renderScreen(OtherCardPaymentDetails, { params: { beneficiary: { id: '1' } } })
    await happens(limitForBP.success(limits))
    expect(screen.getByText('You can’t make more payments to this card today.')).toBeTruthy()
  },
)

test('the chosen amount stays selected when the account’s balance is added to the suggestions', async () => {
  const payee = { type: 'WITHIN_OWN_CARDS', cardForPayment: {} } as const
  const offered = [
    { label: 'owed', amount: 800 },
    { label: 'least', amount: 100 },
  ]
  const { happens } = renderScreen(() => <PaymentForm payee={payee} fromAccount="1" offered={offered} />)
  fireEvent.press(screen.getByText('least'))
  const account = { accountNumber: '1', availableBalance: 900, currency: 'AED', status: 'ACTIVE' }
  await happens(paymentSource.success({ source: { accounts: [account] } }))
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/least/)
})

test.each([
  [undefined, 1],
  [0, 0],
])('with a combined limit of %s, an offer is shown %d times', async (combinedAvailableLimit, times) => {
  const card = { encryptedCardNumber: 'P1', cardType: 'P', cardStatus: 'ACTIVE' }
  const { happens } = renderScreen(YourCardDeals)
  await happens(cards.success({ snapshot: { crd: { combinedAvailableLimit } }, products: { crd: [card] } } as never))
  await happens(dealAmount.success({ ecOfferText: 'Up to AED 9,000' }))
  expect(screen.queryAllByText('Up to AED 9,000')).toHaveLength(times)
})

test.each([
  ['P2', 0],
  ['S1', 1],
])('from the page of card %s the card of a deal can be changed %d times', async (encryptedCardNumber, times) => {
  const viewed = { productType: ProductType.CreditCard, productDetails: { encryptedCardNumber } }
  const given = [SetSelectedProductDetails(viewed as never)]
  const { happens } = renderScreen(YourCardDeals, { params: { hideCardSelection: true }, given })
  const crd = ['P1', 'P2', 'S1'].map((number) => ({
    encryptedCardNumber: number,
    plasticTypeDescription: 'Pearl',
    cardType: number.slice(0, 1),
    cardStatus: 'ACTIVE',
  }))
  await happens(cards.success({ products: { crd } } as never))
  expect(screen.queryAllByText('Credit card')).toHaveLength(times)
})

test('deals opened for a card show this card, even if another one was chosen before', async () => {
  const screens = { [ROUTE_CARD_YOUR_DEALS]: YourCardDeals as Screen }
  const { happens } = renderScreen(() => null, { screens })
  const open = () => act(async () => navigate(ROUTE_CARD_YOUR_DEALS, { cardNumber: 'P2' }))
  await open()
  const crd = ['1111', '2222'].map((cardNo, at) => ({
    encryptedCardNumber: `P${at + 1}`,
    cardNo,
    cardType: 'P',
    cardStatus: 'ACTIVE',
  }))
  await happens(cards.success({ products: { crd } } as never))
  fireEvent.press(screen.getByText(/2222/))
  fireEvent.press(screen.getByText(/1111/))
  expect(screen.queryByText(/2222/)).toBeNull()
  await open()
  expect(screen.getByText(/2222/)).toBeTruthy()
  expect(screen.queryByText(/1111/)).toBeNull()
})

test('when the chosen card of a deal is locked, no other card is selected silently', async () => {
  const { happens } = renderScreen(YourCardDeals)
  const own = (cardStatus: string) =>
    cards.success({
      products: {
        crd: [
          { encryptedCardNumber: 'P1', cardNo: '1111', cardType: 'P', cardStatus },
          { encryptedCardNumber: 'P2', cardNo: '2222', cardType: 'P', cardStatus: 'ACTIVE' },
        ],
      },
    } as never)
  await happens(own('ACTIVE'))
  expect(screen.getByText(/1111/)).toBeTruthy()
  act(() => refetchers.get(cards.request.type)?.forEach((refetch) => refetch()))
  await happens(own('LOCKED'))
  expect(screen.queryByText(/1111|2222/)).toBeNull()
  fireEvent.press(screen.getByText(/Choose/))
  fireEvent.press(screen.getByText(/2222/))
  expect(screen.getByText('Offers for you')).toBeTruthy()
})

test('a destination without a plan on another card has to be chosen again', async () => {
  const card = { cardType: 'P', cardStatus: 'ACTIVE' }
  const crd = ['1111', '2222'].map((cardNo) => ({ ...card, cardNo, encryptedCardNumber: cardNo }))
  const { happens } = renderScreen(CCDealTransactionDetails, { params: {} })
  await happens(cards.success({ products: { crd } } as never))
  await happens(dealAmount.success({ deals: [{ dealType: 'IEC', tenure: 12, interestRate: 1 }] }))
  fireEvent.press(screen.getByLabelText('Send to'))
  fireEvent.press(screen.getByText('Cash withdrawal'))
  fireEvent.press(screen.getByText(/1111/))
  fireEvent.press(screen.getByText(/2222/))
  await happens(dealAmount.success({ deals: [{ dealType: 'IBT', tenure: 24, interestRate: 1 }] }))
  expect(screen.queryByText('Cash withdrawal')).toBeNull()
  fireEvent.press(screen.getByText('Continue'))
  expect(screen.getByText('Choose where the money should go.')).toBeTruthy()
  expect(screen.getByText('24 months')).toBeTruthy()
})

test('if less of the balance can be converted now, the review shows how much and sends nothing', async () => {
  const plan = { dealType: 'BEPP', tenure: 12, interestRate: 0.89 }
  const beppParams = { beppAmount: '3000', repaymentItem: plan, creditCard: { encryptedCardNumber: 'P1' } }
  const { happens, sent } = renderScreen(BEPPReview, { params: { beppParams } })
  await happens(beppEnquiry.success({ deals: [plan], maximumEligibleAmount: 5000 }))
  fireEvent.press(screen.getByRole('checkbox'))
  fireEvent.press(screen.getByText('Confirm'))
  await happens(beppEnquiry.success({ deals: [plan], maximumEligibleAmount: 2000 }))
  expect(screen.getByText(/The maximum is AED\s2,000/)).toBeTruthy()
  expect(sent.some(beppBooking.request.match)).toBe(false)
})
