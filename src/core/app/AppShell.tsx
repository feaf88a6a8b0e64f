import { NavigationContainer } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StatusBar, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { logFirebaseEvent } from '@/core/analytics/providers/firebase'
import { showInAppMessages } from '@/core/analytics/providers/moengage'
import { useAnalyticsErrorReporter } from '@/core/analytics/useAnalyticsErrorReporter'
import { Banner } from '@/core/components/banners/Banner'
import { BannerVariant } from '@/core/components/banners/looks'
import { OverlayHost } from '@/core/components/banners/Overlay'
import { Prompts } from '@/core/components/sheets/Prompts'
import { getFirstTime } from '@/core/device/deviceInfo'
import { StartupGate } from '@/core/device/StartupGate'
import { AppErrorBoundary } from '@/core/gates/AppErrorBoundary'
import { MaintenanceGate } from '@/core/gates/MaintenanceGate'
import { NetworkGate } from '@/core/gates/NetworkGate'
import { isRightToLeft } from '@/core/i18n/texts'
import { listenToBackKey } from '@/core/navigation/backKey'
import { pressBackKey } from '@/core/navigation/backPresses'
import { noteSceneChange, noteTap } from '@/core/navigation/doublePress'
import { forgetKeptLink, linking } from '@/core/navigation/linking'
import { isSignInComplete, setTopLevelNavigator } from '@/core/navigation/navigationService'
// Imported here and not with the first link, because it tracks when the app was last resumed.
import '@/core/navigation/openWhenFree'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { reportUnhandled } from '@/core/navigation/reportUnhandled'
import { hideSplash } from '@/core/platform/splash'
import { noteTouch } from '@/core/platform/phoneWindow'
import { selectSessionInfo } from '@/core/session/useSession'
import { checkAppUpdate, setFirstTime } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { ThemeProvider } from '@/core/theme/theme'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { whenIdle } from '@/core/utils/whenIdle'
import { AppIconUpdater } from '@/themes/AppIconUpdater'
import { getSelectedTheme } from '@/themes/selectTheme'
import { loadDevTools } from './development'
import { RootStackNavigator } from './RootStackNavigator'
import { useScreenReports } from './useScreenReports'

const FeedbackSlideUp = lazyComponent(() =>
  import('@/core/feedback/FeedbackSlideUp').then((module) => module.FeedbackSlideUp),
)
const SuspendedUserModal = lazyComponent(() =>
  import('@/core/gates/SuspendedUserModal').then((module) => module.SuspendedUserModal),
)
const CommunicationPreferencePopupGate = lazyComponent(() =>
  import('@/features/profile/communication/components/CommunicationPreferencePopupGate').then(
    (module) => module.CommunicationPreferencePopupGate,
  ),
)

/**
 * Android may recreate the app's window while JavaScript keeps running, e.g. after a change of the font size or the
 * launcher icon. A signed-in customer then gets the home, and not a step of a journey whose order may have been sent.
 */
let wasSignInComplete = false

/** Milliseconds until the update check, so that it doesn't slow down the first screen. */
const UPDATE_CHECK_DELAY = 2000

/** Everything around the screens: the navigation container, the theme, the gates and the overlays. */
export function AppShell() {
  const dispatch = useDispatch()
  const setup = useAppSelector((state) => state.app.setup)
  const isAppReady = useAppSelector((state) => state.device.isAppReady)
  const feedback = useAppSelector((state) => state.commonState.feedbackSummary.response)
  const isSuspended = useAppSelector(selectSessionInfo).notActive
  const { autoShow, showModal } = useAppSelector((state) => state.commonState.suspendedUser)
  const hasSession = useAppSelector((state) => Boolean(state.auth.sessionInfo.selectedItem))
  const { reportScreen, startReports } = useScreenReports()
  useAnalyticsErrorReporter()

  useEffect(() => {
    getFirstTime().then((flag) => dispatch(setFirstTime(flag)))
    forgetKeptLink()
  }, [dispatch])

  useEffect(() => {
    if (!isAppReady) return
    hideSplash()
    showInAppMessages()
  }, [isAppReady])

  useEffect(() => listenToBackKey(pressBackKey), [])

  const [initialState] = useState(() => (wasSignInComplete ? { routes: [{ name: ROUTE_DASHBOARD }] } : undefined))

  const onReady = () => {
    startReports()
    whenIdle().then(loadDevTools)
    setTimeout(() => dispatch(checkAppUpdate()), UPDATE_CHECK_DELAY)
  }

  const direction = isRightToLeft(setup.lang) ? 'rtl' : 'ltr'
  return (
    <NavigationContainer
      ref={setTopLevelNavigator}
      linking={linking}
      direction={direction}
      documentTitle={{ enabled: false }}
      onUnhandledAction={reportUnhandled}
      onReady={onReady}
      onStateChange={() => {
        noteSceneChange()
        wasSignInComplete = isSignInComplete()
        reportScreen()
      }}
      initialState={initialState}
    >
      {/* In a browser `start` and `end` follow the direction of the surrounding view. */}
      <View style={{ flex: 1 }} {...{ dir: direction }} onTouchStart={noteTouch} onTouchEnd={noteTap}>
        {/* Android's default icons are white. A page with a dark top sets light icons while it is focused. */}
        <StatusBar barStyle="dark-content" />
        <ThemeProvider theme={getSelectedTheme(setup)}>
          <OverlayHost>
            <AppErrorBoundary>
              <NetworkGate>
                <MaintenanceGate>
                  <StartupGate>
                    <Banner duration={5} variant={BannerVariant.ERROR} dismissable />
                    {hasSession && <CommunicationPreferencePopupGate />}
                    <AppIconUpdater />
                    <RootStackNavigator />
                    <Prompts />
                    {feedback && (
                      <FeedbackSlideUp
                        showFeedback={feedback.isFeedbackVisible ?? false}
                        feedbackId={feedback.feedbackId ?? ''}
                        logger={logFirebaseEvent}
                      />
                    )}
                    {isSuspended && <SuspendedUserModal showModal={autoShow || showModal} />}
                  </StartupGate>
                </MaintenanceGate>
              </NetworkGate>
            </AppErrorBoundary>
          </OverlayHost>
        </ThemeProvider>
      </View>
    </NavigationContainer>
  )
}
