import { execFileSync } from 'node:child_process'
import { FRIEND } from './friend'
import { constants, quiet } from './quiet'

// An Android phone with every limitation: no Google services, a simple face unlock, and no permissions granted yet.
// Where the real modules refuse or never respond, these do the same.

/** The permissions that the app declares; Android refuses all others without a prompt. */
export const declaredPermissions = (): string[] => {
  const config = execFileSync('node_modules/.bin/expo', ['config', '--type', 'introspect', '--json'], { stdio: 'pipe' })
  const { manifest } = JSON.parse(config.toString())._internal.modResults.android.manifest
  const entries: { $: Record<string, string> }[] = manifest['uses-permission']
  // Permissions that a library adds and the app removes are listed too.
  return entries.flatMap(({ $ }) => ($['tools:node'] === 'remove' ? [] : $['android:name']!))
}

type Options = { permissions: string[]; onProblem: (problem: string) => void }

export function androidModules({ permissions, onProblem }: Options) {
  const answerNo = (tell: (answer: boolean) => void) => tell(false)
  return {
    AccessibilityInfo: quiet({ isReduceMotionEnabled: answerNo, isTouchExplorationEnabled: answerNo }),
    IntentAndroid: quiet({ getInitialURL: async () => null }),
    PermissionsAndroid: quiet({
      checkPermission: async () => false,
      async requestPermission(permission: string) {
        if (permissions.includes(permission)) return 'granted'
        onProblem(`It asks for ${permission}, which app.config.js doesn't declare.`)
        return 'never_ask_again'
      },
    }),
    PlatformConstants: constants({ Version: 36, Release: '16', reactNativeVersion: {} }),
    RNCGeolocation: quiet({
      getCurrentPosition: (_options: object, tell: (found: object) => void) =>
        tell({ coords: { latitude: 25.2, longitude: 55.3 } }),
    }),
    RNDeviceInfo: quiet({
      getConstants: () => ({}),
      getUserAgentSync: () => 'Phone',
      hasGms: async () => false,
      getManufacturer: async () => 'Huawei',
    }),
  }
}

export function androidExpoModules({ onProblem }: Options) {
  const weakFace = { hasHardwareAsync: true, isEnrolledAsync: true, supportedAuthenticationTypesAsync: [2] }
  let asked = 0
  const undecided = async () => ({ granted: false, canAskAgain: true })
  return {
    ExpoAlternateAppIcons: quiet({
      getAppIconName: () => 'Other',
      setAlternateAppIcon: () => onProblem('It changes its icon while somebody uses it, for which Android ends it.'),
    }),
    ExpoContacts: quiet({
      requestPermissionsAsync: async () => ({ granted: true }),
      presentContactPickerAsync: async () => FRIEND,
    }),
    ExpoLocalAuthentication: quiet({
      ...Object.fromEntries(Object.entries(weakFace).map(([name, answer]) => [name, async () => answer])),
      getEnrolledLevelAsync: async () => 2,
      authenticateAsync: () => onProblem('It asks for a face that Android takes for no proof.'),
    }),
    ExpoLocation: quiet({
      requestForegroundPermissionsAsync: async () => ({ granted: true }),
      getLastKnownPositionAsync: async () => null,
      // Only Google's services would respond.
      getCurrentPositionAsync: () => new Promise(() => undefined),
    }),
    ExpoNotificationPermissionsModule: quiet({
      getPermissionsAsync: undecided,
      requestPermissionsAsync() {
        if (++asked > 1) onProblem('It asks for notifications again; after a second "no" Android lets no app ask.')
        return undecided()
      },
    }),
    ExpoPushTokenManager: quiet({
      getDevicePushTokenAsync: async () => {
        throw new Error('E_REGISTRATION_FAILED')
      },
    }),
  }
}
