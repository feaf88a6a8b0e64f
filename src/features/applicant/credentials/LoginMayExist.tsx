import { useTranslation } from 'react-i18next'
import { ListRow } from '@/core/components'
import { UserIcon } from '@/core/components/icons/drawings'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import { useAuthCardJourney } from '@/features/access/registration/state'
import '../texts'

export const goToLogin = () => finishJourney(ROUTE_LOGIN_SETUP_USERNAME)

/**
 * Links to the sign-in after a lost response to the creation of a login, because the login may exist. Stays visible
 * while the customer retries.
 */
export function LoginMayExist() {
  const { t } = useTranslation()
  const { sentUsername: username } = useAuthCardJourney()
  if (!username) return null
  return (
    <ListRow
      icon={<UserIcon />}
      title={t('common.logIn')}
      text={t('applicant.credentials.mayExist', { name: username })}
      onPress={goToLogin}
    />
  )
}
