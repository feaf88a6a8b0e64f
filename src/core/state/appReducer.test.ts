import type { UnknownAction } from 'redux'
import * as app from './appActions'
import { appReducer, setupReducer } from './appReducer'
import { commonStateReducer, clearSelectedBank, requestShowFeedback, setBankData } from './commonState'
import { sessionExpired, validatedSession } from './globalActions'

const after = (...actions: UnknownAction[]) =>
  actions.reduce(appReducer, appReducer(undefined, { type: 'START' })) as ReturnType<typeof appReducer>

test('selecting a theme keeps the fields that it leaves out', () => {
  const { setup } = after(app.selectTheme({ userSegments: 'ISLAMIC' }))
  expect(setup).toMatchObject({ userSegments: 'ISLAMIC', userType: 'RETAIL', countryCode: 'AE' })
})

test('the marker is stored by the type "RESTORE" only', () => {
  const start = after()
  expect(setupReducer(start.setup, { type: 'SET_RESTORE', restore: 'x' } as never)).toBe(start.setup)
  expect(after({ type: 'RESTORE', restore: 'x' }).setup.restore).toBe('x')
})

test('language, session and sign-in animation', () => {
  expect(after().setup.firstTime).toBe('NA')
  expect(after(app.selectLanguage('ar')).setup).toMatchObject({ lang: 'ar', selected: true })
  expect(after(validatedSession()).setup.sessionValid).toBe('SESSSION_VALID')
  expect(after(sessionExpired({})).setup.sessionValid).toBe('SESSION_NOT_VALID')
  const loaded = app.setSigninLoader({ loaderData: { layers: [] }, fetchDataTime: 5 })
  expect(after(loaded).setup).toMatchObject({ lottieLoader: { layers: [] }, lastLoaderFetchTime: 5 })
  expect(after(loaded, app.clearSigninLoader()).setup).toMatchObject({ lottieLoader: null, lastLoaderFetchTime: null })
  expect(after(app.registerInAppReview(7)).inAppReview).toEqual({ reviewDate: 7 })
})

test('the shared bank record and the feedback prompt', () => {
  const common = (...actions: UnknownAction[]) =>
    actions.reduce(commonStateReducer, commonStateReducer(undefined, { type: 'START' })) as ReturnType<
      typeof commonStateReducer
    >
  const arrived = [{ type: 'PRODUCT_SUMMARY_CARD_SUCCESS' }, setBankData({ bankName: 'First' })]
  expect(common(...arrived).bank).toMatchObject({ cardSuccess: true, selectedBankData: { bankName: 'First' } })
  expect(common(...arrived, clearSelectedBank()).bank).toEqual({ selectedBankData: null })
  expect(common(requestShowFeedback('cards')).feedbackSummary.response).toEqual({
    isFeedbackVisible: true,
    feedbackId: 'cards',
  })
})
