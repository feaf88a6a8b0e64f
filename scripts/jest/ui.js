jest.mock('react-native-device-info', () => require('react-native-device-info/jest/react-native-device-info-mock'))
// The preset reads the platform from here.
process.env.EXPO_OS ??= 'ios'
require('react-native-gesture-handler/jestSetup')
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('react-native-worklets', () => ({
  ...require('react-native-worklets/src/mock'),
  // Immediately, so that the effects of an animation's end are there when the test checks them.
  scheduleOnRN: (run, ...values) => run(...values),
}))
// A sheet can open as soon as another has closed.
jest.mock('@/core/platform/windowStack', () => ({ canStack: false, onceGone: (goOn) => goOn() }))
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)

// Native views become plain ones that keep their properties: `fireEvent(getByTestId('WebView'), 'load', …)`.
const mockView =
  (testID) =>
  ({ ref: _ref, ...props }) =>
    require('react').createElement(require('react-native').View, { testID, ...props })
jest.mock('react-native-webview', () => ({
  __esModule: true,
  default: mockView('WebView'),
  WebView: mockView('WebView'),
}))
jest.mock('react-native-pdf', () => ({ __esModule: true, default: mockView('Pdf') }))
jest.mock('react-native-maps', () => ({ __esModule: true, default: mockView('MapView'), Marker: mockView('Marker') }))
jest.mock('react-native-view-shot', () => ({ captureRef: async () => 'UE5H' }))

// Warnings of navigation, animations and lists, which finish after the test.
const noise =
  /^InteractionManager has been deprecated|^Non-serializable values|^An update to (StackView|Animated\S*|VirtualizedList|ForwardRef\(BaseNavigationContainer\)) inside a test/
for (const level of ['error', 'warn']) {
  const log = console[level]
  console[level] = (first, ...more) => noise.test(String(first).replace('%s', more[0])) || log(first, ...more)
}
