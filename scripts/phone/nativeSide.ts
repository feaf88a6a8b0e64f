import { randomBytes } from 'node:crypto'
import { isDeepStrictEqual } from 'node:util'
import { androidExpoModules, androidModules } from './android'
import { FRIEND } from './friend'
import { insets, type Layout, type Placed } from './layout'
import { constants, quiet, type World } from './quiet'
import { faultsOf, type View } from './views'

type Callback = (...values: unknown[]) => void

/** Modules that only have to exist. If you add a package with native code, add its modules here. */
const silent = `
  AccessibilityManager Appearance BlobModule ExceptionsManager FileReaderModule ImageLoader KeyboardObserver
  LinkingManager NativeDOMCxx NativeReactNativeFeatureFlagsCxx RNCWebViewModule RNGestureHandlerModule RNMapsAirModule
  RNWatch SoundManager`
const silentOfExpo = `
  ExpoApplication ExpoAsset ExpoAudio ExpoFontLoader ExpoLinearGradient ExpoLocalAuthentication
  ExpoLocation ExpoNotificationChannelManager ExpoNotificationsEmitter ExpoNotificationsHandlerModule
  ExpoPushTokenManager ExpoSplashScreen ExpoTrackingTransparency ExponentConstants FileSystem
  NotificationsServerRegistrationModule`
const allOf = (names: string) =>
  Object.fromEntries(
    names
      .trim()
      .split(/\s+/)
      .map((name) => [name, quiet()]),
  )

/** Receives the rendered views from the scripts, and sends them the events of views. */
function createRenderer({ place }: Layout, onDrawn: (views: View[]) => void) {
  const board = { views: [] as View[], placed: [] as Placed[], changedAt: 0, fire }
  let handleEvent: (handle: unknown, event: string, payload: object) => void
  function fire({ handle, tag }: View, event: string, payload: object = {}) {
    handleEvent(handle, event, { ...payload, target: tag })
  }

  let places = new Map<number, Placed>()
  let isWaiting = false
  function layOut() {
    isWaiting = false
    const before = places
    board.placed = place(board.views)
    places = new Map(board.placed.map((placed) => [placed.view.tag, placed]))
    for (const { view, layout } of board.placed) {
      if (isDeepStrictEqual(layout, before.get(view.tag)?.layout)) continue
      if (view.props.onLayout) fire(view, 'topLayout', { layout })
      if (view.name === 'RNCSafeAreaProvider') fire(view, 'topInsetsChange', { insets, frame: layout })
    }
  }

  function whenPlaced({ tag }: View, use: (placed: Placed) => void) {
    setTimeout(() => {
      const placed = places.get(tag)
      if (placed) use(placed)
    })
  }

  const clone = (view: View, children = [...view.children], props = {}): View => ({
    ...view,
    children,
    props: { ...view.props, ...props },
  })
  const fabric = quiet({
    createNode: (tag: number, name: string, _root: number, props: object, handle: unknown): View => ({
      ...{ tag, name, handle },
      props: { ...props },
      children: [],
    }),
    cloneNode: (view: View) => clone(view),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => clone(view, children),
    cloneNodeWithNewProps: (view: View, props: object) => clone(view, undefined, props),
    cloneNodeWithNewChildrenAndProps: (view: View, ...given: [View[], object] | [object]) =>
      given.length === 2 ? clone(view, ...given) : clone(view, [], given[0]),
    createChildSet: () => [],
    appendChild: (view: View, child: View) => void view.children.push(child),
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot(_root: number, views: View[]) {
      Object.assign(board, { views, changedAt: Date.now() })
      onDrawn(views)
      if (!isWaiting) setTimeout(layOut)
      isWaiting = true
    },
    registerEventHandler: (handler: typeof handleEvent) => void (handleEvent = handler),
    measure: (view: View, callback: Callback) =>
      whenPlaced(view, ({ layout, x, y }) => callback(layout.x, layout.y, layout.width, layout.height, x, y)),
    measureInWindow: (view: View, callback: Callback) =>
      whenPlaced(view, ({ layout, x, y }) => callback(x, y, layout.width, layout.height)),
  })
  return { board, fabric }
}

type Options = {
  /** The permissions that an Android app declares; undefined for an iPhone. */
  permissions?: string[]
  isArabic: boolean
  layout: Layout
  /** The contents of the app's storage and of the keychain. */
  stored: World
  secrets: World
  request: typeof fetch
  onProblem: (problem: string) => void
}

/** Installs a simulated native side of a phone, with as much of it as `checkPhone.ts` needs. */
export function installNativeSide(
  world: World,
  { permissions, isArabic, layout, stored, secrets, request, onProblem }: Options,
) {
  const android = permissions && { permissions, onProblem }
  const reported = new Set<string>()
  const { board, fabric } = createRenderer(layout, (views) => {
    for (const fault of faultsOf(views, Boolean(android))) {
      if (!reported.has(fault)) onProblem(fault)
      reported.add(fault)
    }
  })
  const { size } = layout
  const phone = { board, statusBar: 'default', waiting: 0 }
  const callable: World = {}

  let requests = 0
  async function send(id: number, { method, url, headers, data, responseType }: World) {
    const emit = (event: string, ...values: unknown[]) => callable.RCTDeviceEventEmitter().emit(event, [id, ...values])
    phone.waiting++
    try {
      const response = await request(url, { method, headers, body: data?.string || undefined })
      const body = Buffer.from(await response.arrayBuffer()).toString(responseType === 'text' ? 'utf8' : 'base64')
      emit('didReceiveNetworkResponse', response.status, Object.fromEntries(response.headers), url)
      emit('didReceiveNetworkData', body)
      emit('didCompleteNetworkResponse', null, false)
    } finally {
      phone.waiting--
    }
  }

  const sendRequest = (request: World, answer: (id: number) => void) => {
    answer(++requests)
    return send(requests, request)
  }
  /** Android passes the request as separate arguments, with its id and the headers as pairs. */
  const sendParts = (method: string, url: string, id: number, headers: [], data: object, responseType: string) =>
    send(id, { method, url, headers: Object.fromEntries(headers), data, responseType })

  /** The animation engine accepts any call and animates nothing. */
  const worklets = new Proxy({} as World, {
    get: (_, name: string) => (value: unknown) => (name.startsWith('create') ? { value } : undefined),
  })
  const animations = quiet({
    // If this existed, React Native would send Android's animation calls in batches.
    queueAndExecuteBatchedOperations: undefined,
    startAnimatingNode: (_id: number, _node: number, { toValue }: World, end: Callback) =>
      setTimeout(end, 0, { finished: true, value: toValue }),
  })
  const modules: World = {
    ...allOf(silent),
    AppState: constants({ initialAppState: 'active' }),
    DeviceInfo: constants({ Dimensions: { window: size, screen: size } }),
    I18nManager: constants({ isRTL: isArabic, doLeftAndRightSwapInRTL: true }),
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeIdleCallbacksCxx: quiet({
      requestIdleCallback: (run: Callback) => setTimeout(run, 0, { didTimeout: false, timeRemaining: () => 40 }),
    }),
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: quiet({ now: () => performance.now() }),
    Networking: quiet({ sendRequest: android ? sendParts : sendRequest }),
    PlatformConstants: constants({ osVersion: '18.4', interfaceIdiom: 'phone', reactNativeVersion: {} }),
    ReactNativeBlobUtil: constants({ DocumentDir: '/documents' }),
    ReanimatedModule: { installTurboModule: () => Object.assign(world, { __reanimatedModuleProxy: worklets }) },
    RNCAsyncStorage: quiet({
      multiGet: (names: string[], callback: Callback) =>
        callback(
          null,
          names.map((name) => [name, stored[name] ?? null]),
        ),
      multiSet: (pairs: [string, string][], callback: Callback) =>
        callback(Object.assign(stored, Object.fromEntries(pairs)) && null),
    }),
    RNCNetInfo: quiet({ getCurrentState: async () => ({ type: 'wifi', isConnected: true }) }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...size } } }),
    RNDeviceInfo: constants({}),
    RNGetRandomValues: { getRandomBase64: (length: number) => randomBytes(length).toString('base64') },
    SourceCode: constants({ scriptURL: 'file:///app.js' }),
    StatusBarManager: quiet({
      getConstants: () => ({ HEIGHT: insets.top }),
      setStyle: (style: string) => void (phone.statusBar = style),
    }),
    WorkletsModule: quiet({
      installTurboModule: () => Object.assign(world, { __workletsModuleProxy: worklets }),
    }),
    ...(android && androidModules(android)),
  }

  class NativeObject {
    addListener = () => ({ remove() {} })
  }
  const expoModules: World = {
    ...allOf(silentOfExpo),
    ExpoAlternateAppIcons: quiet({ getAppIconName: () => null }),
    ExpoContacts: quiet({
      requestPermissionsAsync: async () => ({ granted: true }),
      getContactsAsync: async () => ({ data: [FRIEND] }),
      // The picker was dismissed before, and doesn't open again.
      presentContactPickerAsync: () => Promise.reject(new Error('ERR_CONTACT_PICKING_IN_PROGRESS')),
    }),
    ExpoLocalization: quiet({ getLocales: () => [{ languageTag: isArabic ? 'ar-AE' : 'en-AE' }] }),
    ExpoNotificationPermissionsModule: quiet({ getPermissionsAsync: async () => ({ granted: true }) }),
    ExpoSecureStore: quiet({ getValueWithKeyAsync: async (name: string) => secrets[name] ?? null }),
    ...(android && androidExpoModules(android)),
  }

  Object.assign(world, {
    nativeFabricUIManager: fabric,
    nativeModuleProxy: modules,
    __turboModuleProxy: (name: string) => modules[name] ?? null,
    __nativeComponentRegistry__hasComponent: () => true,
    nativePerformanceNow: () => performance.now(),
    requestAnimationFrame: (run: Callback) => setTimeout(() => run(performance.now()), 0),
    cancelAnimationFrame: clearTimeout,
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$registerCallableModule: (name: string, make: () => unknown) => void (callable[name] = make),
    RN$handleException: (error: Error) => onProblem(error.stack ?? String(error)),
    expo: {
      modules: expoModules,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      ...{
        EventEmitter: NativeObject,
        NativeModule: NativeObject,
        SharedObject: NativeObject,
        SharedRef: NativeObject,
      },
    },
  })
  return phone
}
