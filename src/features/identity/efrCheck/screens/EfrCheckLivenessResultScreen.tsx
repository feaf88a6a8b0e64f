import { useTranslation } from 'react-i18next'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import type { ROUTE_EFR_CHECK_LIVELINESS_RESULT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { IdentityAnimation } from '../../shared/IdentityAnimation'
import { CheckDone } from '../components/CheckDone'

export default function EfrCheckLivenessResultScreen({ route }: ScreenProps<typeof ROUTE_EFR_CHECK_LIVELINESS_RESULT>) {
  const { t } = useTranslation()
  return (
    <CheckDone
      {...route.params}
      picture={
        <IdentityAnimation name="OC_face-scanning-success" loop fallback={<StatusPicture variant="success" />} />
      }
      title={t('efrCheck.livenessCheck.success.heading')}
      text={t('efrCheck.livenessCheck.success.message')}
    />
  )
}
