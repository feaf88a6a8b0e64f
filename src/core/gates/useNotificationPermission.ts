import { Platform } from 'react-native'
import { useDispatch } from 'react-redux'
import { AndroidDeviceType } from '@/core/device/deviceInfo'
import { letIn } from '@/core/navigation/linking'
import { requestPushPermission } from '@/core/platform/push'
import { firebaseTokenListener, setNotificationPermissionVisibility } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'

/** Asks a newly signed-in customer once whether the bank may send notifications, and then lets them in. */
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
      // The customer goes on whatever the answer is. Android gives a token after it, an iPhone reports one by itself.
      requestPushPermission().then(
        () => Platform.OS !== 'ios' && dispatch(firebaseTokenListener()),
        () => undefined,
      )
      letIn()
    },
    declinePermissionDirectly: letIn,
    notificationRegisterResponse: register,
  }
}
