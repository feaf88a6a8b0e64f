import { StackActions } from '@react-navigation/native'
import { Platform } from 'react-native'
import { useDispatch } from 'react-redux'
import { AndroidDeviceType } from '@/core/device/deviceInfo'
import { getNestedNavigators } from '@/core/navigation/deepLinks'
import { NAVIGATOR_POST_LOGIN, ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { requestPushPermission } from '@/core/platform/push'
import { clearDeepLinkObj, firebaseTokenListener, setNotificationPermissionVisibility } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'

/** Asks a newly signed-in customer once whether the bank may send notifications, and then lets them in. */
export function useNotificationPermission(navigation: Pick<Navigation, 'dispatch'>) {
  const dispatch = useDispatch()
  const { deeplinkInitialObj, notificationPermissionToBeDisplayed } = useAppSelector((state) => state.app.setup)
  const { androidDeviceType } = useAppSelector((state) => state.device)
  const register = useAppSelector((state) => state.notification.register)

  const land = () => {
    if (!deeplinkInitialObj?.journey) {
      navigation.dispatch(StackActions.replace(NAVIGATOR_POST_LOGIN, { screen: ROUTE_DASHBOARD }))
      return
    }
    navigation.dispatch(StackActions.replace(deeplinkInitialObj.journey, getNestedNavigators(deeplinkInitialObj)))
    dispatch(clearDeepLinkObj())
  }

  return {
    /** Phones with Huawei's services get no push messages from the bank. */
    checkIfPermissionDialogRequired:
      androidDeviceType !== AndroidDeviceType.HMS_DEVICE && notificationPermissionToBeDisplayed,
    setPermissionDisplayed: () => {
      dispatch(setNotificationPermissionVisibility())
    },
    requestNotificationPermission: () => {
      if (Platform.OS !== 'ios') dispatch(firebaseTokenListener())
      // The customer goes on whatever the answer is.
      requestPushPermission().catch(() => undefined)
      land()
    },
    declinePermissionDirectly: land,
    notificationRegisterResponse: register,
  }
}
