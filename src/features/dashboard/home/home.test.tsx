import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { changeLanguage } from '@/core/i18n/texts'
import { NAVIGATOR_EFRCheck, NAVIGATOR_KYC, NAVIGATOR_DOC_VAULT } from '@/core/navigation/routeNames'
import { goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import { CoveredContext } from '@/core/navigation/useIsInFront'
import { useOnMount } from '@/core/navigation/useOnMount'
import { selectSession } from '@/core/session/sessionActions'
import { selectLanguage } from '@/core/state/appActions'
import { clearValidatedSession, sessionExpired, validatedSession } from '@/core/state/globalActions'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { kycExpiry, kycExpiryRequest } from '@/features/customerStatus/state'
import { AuthorizationRequestsTile } from './components/AuthorizationRequestsTile'
import { HomeBannerChooser } from './components/HomeBannerChooser'
import { LastLogin, WelcomePanel } from './components/WelcomePanel'
import { WhileInView } from './components/WhileInView'

const journeys = [NAVIGATOR_KYC, NAVIGATOR_EFRCheck, NAVIGATOR_DOC_VAULT]

test.each([
  ['', 'Welcome to your first visit'],
  ['0', 'Welcome to your first visit'],
  ['1766738100000', 'Last login 26/12/2025 12:35 PM GMT +0400'],
  ['soon', undefined],
])('for the previous login "%s" the home shows %j', (previousLoginDate, text) => {
  renderScreen(LastLogin, { given: [selectSession({ previousLoginDate, restrictedActions: [] })] })
  if (text) expect(screen.getByText(text)).toBeTruthy()
  else expect(screen.queryByText(/login|visit/)).toBeNull()
})

test('the chips show the customer’s type, then each part of the segment', () => {
  const given = [selectSession({ userType: 'RETAIL', userSegments: 'ISLAMIC_GOLD', restrictedActions: [] })]
  renderScreen(WelcomePanel, { given })
  expect(screen.getAllByText(/^(Personal|Islamic|Gold|Private)$/)).toHaveLength(3)
})

test.each([
  [{ expiryType: 'KYC', category: 'R2' }, 'Your details are out of date', false, NAVIGATOR_KYC],
  [{ expiryType: 'KYC', category: 'G' }, undefined, false, ''],
  [{ expiryType: 'ID', enableLiveness: true, category: 'A' }, 'Confirm that it’s you', true, NAVIGATOR_EFRCheck],
  [{ expiryType: 'TAX', category: 'A' }, undefined, false, ''],
  [{}, undefined, false, ''],
])('for %j the banner shows %j', (status, title, closes, opens) => {
  const { store } = renderScreen(HomeBannerChooser, { routes: journeys })
  act(() => void store.dispatch(kycExpiry.success(status)))
  if (!title) return expect(screen.queryByText(/./)).toBeNull()
  expect(Boolean(screen.queryByLabelText('Close'))).toBe(closes)
  fireEvent.press(screen.getByText(title))
  expect(screen.getByText(opens)).toBeTruthy()
})

test('the message about an identity document can be closed, the link for submitting a new one stays', () => {
  const { store } = renderScreen(HomeBannerChooser)
  const status = { expiryType: 'ID', category: 'R1', kycExpiryDate: '2026-12-05', expiredDays: 5 }
  act(() => void store.dispatch(kycExpiry.success(status)))
  expect(screen.getByText(/expired on 05\/12\/2026\. You have 5 days left/)).toBeTruthy()
  act(() => void store.dispatch(kycExpiryRequest()))
  // The banner stays in place during a refetch.
  fireEvent.press(screen.getByLabelText('Close'))
  expect(screen.queryByText(/expired on/)).toBeNull()
  expect(screen.getByText('Update your Emirates ID')).toBeTruthy()
})

test('a banner comes and goes between two visits, not while the customer looks at the accounts below', () => {
  const { store } = renderScreen(HomeBannerChooser, { routes: [NAVIGATOR_KYC] })
  const due = { expiryType: 'KYC', category: 'R2' }
  const answer = (status: object) => act(() => void store.dispatch(kycExpiry.success(status)))
  const leaveAndReturn = () => {
    act(() => navigate(NAVIGATOR_KYC))
    act(goBackToPreviousRoute)
  }
  const isShown = () => Boolean(screen.queryByText('Your details are out of date'))
  act(() => void store.dispatch(kycExpiry.failure({ isUnheard: true })))
  answer(due)
  answer({})
  expect(isShown()).toBe(true)
  leaveAndReturn()
  expect(isShown()).toBe(false)
  answer(due)
  expect(isShown()).toBe(false)
  leaveAndReturn()
  expect(isShown()).toBe(true)
  for (const nothingNew of [kycExpiry.failure({ isUnheard: true }), kycExpiryRequest()]) {
    act(() => void store.dispatch(nothingNew))
    leaveAndReturn()
    expect(isShown()).toBe(true)
  }

  // After an update, the new status isn't known yet.
  act(() => navigate(NAVIGATOR_KYC))
  act(() => void store.dispatch(kycExpiryRequest()))
  act(goBackToPreviousRoute)
  expect(isShown()).toBe(false)
  answer(due)
  expect(isShown()).toBe(true)
})

/** Renders a part of the home, which a full-screen gate can cover. `onFetch` counts its requests. */
function openHome({ covered = false } = {}) {
  const onFetch = jest.fn()
  let setCovered!: (isCovered: boolean) => void
  function Widget() {
    useOnMount(onFetch)
    return null
  }
  const { store } = renderScreen(() => {
    const [isCovered, cover] = useState(covered)
    setCovered = cover
    return (
      <CoveredContext value={isCovered}>
        <WhileInView>
          <Widget />
        </WhileInView>
      </CoveredContext>
    )
  })
  return { store, onFetch, setCovered }
}

test('a home that opens without a network refetches once there is one', () => {
  const { store, onFetch, setCovered } = openHome({ covered: true })
  act(() => void store.dispatch(validatedSession()))
  expect(onFetch).toHaveBeenCalledTimes(1)
  act(() => setCovered(false))
  expect(onFetch).toHaveBeenCalledTimes(2)
})

test('the home refetches when the customer or the network returns, but not because of the sign-in', () => {
  const { store, onFetch, setCovered } = openHome()
  act(() => void store.dispatch(validatedSession()))
  expect(onFetch).toHaveBeenCalledTimes(1)
  act(() => void store.dispatch(clearValidatedSession()))
  expect(onFetch).toHaveBeenCalledTimes(1)
  act(() => void store.dispatch(validatedSession()))
  expect(onFetch).toHaveBeenCalledTimes(2)

  act(() => setCovered(true))
  act(() => void store.dispatch(clearValidatedSession()))
  act(() => void store.dispatch(sessionExpired({})))
  expect(onFetch).toHaveBeenCalledTimes(2)
  act(() => setCovered(false))
  expect(onFetch).toHaveBeenCalledTimes(3)
})

afterEach(() => act(() => changeLanguage('en').then(() => {})))

test.each([
  ['en', 2, 'You have 2 pending authorisation requests'],
  ['en', 1, 'You have 1 pending authorisation request'],
  ['ar', 2, 'لديك طلبان بانتظار موافقتك'],
] as const)('in %s a count of %i reads "%s"', async (language, activeRequest, text) => {
  await changeLanguage(language)
  renderScreen(() => <AuthorizationRequestsTile activeRequest={activeRequest} />, { given: [selectLanguage(language)] })
  expect(screen.getByText(text)).toBeTruthy()
})
