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
// Right now and not when the menu is first drawn: screens that are open by then would have to be drawn anew.
import '@/features/access/texts'

const Drawer = createDrawerNavigator()

const PreLoginDrawerMenu = lazyComponent(async () => {
  await whenIdle()
  return (await import('@/features/access/landing/components/PreLoginDrawerMenu')).PreLoginDrawerMenu
})

// Once the menu has slid away. In a browser the keyboard would still reach it, and pull it into sight.
const outOfReach = { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '300ms' } as object

function Menu(props: DrawerContentComponentProps) {
  const isOpen = useDrawerStatus() === 'open'
  return (
    <View style={[{ flex: 1 }, !isOpen && outOfReach]}>
      <PreLoginDrawerMenu {...props} />
    </View>
  )
}

/** The first screen of the app: whichever way this phone's customer signs in, with a menu beside it. */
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
    // The closed menu lies beside the page; a browser would make the page that much wider.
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
        {/* One of them is the first that the customer sees: none waits for code. */}
        <Drawer.Screen name={ROUTE_NEW_OR_EXISTING_USER_SCREEN} component={WelcomeScreen as Screen} />
        <Drawer.Screen name={BIOMETRIC_SIGNIN} component={BioLoginScreen as Screen} />
        <Drawer.Screen name={ROUTE_LOGIN_SETUP_USERNAME} component={UsernameLoginScreen as Screen} />
      </Drawer.Navigator>
    </View>
  )
}
