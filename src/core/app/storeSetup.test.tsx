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

const heard: string[] = []
const listener = (name: string) =>
  function* () {
    yield takeEvery([selectSession.type, charityList.request.type], ({ type }) => heard.push(`${name} ${type}`))
  }

jest.mock('./frameState', () => ({ ...jest.requireActual('./frameState'), frameWatchers: [] }))
frameWatchers.push(listener('frame'))

const features = { featureSlices, rootReducer, featureWatchers: [listener('feature')] }

/** A start of the app, up to the point where the stored copy is read. */
async function start() {
  const { store, storePersistenceController: stored } = storeSetup()
  await jest.advanceTimersByTimeAsync(0)
  expect(stored.getState().bootstrapped).toBe(true)
  return { store, stored }
}

test('the segment outlives a session and the run, the customer neither, and no secret is written', async () => {
  jest.useFakeTimers()
  const { store, stored } = await start()
  store.dispatch(selectTheme({ userSegments: 'ISLAMIC' }))
  store.dispatch({ type: 'SET_PASSCODE', passcode: '2468' })
  store.dispatch(selectSession({ fullName: 'Sara' }))
  await stored.flush()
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

test('an applicant leaves neither what was filled in nor the brand of a product, and keeps whoever signs in', async () => {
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

test('a new app begins without what an earlier one left in the secure storage', async () => {
  jest.useFakeTimers()
  const forget = jest.spyOn(SecureStorageUtils, 'removeKey')
  await AsyncStorage.clear()
  const { stored } = await start()
  expect(forget.mock.calls.flat()).toEqual(expect.arrayContaining([REMEMBERED_USER_KEY, BIOMETRICS_REGISTRATION_KEY]))
  await stored.flush()
  forget.mockClear()
  await start()
  expect(forget).not.toHaveBeenCalled()
})

test('features that join late hear once what has happened in this session, also after a failed load', async () => {
  jest.useFakeTimers()
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(features)
  const { store, joinFeatures } = storeSetup(load)
  store.dispatch(selectSession({ fullName: 'Sara' }))
  store.dispatch(requestReset())
  await expect(joinFeatures()).rejects.toThrow('offline')
  heard.length = 0
  store.dispatch(charityList.request())
  expect(store.getState()).not.toHaveProperty('charities')

  await Promise.all([joinFeatures(), joinFeatures()])
  expect(heard).toEqual([`frame ${charityList.request.type}`, `feature ${charityList.request.type}`])
  expect(store.getState().charities.charityList.loading).toBe(true)

  store.dispatch(requestReset())
  expect(store.getState().charities.charityList.loading).toBe(false)
})
