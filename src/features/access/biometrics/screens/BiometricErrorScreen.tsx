import { useTranslation } from 'react-i18next'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { Link, ResultPage } from '@/core/components'
import { ROUTE_MANAGE_DEVICES } from '@/core/navigation/routeNames'
import { getApiError } from '@/core/utils/errorTexts'
import { MAX_DEVICES_ALLOWED } from '../../shared/types'
import type { BiometricScreenProps } from '../usage'
import { useWayOn } from '../useWayOn'

/** This phone couldn't be registered for biometric sign-in: the bank refused, or the customer has too many devices. */
export default function BiometricErrorScreen({ navigation, route }: BiometricScreenProps) {
  const { info, biometricVariant } = route.params ?? {}
  const { t } = useTranslation()
  const goOn = useWayOn(biometricVariant)
  const refused = info?.error && getApiError(t, info.error, 'biometric')
  return (
    <ResultPage
      variant="warning"
      title={refused ? refused.errorMsg : t('codes.feCodes.FE-BIO-MAX', { maxNumber: MAX_DEVICES_ALLOWED })}
      text={refused ? refused.errorSubText : t('codes.feCodes.FE-BIO-MAX-subtext')}
      action={{ label: t('codes.apiCodes.biometric-btntext'), onPress: goOn }}
    >
      <Link
        center
        text={t('global.manageDevices')}
        analyticsId={ClickEventCodes.MANAGE_DEVICES}
        // After a refusal, Back from there leads to the setup for another try, not to this message.
        onPress={() => (refused ? navigation.replace(ROUTE_MANAGE_DEVICES) : navigation.navigate(ROUTE_MANAGE_DEVICES))}
      />
    </ResultPage>
  )
}
