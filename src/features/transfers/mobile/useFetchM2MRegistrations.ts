import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components'
import { NAVIGATOR_M2M_AFTER_REGISTRATION, NAVIGATOR_M2M_FIRST_TIME } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { fetchUserRegistration } from './state'

/**
 * Opens the transfers to mobile numbers, or the registration if the customer has none. `from` is the number of the
 * account whose page the customer came from.
 */
export function useFetchM2MRegistrations(from?: string) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { send, waiting } = useLazyRead(fetchUserRegistration, {
    onSuccess: ({ users }) =>
      navigation.isFocused() &&
      (users?.length
        ? navigation.navigate(NAVIGATOR_M2M_AFTER_REGISTRATION, { from })
        : navigation.navigate(NAVIGATOR_M2M_FIRST_TIME)),
    onError: () => errorFloatingMessage(dispatch, t('codes.apiCodes.CS-5000'), true),
  })
  return { open: () => void send(), waiting }
}
