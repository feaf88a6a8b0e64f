import { NativeModules } from 'react-native'
import type { VevoSdkModule } from './types'

/** Where the provider's SDK plugs in. A build without it has no wallet. */
export const VevoSdk: VevoSdkModule | undefined = NativeModules.VevoSdk
