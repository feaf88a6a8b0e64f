import { act, fireEvent, screen } from '@testing-library/react-native'
import { ProductType } from '@/core/components/products/productTypes'
import { isPageFree } from '@/core/navigation/navigationService'
import { ROUTE_CARD_ACTIVATION, ROUTE_CARD_INFO_VIEW, ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { selectSession } from '@/core/session/sessionActions'
import { BalanceEppEntryTile } from '@/features/cards/bepp/components/BalanceEppEntryTile'
import { BEPPActions } from '@/features/cards/bepp/state'
import { inDays } from '@/core/utils/dates'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { ProductActionRow } from '../page/components/ProductActionRow'
import { usableFirst } from '../holdings/cardStates'
import { cards as cardSummary } from '../holdings/state'
import type { CardsAnswer } from '../holdings/types'
import { EppConversionSheet } from '../instalments/components/EppConversionSheet'
import { eppBooking, eppEnquiry } from '../instalments/state'
import ProductTypeList from '../list/screens/ProductTypeList'
import { getProductInfo } from '../shared/productInfo'
import { cardDetails } from '../state'
import { getLabels } from './cardTexts'
import { CardDisplay } from './components/CardDisplay'
import { CardSummary } from './components/CardSummary'
import CardInfoView from './screens/CardInfoView'

const card = { encryptedCardNumber: 'one', cardStatus: 'ACTIVE', cardType: 'P' }
const deals = [{ tenure: 12, interestRate: 1 }]

test.each([
  ['from 1,000 on', card, { maximumEligibleAmount: 1000, deals }, true],
  ['not below', card, { maximumEligibleAmount: 999, deals }, false],
  ['not without a plan', card, { maximumEligibleAmount: 5000, deals: [] }, false],
  ['not on a locked card', { ...card, cardStatus: 'LOCKED' }, { maximumEligibleAmount: 5000, deals }, false],
  ['not on a supplementary card', { ...card, cardType: 'S' }, { maximumEligibleAmount: 5000, deals }, false],
])('a balance can be repaid in instalments %s', async (_, cardProductDetails, offer, isShown) => {
  const { store } = renderScreen(() => (
    <BalanceEppEntryTile encryptedCardNumber="one" cardProductDetails={cardProductDetails} />
  ))
  await act(async () => void store.dispatch(BEPPActions.beppEnquirySuccess(offer)))
  expect(Boolean(screen.queryByText(/of your balance in instalments/))).toBe(isShown)
})

test.each([
  ['', 3, /^Pay at least AED 250.00/],
  ['P', 3, /^Autopay pays the minimum/],
  ['F', 3, /autopay pays your outstanding balance$/],
  ['F', -1, /was due on/],
])('with autopay "%s" a card that is due in %i days says %s', (autoRecoveryOption, days, words) => {
  const due = { minimumPaymentDue: 250, currency: 'AED', paymentDueDate: inDays(days), autoRecoveryOption }
  renderScreen(() => <CardSummary product={{ ...card, ...due }} />)
  expect(screen.getByText(words)).toBeTruthy()
})

test.each([
  [{ totalPaymentDue: 1500, paymentDueDate: inDays(3) }, /AED 1,500.00 of your statement is left to pay by/],
  [{ totalPaymentDue: 1500, paymentDueDate: inDays(-1) }, /AED 1,500.00 of your statement is left to pay\.$/],
  [
    { totalPaymentDue: 1500, paymentDueDate: inDays(3), autoRecoveryOption: 'F' },
    /autopay pays your outstanding balance$/,
  ],
  [{ totalPaymentDue: 0, paymentDueDate: inDays(3) }, 'Nothing to pay right now'],
  [{}, 'No minimum to pay right now'],
])('once the minimum is paid a card with %j says %s', (due, words) => {
  renderScreen(() => <CardSummary product={{ ...card, currency: 'AED', minimumPaymentDue: 0, ...due }} />)
  expect(screen.getByText(words)).toBeTruthy()
})

test('a card without a picture is drawn by the app, and a blocked one shows its status', () => {
  renderScreen(() => <CardDisplay front shortCode="none" cardStatus="BLOCKED" cardNo="**** 0023" />)
  fireEvent(screen.getByTestId('cardImage'), 'error')
  expect(screen.getByTestId('cardImageNotAvailable')).toBeTruthy()
  expect(screen.getByText('Blocked')).toBeTruthy()
  expect(screen.getByText('**** 0023')).toBeTruthy()
})

const plan = { interestRate: 1, feeFlatAmount: '0', feeRate: '2' }
const plans = [
  { ...plan, maxInstallmentsNumber: 6 },
  { ...plan, maxInstallmentsNumber: 12 },
]

const offered = (installmentPlans: object[]) =>
  eppEnquiry.success({ status: 'success', data: { installmentPlans } } as never)

async function openPlans(onConverted: () => void, installmentPlans = plans) {
  const transaction = { transactionId: 'T1', description: 'Souk Lane', amount: 1000 }
  const Purchases = () => (
    <EppConversionSheet card={card} onConverted={onConverted}>
      {(offer) => offer(transaction)}
    </EppConversionSheet>
  )
  const shown = renderScreen(Purchases, { routes: [ROUTE_DASHBOARD] })
  fireEvent.press(screen.getByText('Repay this in instalments'))
  await shown.happens(offered(installmentPlans))
  return shown
}

test('a purchase becomes a plan: the longest is proposed, the chosen one is booked, and the list is refetched', async () => {
  const onConverted = jest.fn()
  const { sent, happens } = await openPlans(onConverted)
  expect(screen.getByText('93.33')).toBeTruthy()
  // The purchase with its interest, the fee and its tax, and their sum.
  for (const amount of ['1,120.00', '22.40', '1.12', '1,143.52']) expect(screen.getByText(`AED ${amount}`)).toBeTruthy()

  const slider = screen.getByRole('adjustable')
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } })
  expect(screen.getByText('176.67')).toBeTruthy()
  fireEvent.press(screen.getByText('Continue with this plan'))
  fireEvent.press(screen.getByText('Confirm'))
  await happens(offered(plans))
  const purchase = { cardNumber: 'one', transactionId: 'T1', amount: 1000 }
  expect(sent.find(({ type }) => type === 'EPP_BOOKING_REQUEST')?.payload).toEqual({
    ...purchase,
    installments: 6,
    interestRate: 1,
  })
  // Ignored while the order is pending, because the sheet shows its outcome.
  fireEvent.press(screen.getByTestId('dismissSlideUpModal', { includeHiddenElements: true }))

  await happens(eppBooking.failure({ errorCode: '' }))
  expect(screen.getByRole('alert')).toBeTruthy()
  // The order was refused because the interest rate has changed.
  const dearer = plans.map((one) => ({ ...one, interestRate: 2 }))
  await happens(offered(dearer))
  expect(screen.getByText(/The figures have changed/)).toBeTruthy()
  expect(screen.getByText('186.67')).toBeTruthy()
  // Nobody can read them at once, so an earlier press would be ignored.
  const later = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 800)
  fireEvent.press(screen.getByText('Confirm'))
  later.mockRestore()
  await happens(offered(dearer))
  expect(sent.findLast(({ type }) => type === 'EPP_BOOKING_REQUEST')?.payload).toMatchObject({ interestRate: 2 })
  await happens(eppBooking.success({}))
  // A tapped message or a forced update waits until the customer has read the outcome.
  expect(isPageFree()).toBe(false)
  fireEvent.press(screen.getByText('Done'))
  expect(isPageFree()).toBe(true)
  expect(onConverted).toHaveBeenCalledTimes(1)
})

test('a plan that is no longer offered is reported, and another is chosen before the review', async () => {
  const { happens, sent } = await openPlans(jest.fn())
  fireEvent.press(screen.getByText('Continue with this plan'))
  fireEvent.press(screen.getByText('Confirm'))
  await happens(offered([{ ...plan, maxInstallmentsNumber: 3 }, ...plans.slice(0, 1)]))
  expect(screen.getByRole('alert')).toHaveTextContent('This plan is no longer offered. Please choose another.')
  const slider = screen.getByRole('adjustable')
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } })
  expect(screen.queryByRole('alert')).toBeNull()
  expect(screen.getByText('Continue with this plan')).toBeTruthy()
  expect(sent.some(eppBooking.request.match)).toBe(false)
})

test('of two plans of the same length, the chosen one is booked', async () => {
  const both = [...plans, { ...plan, maxInstallmentsNumber: 12, interestRate: 0.5 }]
  const { happens, sent } = await openPlans(jest.fn(), both)
  fireEvent.press(screen.getByText('Continue with this plan'))
  fireEvent.press(screen.getByText('Confirm'))
  await happens(offered(both))
  expect(sent.find(eppBooking.request.match)?.payload).toMatchObject({ installments: 12, interestRate: 0.5 })
})

test('a lost booking can’t be confirmed again, and the list is refetched', async () => {
  const onConverted = jest.fn()
  const { happens } = await openPlans(onConverted)
  fireEvent.press(screen.getByText('Continue with this plan'))
  fireEvent.press(screen.getByText('Confirm'))
  await happens(offered(plans))
  await happens(eppBooking.failure({ errorCode: 'SYSTEM_ERROR', isLost: true }))
  expect(screen.getByText(/may have been set up/)).toBeTruthy()
  expect(screen.queryByText('Confirm')).toBeNull()
  fireEvent.press(screen.getByText('Done'))
  expect(onConverted).toHaveBeenCalledTimes(1)
})

test('a card’s frequent actions come first, and its activation gets the card as a parameter', () => {
  const { ACTIVATE_CARD, CARD_CONTROL, CARD_CANCELLATION, MANAGE_ESTATEMENT, INSTANT_CASH } = ActionKeys
  const actionList = [CARD_CANCELLATION, INSTANT_CASH, MANAGE_ESTATEMENT, CARD_CONTROL, ACTIVATE_CARD]
  const navigate = jest.fn()
  renderScreen(
    () => (
      <ProductActionRow
        productType={ProductType.CreditCard}
        productDetails={{ ...card, actionList }}
        navigation={{ navigate } as never}
      />
    ),
    { given: [selectSession({ restrictedActions: [] })] },
  )
  expect(screen.getAllByRole('button')).toHaveLength(4)
  expect(screen.queryByText('Cancel card')).toBeNull()
  fireEvent.press(screen.getByText('Activate card'))
  expect(navigate).toHaveBeenCalledWith(ROUTE_CARD_ACTIVATION, {
    cardDetails: expect.objectContaining({ encryptedCardNumber: 'one' }),
  })
})

test.each([
  ['ACTIVE', undefined],
  ['DIGITALLY_ACTIVE', undefined],
  ['LOCKED', 'LOCKED'],
  ['BLOCKED', 'BLOCKED'],
])('in lists a card that is %s is marked as "%s"', (cardStatus, mark) => {
  const { inActiveStatus, extraLabel } = getProductInfo(
    ProductType.CreditCard,
    { cardStatus },
    (key: string) => key.split('.').at(-1)!,
  )
  expect([inActiveStatus, extraLabel]).toEqual([Boolean(mark), mark])
})

test('usable cards come first, and otherwise the bank’s order is kept', () => {
  const crd = ['BLOCKED', 'ACTIVE', 'LOCKED', 'DIGITALLY_ACTIVE'].map((cardStatus) => ({ cardStatus }))
  const { products } = usableFirst({ products: { crd } } as CardsAnswer)
  expect(products?.crd?.map(({ cardStatus }) => cardStatus)).toEqual([
    'ACTIVE',
    'DIGITALLY_ACTIVE',
    'BLOCKED',
    'LOCKED',
  ])
})

test.each([
  [5, 'products.cards.outstandingBalance'],
  [-5, 'products.cards.inCredit'],
])('a card on which %d is owed has AED 5.00 under "%s"', (outstandingBalance, label) => {
  const { utilisedLimitLabel, utilisedLimitValue } = getLabels((key: string) => key, {
    ...card,
    outstandingBalance,
    currency: 'AED',
  })
  expect([utilisedLimitLabel, utilisedLimitValue]).toEqual([label, 'AED\u00a05.00'])
})

test('a purchase without a plan shows a message, and no button to continue', async () => {
  const { happens } = renderScreen(() => <EppConversionSheet card={card}>{(offer) => offer({})}</EppConversionSheet>)
  fireEvent.press(screen.getByText('Repay this in instalments'))
  await happens(eppEnquiry.success({ status: 'failure' }))
  expect(screen.getByText('There is no instalment plan for this purchase.')).toBeTruthy()
  expect(screen.queryByText('Continue with this plan')).toBeNull()
})

test('for a card with supplementary cards, the customer chooses one; any other opens immediately', () => {
  const crd = [
    { ...card, cardNo: '0001', plasticTypeDescription: 'PEARL', currency: 'AED' },
    { cardType: 'S', encryptedCardNumber: 'two', encryptedPrimaryCard: 'one', cardNo: '0002', currency: 'AED' },
    { ...card, encryptedCardNumber: 'three', cardNo: '0003', plasticTypeDescription: 'DUNE', currency: 'AED' },
  ]
  const open = () =>
    renderScreen(ProductTypeList, {
      params: { productSelectedInfo: { type: ProductType.CreditCard } },
      given: [selectSession({ restrictedActions: [] }), cardSummary.success({ products: { crd } } as never)],
      routes: [ROUTE_CARD_INFO_VIEW],
    })
  open()
  fireEvent.press(screen.getByText('Dune'))
  expect(screen.getByText(ROUTE_CARD_INFO_VIEW)).toBeTruthy()

  screen.unmount()
  open()
  fireEvent.press(screen.getByText('Pearl'))
  expect(screen.queryByText(ROUTE_CARD_INFO_VIEW)).toBeNull()
  fireEvent.press(screen.getByText('**** 0002'))
  expect(screen.getByText(ROUTE_CARD_INFO_VIEW)).toBeTruthy()
})

test('the open page of a supplementary card shows what is left of a limit that was lowered meanwhile', async () => {
  const listOf = (availableCreditLimit: number) => {
    const crd = [{ cardType: 'S', encryptedCardNumber: 'two', cardNo: '0002', currency: 'AED', availableCreditLimit }]
    return cardSummary.success({ products: { crd } } as never)
  }
  const { happens } = renderScreen(CardInfoView, {
    params: { productDetails: { cardType: 'S', encryptedCardNumber: 'two', availableCreditLimit: 900 } },
    given: [selectSession({ restrictedActions: [] }), listOf(900)],
  })
  await happens(cardDetails.success({ cardType: 'S', currency: 'AED', totalCreditLimit: 1000 }))
  expect(screen.getByText(/^900/)).toBeTruthy()
  await happens(listOf(400))
  expect(screen.getByText(/^400/)).toBeTruthy()
})

test('the page of a supplementary card says that it shares a limit before its details have loaded', () => {
  renderScreen(CardInfoView, { params: { productDetails: { cardType: 'S', encryptedCardNumber: 'two' } } })
  fireEvent.press(screen.getByText('Your card'))
  expect(screen.getByText(/^Supplementary cards share/)).toBeTruthy()
})

test('a link shows no products of a restricted type', () => {
  renderScreen(ProductTypeList, {
    given: [selectSession({ restrictedActions: [ActionKeys.ACCOUNTS_VIEW] })],
  })
  expect(screen.getByText(/isn’t available for your account/)).toBeTruthy()
})
