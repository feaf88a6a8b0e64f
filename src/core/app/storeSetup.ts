import AsyncStorage from '@react-native-async-storage/async-storage'
import {
  applyMiddleware,
  compose,
  legacy_createStore as createStore,
  type Middleware,
  type Reducer,
  type StoreEnhancer,
  type UnknownAction,
} from 'redux'
import { createTransform, persistReducer, persistStore } from 'redux-persist'
import createSagaMiddleware, { stdChannel } from 'redux-saga'
import { all, fork } from 'redux-saga/effects'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import * as storageKeys from '@/core/device/storageKeys'
import type { AppState } from '@/core/state/appReducer'
import { combineReducers } from '@/core/state/combineReducers'
import { REQUEST_RESET } from '@/core/state/globalActions'
import { requestMiddleware } from '@/core/state/requestMiddleware'
import { appStateEnhancer } from './appStateEnhancer'
import { endingSessions } from './endingSessions'
import { errorMiddleware } from './errorMiddleware'
import { frameSlices, frameWatchers } from './frameState'
import { keepRunning } from './keepRunning'
import { restoreOver } from './restoreOver'
import type { RootState } from './rootReducer'

/** An iPhone's secure storage outlives the app. Where nothing else is stored the app is new, and starts without it. */
const storage = {
  ...AsyncStorage,
  async getItem(name: string) {
    const stored = await AsyncStorage.getItem(name)
    if (stored === null)
      await Promise.all(Object.values(storageKeys).map(SecureStorageUtils.removeKey)).catch(() => undefined)
    return stored
  },
}

/** Whoever gets at the phone's files can read the stored copy. */
const withoutSecrets = createTransform<AppState, AppState>((app) => ({ ...app, setup: { ...app.setup, passcode: '' } }))

/** Only the `app` slice outlives the run: everything else lives in memory. */
const persistence = {
  key: 'root',
  storage,
  whitelist: ['app'],
  transforms: [withoutSecrets],
  stateReconciler: (stored: RootState, _before: RootState, current: RootState): RootState => ({
    ...current,
    app: restoreOver(current.app, stored?.app),
  }),
}

const FEATURES_JOINED = 'FEATURES_JOINED'

const loadFeatures = async () => {
  const [slices, watchers] = await Promise.all([import('./rootReducer'), import('./rootWorkflow')])
  return { ...slices, ...watchers }
}

function* sideBySide(watchers: (() => Generator)[]) {
  yield all(watchers.map((watcher) => fork(keepRunning, watcher)))
}

/**
 * Builds the store and starts the workflows; the app has one (see `store.ts`), a test as many as it likes. It starts
 * with the frame alone. `joinFeatures` adds the features, which then hear all that has happened in this session.
 */
export function storeSetup(load = loadFeatures) {
  let reducer = endingSessions(combineReducers(frameSlices)) as unknown as Reducer<RootState>
  let missed: UnknownAction[] | undefined = []
  const keepMissed: Middleware = () => (next) => (action) => {
    if (missed && (action as UnknownAction).type === REQUEST_RESET) missed = []
    missed?.push(action as UnknownAction)
    return next(action)
  }

  const frameWorkflows = createSagaMiddleware()
  // A channel of their own, so that the frame's workflows don't hear the missed actions a second time.
  const channel = stdChannel<UnknownAction>()
  const featureWorkflows = createSagaMiddleware({ channel })
  const store = createStore(
    persistReducer<RootState>(persistence, (state, action) => reducer(state, action)),
    undefined,
    compose(
      appStateEnhancer(),
      applyMiddleware(requestMiddleware(), featureWorkflows, frameWorkflows, errorMiddleware, keepMissed),
    ) as StoreEnhancer,
  )
  const storePersistenceController = persistStore(store)
  frameWorkflows.run(sideBySide, frameWatchers)

  async function joinFeatures() {
    if (!missed) return
    const { featureSlices, rootReducer, featureWatchers } = await load()
    if (!missed) return
    const actions = missed
    missed = undefined

    const features = combineReducers(featureSlices)
    const caughtUp = actions.reduce<ReturnType<typeof features> | undefined>(
      (state, action) => features(state, action),
      undefined,
    )
    reducer = (state, action) =>
      rootReducer(action.type === FEATURES_JOINED ? ({ ...state, ...caughtUp } as RootState) : state, action)
    store.dispatch({ type: FEATURES_JOINED })

    featureWorkflows.run(sideBySide, featureWatchers)
    for (const action of actions) channel.put(action)
  }

  return { store, storePersistenceController, joinFeatures }
}
