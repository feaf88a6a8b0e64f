import 'react-native-get-random-values'
import '@/core/i18n/coreTexts'
import { registerRootComponent } from 'expo'
import { AppRoot } from '@/core/app/AppRoot'
import { keepSplash } from '@/core/platform/splash'

keepSplash()
registerRootComponent(AppRoot)
