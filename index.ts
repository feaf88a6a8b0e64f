import 'react-native-get-random-values'
import '@/core/i18n/coreTexts'
import { registerRootComponent } from 'expo'
import { AppRoot } from '@/core/app/AppRoot'
import { keepPhoneWidth } from '@/core/platform/phoneWidth'
import { letPicturesPass } from '@/core/platform/pictures'
import { keepSplash } from '@/core/platform/splash'

letPicturesPass()
keepSplash()
keepPhoneWidth()
registerRootComponent(AppRoot)
