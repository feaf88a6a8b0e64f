import { createDrawerNavigator, type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer'
import { useTranslation } from 'react-i18next'
import { useWindowDimensions, View } from 'react-native'
import {
  BIOMETRIC_SIGNIN,
  NAVIGATOR_PRE_LOGIN,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_NEW_OR_EXISTING_USER_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { Screen } from '@/core/navigation/screens'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { Language } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { whenIdle } from '@/core/utils/whenIdle'
import WelcomeScreen from '@/features/access/landing/screens/WelcomeScreen'
import { dropUnfinishedSignIn } from '@/features/access/session/dropUnfinishedSignIn'
import { useEndOfApplications } from '@/features/access/session/useEndOfApplications'
import BioLoginScreen from '@/features/access/signIn/screens/BioLoginScreen'
import UsernameLoginScreen from '@/features/access/signIn/screens/UsernameLoginScreen'
// Imported here and not with the lazy menu, because new texts render all open screens again.
import '@/features/access/texts'

const Drawer = createDrawerNavigator()

const PreLoginDrawerMenu = lazyComponent(async () => {
  await whenIdle()
  return (await import('@/features/access/landing/components/PreLoginDrawerMenu')).PreLoginDrawerMenu
})

// Hides the closed menu after its animation. In a browser the keyboard could still focus it and scroll it into view.
const hidden = { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '300ms' } as object

function Menu(props: DrawerContentComponentProps) {
  const isOpen = useDrawerStatus() === 'open'
  return (
    <View style={[{ flex: 1 }, !isOpen && hidden]}>
      <PreLoginDrawerMenu {...props} />
    </View>
  )
}

/** The first screen of the app: the welcome page or the sign-in that is set up on this phone, with a menu. */
export default function PreLoginDrawer({ route }: ScreenProps<typeof NAVIGATOR_PRE_LOGIN>) {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  const lang = useAppSelector((state) => state.app.setup.lang)
  const first = useAppSelector(({ device }) => {
    if (device.info.firstTime) return ROUTE_NEW_OR_EXISTING_USER_SCREEN
    return device.biometrics.registered ? BIOMETRIC_SIGNIN : ROUTE_LOGIN_SETUP_USERNAME
  })
  useOnFocus(dropUnfinishedSignIn)
  useEndOfApplications()
  return (
    // The closed menu is beside the page, and would make the page wider in a browser.
    <View style={{ flex: 1, overflow: 'hidden' }}>
      <Drawer.Navigator
        initialRouteName={route.params?.screenName || first}
        screenOptions={{
          headerShown: false,
          drawerPosition: lang === Language.English ? 'right' : 'left',
          overlayAccessibilityLabel: t('common.close'),
          drawerStyle: { width: Math.min(Math.round(width * 0.86), 400) },
        }}
        drawerContent={(props) => <Menu {...props} />}
      >
        {/* Not lazy, because one of them is the first screen that the customer sees. */}
        <Drawer.Screen name={ROUTE_NEW_OR_EXISTING_USER_SCREEN} component={WelcomeScreen as Screen} />
        <Drawer.Screen name={BIOMETRIC_SIGNIN} component={BioLoginScreen as Screen} />
        <Drawer.Screen name={ROUTE_LOGIN_SETUP_USERNAME} component={UsernameLoginScreen as Screen} />
      </Drawer.Navigator>
    </View>
  )
}
