// The preset asks for the platform that the tests stand for.
jest.mock('react-native-device-info', () => require('react-native-device-info/jest/react-native-device-info-mock'))
process.env.EXPO_OS ??= 'ios'
require('react-native-gesture-handler/jestSetup')
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('react-native-worklets', () => ({
  ...require('react-native-worklets/src/mock'),
  // At once, so that what an animation's end changes is there when the test looks.
  scheduleOnRN: (run, ...values) => run(...values),
}))
// So that a sheet stands as soon as another has gone.
jest.mock('@/core/platform/windowStack', () => ({ canStack: false, onceGone: (goOn) => goOn() }))
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)

// Views of the phone's own become plain ones that keep their properties: `fireEvent(getByTestId('WebView'), 'load', …)`.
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

// Said by navigation, animations and lists, whose ends no test waits for.
const noise =
  /^InteractionManager has been deprecated|^Non-serializable values|^An update to (StackView|Animated\S*|VirtualizedList|ForwardRef\(BaseNavigationContainer\)) inside a test/
for (const level of ['error', 'warn']) {
  const tell = console[level]
  console[level] = (first, ...more) => noise.test(String(first).replace('%s', more[0])) || tell(first, ...more)
}
