import AsyncStorage from '@react-native-async-storage/async-storage'
import { takeEvery } from 'redux-saga/effects'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import { BIOMETRICS_REGISTRATION_KEY, REMEMBERED_USER_KEY } from '@/core/device/storageKeys'
import { selectSession } from '@/core/session/sessionActions'
import { selectTheme, showBrand } from '@/core/state/appActions'
import { applicationEnded, requestReset } from '@/core/state/globalActions'
import { setContactInfoFieldValue } from '@/features/casa/onboarding/contact/state'
import { charityList } from '@/features/charities/state'
import { frameWatchers } from './frameState'
import { featureSlices, rootReducer } from './rootReducer'
import { storeSetup } from './storeSetup'

const received: string[] = []
const listener = (name: string) =>
  function* () {
    yield takeEvery([selectSession.type, charityList.request.type], ({ type }) => received.push(`${name} ${type}`))
  }

jest.mock('./frameState', () => ({ ...jest.requireActual('./frameState'), frameWatchers: [] }))
frameWatchers.push(listener('frame'))

const features = { featureSlices, rootReducer, featureWatchers: [listener('feature')] }

/** Starts the app, and waits until the persisted state is restored. */
async function start() {
  const { store, storePersistenceController: persistor } = storeSetup()
  await jest.advanceTimersByTimeAsync(0)
  expect(persistor.getState().bootstrapped).toBe(true)
  return { store, persistor }
}

test('the segment survives a sign-out and a restart, the customer’s data doesn’t, and no secret is stored', async () => {
  jest.useFakeTimers()
  const { store, persistor } = await start()
  store.dispatch(selectTheme({ userSegments: 'ISLAMIC' }))
  store.dispatch({ type: 'SET_PASSCODE', passcode: '2468' })
  store.dispatch(selectSession({ fullName: 'Sara' }))
  await persistor.flush()
  const written = await AsyncStorage.getItem('persist:root')
  expect(written).toContain('ISLAMIC')
  expect(written).not.toMatch(/2468|Sara/)

  store.dispatch(requestReset())
  expect(store.getState()).toMatchObject({
    app: { setup: { userSegments: 'ISLAMIC' } },
    auth: { sessionInfo: { selectedItem: null } },
  })
  expect((await start()).store.getState().app.setup).toMatchObject({ userSegments: 'ISLAMIC', passcode: '' })
})

test('the end of an application clears its input and the product’s brand, but not the signed-in customer', async () => {
  jest.useFakeTimers()
  const { store, joinFeatures } = storeSetup(async () => features)
  await joinFeatures()
  store.dispatch(selectTheme({ userSegments: 'ISLAMIC' }))
  for (const userSegments of ['CONV', 'GOLD']) store.dispatch(showBrand({ userSegments }))
  store.dispatch(setContactInfoFieldValue('email', 'anna@example.com'))
  store.dispatch(selectSession({ fullName: 'Sara' }))
  store.dispatch(applicationEnded())
  expect(store.getState()).toMatchObject({
    app: { setup: { userSegments: 'ISLAMIC', ownTheme: null } },
    casa: { onboarding: { contactInfo: { email: '' } } },
    auth: { sessionInfo: { selectedItem: { fullName: 'Sara' } } },
  })
})

test('a new installation clears the secure storage of an earlier one', async () => {
  jest.useFakeTimers()
  const forget = jest.spyOn(SecureStorageUtils, 'removeKey')
  await AsyncStorage.clear()
  const { persistor } = await start()
  expect(forget.mock.calls.flat()).toEqual(expect.arrayContaining([REMEMBERED_USER_KEY, BIOMETRICS_REGISTRATION_KEY]))
  await persistor.flush()
  forget.mockClear()
  await start()
  expect(forget).not.toHaveBeenCalled()
})

test('features get the session’s earlier actions once when they are added, also after a failed load', async () => {
  jest.useFakeTimers()
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(features)
  const { store, joinFeatures } = storeSetup(load)
  store.dispatch(selectSession({ fullName: 'Sara' }))
  store.dispatch(requestReset())
  await expect(joinFeatures()).rejects.toThrow('offline')
  received.length = 0
  store.dispatch(charityList.request())
  expect(store.getState()).not.toHaveProperty('charities')

  await Promise.all([joinFeatures(), joinFeatures()])
  expect(received).toEqual([`frame ${charityList.request.type}`, `feature ${charityList.request.type}`])
  expect(store.getState().charities.charityList.loading).toBe(true)

  store.dispatch(requestReset())
  expect(store.getState().charities.charityList.loading).toBe(false)
})
