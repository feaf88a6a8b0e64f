import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { PersistGate } from 'redux-persist/integration/react'
import { GestureRoot } from '@/core/platform/gestures'
import { AppShell } from './AppShell'
import { store, storePersistenceController } from './store'

export function AppRoot() {
  return (
    <Provider store={store}>
      <PersistGate loading={null} persistor={storePersistenceController}>
        <GestureRoot style={{ flex: 1 }}>
          <SafeAreaProvider>
            <AppShell />
          </SafeAreaProvider>
        </GestureRoot>
      </PersistGate>
    </Provider>
  )
}
