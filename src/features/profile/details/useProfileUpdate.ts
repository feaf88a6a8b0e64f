import { useTranslation } from 'react-i18next'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_PROFILE } from '@/core/navigation/routeNames'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { type ProfileChange, profileUpdate } from './state'

/** Sends a change with a one-time password, then shows the success on the details screen. */
export function useProfileUpdate() {
  const { t } = useTranslation()
  const { sendWithCode } = useOrderWithCode(profileUpdate, {
    onSuccess: () => navigate(ROUTE_PROFILE, { isUpdated: true }),
    lost: { navTo: ROUTE_PROFILE, btnText: t('updateProfile.backToDetails') },
  })
  return (change: ProfileChange) => sendWithCode(change, { header: { headerText: t('profile.tabs.details.title') } })
}
