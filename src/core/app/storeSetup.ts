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
import { restartOnError } from './restartOnError'
import { restoreOver } from './restoreOver'
import type { RootState } from './rootReducer'

/** On iOS the secure storage survives an uninstall. It is cleared if nothing else is stored, as the app is new then. */
const storage = {
  ...AsyncStorage,
  async getItem(name: string) {
    const stored = await AsyncStorage.getItem(name)
    if (stored === null)
      await Promise.all(Object.values(storageKeys).map(SecureStorageUtils.removeKey)).catch(() => undefined)
    return stored
  },
}

/** Anybody with access to the phone's files can read the persisted copy. */
const withoutSecrets = createTransform<AppState, AppState>((app) => ({ ...app, setup: { ...app.setup, passcode: '' } }))

/** Only the `app` slice is persisted. */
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

function* runAll(watchers: (() => Generator)[]) {
  yield all(watchers.map((watcher) => fork(restartOnError, watcher)))
}

/**
 * Creates the store and starts the workflows, at first only those of the frame. `joinFeatures` adds the features, and
 * replays this session's actions for them. The app's store is in `store.ts`.
 */
export function storeSetup(load = loadFeatures) {
  let reducer = endingSessions(combineReducers(frameSlices)) as unknown as Reducer<RootState>
  let missedActions: UnknownAction[] | undefined = []
  const recordMissed: Middleware = () => (next) => (action) => {
    if (missedActions && (action as UnknownAction).type === REQUEST_RESET) missedActions = []
    missedActions?.push(action as UnknownAction)
    return next(action)
  }

  const frameWorkflows = createSagaMiddleware()
  // A separate channel, so that the frame's workflows don't get the missed actions twice.
  const channel = stdChannel<UnknownAction>()
  const featureWorkflows = createSagaMiddleware({ channel })
  const store = createStore(
    persistReducer<RootState>(persistence, (state, action) => reducer(state, action)),
    undefined,
    compose(
      appStateEnhancer(),
      applyMiddleware(requestMiddleware(), featureWorkflows, frameWorkflows, errorMiddleware, recordMissed),
    ) as StoreEnhancer,
  )
  const storePersistenceController = persistStore(store)
  frameWorkflows.run(runAll, frameWatchers)

  async function joinFeatures() {
    if (!missedActions) return
    const { featureSlices, rootReducer, featureWatchers } = await load()
    if (!missedActions) return
    const actions = missedActions
    missedActions = undefined

    const features = combineReducers(featureSlices)
    const replayed = actions.reduce<ReturnType<typeof features> | undefined>(
      (state, action) => features(state, action),
      undefined,
    )
    reducer = (state, action) =>
      rootReducer(action.type === FEATURES_JOINED ? ({ ...state, ...replayed } as RootState) : state, action)
    store.dispatch({ type: FEATURES_JOINED })

    featureWorkflows.run(runAll, featureWatchers)
    for (const action of actions) channel.put(action)
  }

  return { store, storePersistenceController, joinFeatures }
}
