import { NavigationContainer } from '@react-navigation/native'
import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { buildConfig } from '@/core/config/buildConfig'
import { setTopLevelNavigator } from '@/core/navigation/navigationService'
import { Env } from '@/core/state/appActions'
import { ThemeProvider } from '@/core/theme/theme'
import { getSelectedTheme } from '@/themes/selectTheme'
import { RootStackNavigator } from './RootStackNavigator'
import type { RootState } from './rootReducer'

export function AppShell() {
  const setup = useSelector((state: RootState) => state.app.setup)

  useEffect(() => {
    if (buildConfig.ENV_NAME === Env.DEV) import('./dev/devTools').then(({ installDevTools }) => installDevTools())
  }, [])

  return (
    <NavigationContainer ref={setTopLevelNavigator}>
      <ThemeProvider theme={getSelectedTheme(setup)}>
        <RootStackNavigator />
      </ThemeProvider>
    </NavigationContainer>
  )
}
