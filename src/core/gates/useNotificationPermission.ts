import { Platform } from 'react-native'
import { useDispatch } from 'react-redux'
import { AndroidDeviceType } from '@/core/device/deviceInfo'
import { completeSignIn } from '@/core/navigation/linking'
import { requestPushPermission } from '@/core/platform/push'
import { firebaseTokenListener, setNotificationPermissionVisibility } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'

/** Asks once, during a sign-in, whether the bank may send notifications, and then completes the sign-in. */
export function useNotificationPermission() {
  const dispatch = useDispatch()
  const { notificationPermissionToBeDisplayed } = useAppSelector((state) => state.app.setup)
  const { androidDeviceType } = useAppSelector((state) => state.device)
  const register = useAppSelector((state) => state.notification.register)

  return {
    /** Phones with Huawei's services get no push messages from the bank. */
    checkIfPermissionDialogRequired:
      androidDeviceType !== AndroidDeviceType.HMS_DEVICE && notificationPermissionToBeDisplayed,
    setPermissionDisplayed: () => {
      dispatch(setNotificationPermissionVisibility())
    },
    requestNotificationPermission: () => {
      // The sign-in continues with either choice. On Android the push token must be fetched now; iOS reports it.
      requestPushPermission().then(
        () => Platform.OS !== 'ios' && dispatch(firebaseTokenListener()),
        () => undefined,
      )
      completeSignIn()
    },
    declinePermissionDirectly: completeSignIn,
    notificationRegisterResponse: register,
  }
}
