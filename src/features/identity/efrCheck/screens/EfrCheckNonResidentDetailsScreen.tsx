import { useTranslation } from 'react-i18next'
import type { ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CheckDone } from '../components/CheckDone'

export default function EfrCheckNonResidentDetailsScreen({
  route,
}: ScreenProps<typeof ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS>) {
  const { t } = useTranslation()
  return (
    <CheckDone
      {...route.params}
      title={t('efrCheck.nonResidentDetails.header')}
      text={t('efrCheck.nonResidentDetails.info')}
    />
  )
}
