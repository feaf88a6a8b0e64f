import AsyncStorage from '@react-native-async-storage/async-storage'
import { selectSession } from '@/core/session/sessionActions'
import { selectTheme, setPasscode } from '@/core/state/appActions'
import { requestReset } from '@/core/state/globalActions'
import { storeSetup } from './storeSetup'

jest.mock('./rootWorkflow', () => ({ *rootWorkflow() {} }))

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
  store.dispatch(setPasscode('2468'))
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
