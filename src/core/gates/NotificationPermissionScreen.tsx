import { useBackKey } from '@/core/components/headers/useBackKey'
import { BellIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { CHIP_SIZE, ICON_SIZE } from '@/core/components/icons/sizes'
import { LogoLoader } from '@/core/components/loaders/LogoLoader'
import { useOnMount } from '@/core/navigation/useOnMount'
import { PermissionPromptView, PermissionType } from './PermissionPromptView'
import { useNotificationPermission } from './useNotificationPermission'

/** Asks once after the first sign-in whether the bank may send notifications. */
export default function NotificationPermissionScreen() {
  const permission = useNotificationPermission()
  useOnMount(permission.setPermissionDisplayed)
  useBackKey(permission.declinePermissionDirectly)
  return (
    <>
      <PermissionPromptView
        id={PermissionType.NOTIFICATION}
        headerIcon={
          <Icon chip chipSize={CHIP_SIZE.XL} size={ICON_SIZE.XL}>
            <BellIcon />
          </Icon>
        }
        onPrimaryButtonPress={permission.requestNotificationPermission}
        onSecondaryButtonPress={permission.declinePermissionDirectly}
      />
      {permission.notificationRegisterResponse.loading && <LogoLoader />}
    </>
  )
}
