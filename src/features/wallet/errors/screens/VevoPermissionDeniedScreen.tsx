import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { LockIcon } from '@/core/components/icons/drawings'
import type { ROUTE_VEVO_PERMISSION_DENIED } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { WalletIllustration } from '../../shared/pictures'

export default function VevoPermissionDeniedScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_VEVO_PERMISSION_DENIED>) {
  const { t } = useTranslation()
  return (
    <ResultPage
      picture={<WalletIllustration sign={<LockIcon />} />}
      title={route.params.heading}
      text={route.params.message}
      action={{ label: t('vevo.sendMoney.payByMobileNo.gotIt'), onPress: () => navigation.goBack() }}
    />
  )
}
