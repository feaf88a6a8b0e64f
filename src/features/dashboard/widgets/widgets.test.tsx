import { act, fireEvent, screen } from '@testing-library/react-native'
import {
  ROUTE_CARD_INFO_VIEW,
  ROUTE_CASA_CREATE_NEW_ACCOUNT,
  ROUTE_PRODUCT_INFO_VIEW,
} from '@/core/navigation/routeNames'
import { selectSession } from '@/core/session/sessionActions'
import { segmentThemes } from '@/themes/selectTheme'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { accountActivation } from '@/features/customerStatus/state'
import { accLoanDep, cards, orvan } from '@/features/products/holdings/state'
import type { AccountProduct, CardProduct } from '@/features/products/holdings/types'
import { charityList } from '@/features/charities/state'
import { Accounts } from './components/Accounts'
import { Cards } from './components/Cards'
import { DynamicDashboardBanner } from './components/DynamicDashboardBanner'
import './components/HomeWidgets'
import { OrvanPoints } from './components/OrvanPoints'
import type { HomeWidgetProps } from './types'

const mockStored = new Map<string, string>()
jest.mock('@/core/device/secureStorage', () => ({
  SecureStorageUtils: {
    getValue: async (key: string) => mockStored.get(key) ?? null,
    setValue: async (key: string, value: string) => void mockStored.set(key, value),
  },
}))

const routes = [ROUTE_PRODUCT_INFO_VIEW, ROUTE_CARD_INFO_VIEW, ROUTE_CASA_CREATE_NEW_ACCOUNT]

const account = (nickname: string, availableBalance: number) =>
  ({ nickname, availableBalance, accountNo: '1041', currency: 'AED', status: 'ACTIVE' }) as AccountProduct
const card = (encryptedCardNumber: string, encryptedPrimaryCard?: string) =>
  ({
    encryptedCardNumber,
    encryptedPrimaryCard,
    cardType: encryptedPrimaryCard ? 'S' : 'P',
    cardStatus: 'ACTIVE',
    nickname: `Card ${encryptedCardNumber}`,
  }) as CardProduct

const accounts = (...acc: AccountProduct[]) =>
  accLoanDep.success({
    snapshot: { acc: { count: acc.length, availableBalance: 10, currentBalance: 10, currency: 'AED' } },
    products: { acc },
  })
const withCards = (...crd: CardProduct[]) =>
  cards.success({
    snapshot: { crd: { count: crd.length, combinedAvailableLimit: 0, combinedOutstandingBal: 0, currency: 'AED' } },
    products: { crd },
  })

function show(Widget: React.ComponentType<HomeWidgetProps>, props: Partial<HomeWidgetProps> = {}) {
  const given = [selectSession({ restrictedActions: [] })]
  return renderScreen((page) => <Widget {...page} {...props} themeColor="#333333" />, { given, routes })
}

test('a press refetches a failed summary', () => {
  const { store, sent } = show(Accounts)
  act(() => void store.dispatch(accLoanDep.failure({ errorCode: 'X' })))
  sent.length = 0
  fireEvent.press(screen.getByText('We couldn’t load your accounts'))
  expect(sent.map(({ type }) => type)).toContain('PRODUCT_SUMMARY_ACC_LOAN_DEP_REQUEST')
})

test('outdated figures stay visible after a failed refetch, with a notice', () => {
  const { store, sent } = show(Accounts)
  act(() => void store.dispatch(accounts(account('Rent', 10))))
  act(() => void store.dispatch(accLoanDep.failure({ errorCode: 'X' })))
  expect(screen.getByText('Rent')).toBeTruthy()
  sent.length = 0
  fireEvent.press(screen.getByText('May be out of date. Tap to refresh.'))
  expect(sent.map(({ type }) => type)).toContain('PRODUCT_SUMMARY_ACC_LOAN_DEP_REQUEST')
})

test('a press on an account opens it, without the data of the last one', () => {
  const { store, sent } = show(Accounts)
  act(() => void store.dispatch(accounts(account('Rent', 10), account('Travel', 5))))
  fireEvent.press(screen.getByText('Travel'))
  expect(sent.map(({ type }) => type)).toEqual(expect.arrayContaining(['CLEAR_PRODUCT_DETAILS', 'CLEAR_TRANSACTIONS']))
  expect(screen.getByText(ROUTE_PRODUCT_INFO_VIEW)).toBeTruthy()
})

test('without an account the widget offers to open one, unless the customer has a card', () => {
  const { store } = show(Accounts)
  act(() => void store.dispatch(accounts()))
  expect(screen.queryByText('Open an account')).toBeNull()
  act(() => void store.dispatch(withCards(card('1'))))
  expect(screen.queryByText('Open an account')).toBeNull()
  act(() => void store.dispatch(accLoanDep.success({})))
  expect(screen.queryByText('Open an account')).toBeNull()
  act(() => void store.dispatch(withCards()))
  fireEvent.press(screen.getByText('Open an account'))
  expect(screen.getByText(ROUTE_CASA_CREATE_NEW_ACCOUNT)).toBeTruthy()
})

test('while the only account is empty, the tracker of its opening replaces it', () => {
  const { store, sent } = show(Accounts)
  act(() => void store.dispatch(accounts(account('New', 0), account('Other', 0))))
  expect(screen.getByText('New')).toBeTruthy()
  act(() => void store.dispatch(accounts(account('New', 0))))
  expect(sent.at(-1)?.type).toBe('ACCOUNT_ACTIVATION_STATUS_REQUEST')
  act(() => void store.dispatch(accountActivation.success({ state: 'PENDING_WITH_BPM' })))
  expect(screen.getByText('We are activating your account')).toBeTruthy()
  act(() => void store.dispatch(accountActivation.success({ state: 'ACTIVATED' })))
  fireEvent.press(screen.getByText('Your account is active'))
  expect(screen.getByTestId('Accounts0')).toBeTruthy()
})

test('a customer who has waited for their first account is informed once that it is active, even on another day', async () => {
  const open = () => {
    const { store } = show(Accounts)
    act(() => void store.dispatch(accounts(account('New', 0))))
    return (state: string) => act(async () => void store.dispatch(accountActivation.success({ state })))
  }
  await open()('PENDING_WITH_BPM')
  screen.unmount()
  await open()('ACTIVATED')
  expect(await screen.findByText('Your account is active')).toBeTruthy()
  screen.unmount()
  await open()('ACTIVATED')
  expect(await screen.findByTestId('Accounts0')).toBeTruthy()
})

test('a new customer is asked whether their card has arrived, also while the activation status is refetched', async () => {
  const { happens } = show(Cards)
  await happens(withCards({ ...card('1'), cardStatus: 'PENDING_ACTIVATION' }))
  await happens(accountActivation.success({ state: 'PENDING_FULFILLMENT' }))
  await happens(accountActivation.request())
  expect(screen.getByText('Has your card arrived?')).toBeTruthy()
})

test('an empty account without an activation status is shown immediately', () => {
  const { store } = show(Accounts)
  act(() => void store.dispatch(accounts(account('Old', 0))))
  act(() => void store.dispatch(accountActivation.success({ state: 'NOT_FOUND' })))
  expect(screen.getByTestId('Accounts0')).toBeTruthy()
})

test('after a failed request for its status, the tracker returns with the next response', async () => {
  const { happens } = show(Accounts)
  await happens(accounts(account('New', 0)))
  await happens(accountActivation.failure({}))
  expect(screen.getByTestId('Accounts0')).toBeTruthy()
  await happens(accountActivation.success({ state: 'EFR_SUBMIT_DOCS' }))
  expect(screen.getByTestId('ActivationTracker')).toBeTruthy()
})

test('for a card with supplementary cards, the customer chooses one; any other opens', () => {
  const onShowCardsDialog = jest.fn()
  const { store } = show(Cards, { onShowCardsDialog })
  act(() => void store.dispatch(withCards(card('1'), card('2', '1'), card('3', '1'), card('4'))))
  expect(screen.queryByText('Card 2')).toBeNull()
  fireEvent.press(screen.getByText('Card 1'))
  expect(onShowCardsDialog.mock.calls[0][0]).toHaveLength(3)
  fireEvent.press(screen.getByText('Card 4'))
  expect(screen.getByText(ROUTE_CARD_INFO_VIEW)).toBeTruthy()
})

test('without a summary, cards are shown during a refetch, and supplementary ones aren’t counted', () => {
  const { store } = show(Cards)
  act(() => void store.dispatch(cards.success({ products: { crd: [card('1'), card('2', '1')] } })))
  act(() => void store.dispatch(cards.request()))
  expect(screen.getByText('Card 1')).toBeTruthy()
  expect(screen.queryByText('2 credit cards')).toBeNull()
})

test('without a card selection, the pressed card opens', () => {
  const { store } = show(Cards)
  act(() => void store.dispatch(withCards(card('1'), card('2', '1'))))
  fireEvent.press(screen.getByText('Card 1'))
  expect(screen.getByText(ROUTE_CARD_INFO_VIEW)).toBeTruthy()
})

test.each([
  [{ orvanPoints: 0 }, 1],
  [{}, 0],
])('points of %j are shown %d times', (orv, times) => {
  const { store } = show(OrvanPoints, { theme: segmentThemes.CONV })
  act(() => void store.dispatch(orvan.success({ snapshot: { orv } })))
  expect(screen.queryAllByText('0 points')).toHaveLength(times)
  expect(screen.getByTestId('orvanPointsDetails')).toBeTruthy()
})

test.each([
  [[{ organization: 'Ahsen', beneficiaries: [{ serviceTypeCode: 'DALBR' }] }], 1],
  [[{ organization: 'Ahsen', beneficiaries: [{ serviceTypeCode: 'OTHER' }] }], 0],
  [[{ organization: 'Other' }], 0],
])('with the charities %j, the home shows %d invitations to donate', (charities, times) => {
  const { store } = show(DynamicDashboardBanner)
  act(() => void store.dispatch(charityList.success(charities as never)))
  expect(screen.queryAllByLabelText(/charity|Give|donat/i)).toHaveLength(times)
})
