import AsyncStorage from '@react-native-async-storage/async-storage'
import { applyMiddleware, compose, legacy_createStore as createStore, type Reducer, type StoreEnhancer } from 'redux'
import { createTransform, persistReducer, persistStore } from 'redux-persist'
import createSagaMiddleware from 'redux-saga'
import type { AppState } from '@/core/state/appReducer'
import { appStateEnhancer } from './appStateEnhancer'
import { errorMiddleware } from './errorMiddleware'
import { restoreOver } from './restoreOver'
import { type RootState, rootReducer } from './rootReducer'
import { rootWorkflow } from './rootWorkflow'

/** Whoever gets at the phone's files can read the stored copy. */
const withoutSecrets = createTransform<AppState, AppState>((app) => ({ ...app, setup: { ...app.setup, passcode: '' } }))

/** Only the `app` slice outlives the run: everything else lives in memory. */
const persistence = {
  key: 'root',
  storage: AsyncStorage,
  whitelist: ['app'],
  transforms: [withoutSecrets],
  stateReconciler: (stored: RootState, _before: RootState, current: RootState): RootState => ({
    ...current,
    app: restoreOver(current.app, stored?.app),
  }),
}

/** Builds the store and starts the workflows; the app has one (see `store.ts`), a test as many as it likes. */
export function storeSetup() {
  const workflows = createSagaMiddleware()
  const store = createStore(
    persistReducer<RootState>(persistence, rootReducer as Reducer<RootState>),
    undefined,
    compose(appStateEnhancer(), applyMiddleware(workflows, errorMiddleware)) as StoreEnhancer,
  )
  const storePersistenceController = persistStore(store)
  workflows.run(rootWorkflow)
  return { store, storePersistenceController }
}
