import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_BOOST_MAKE_DEPOSIT_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { whyNoDeposit } from '../deposits'
import { useBoostConfig } from '../useBoostConfig'

export default function DepositError({ route }: ScreenProps<typeof ROUTE_BOOST_MAKE_DEPOSIT_ERROR>) {
  const { t } = useTranslation()
  const { userContribution = 0, currentGroupAmount = 0 } = route.params ?? {}
  const reason = whyNoDeposit(useBoostConfig(), userContribution, currentGroupAmount) ?? 'errorMsg'
  return (
    <ResultPage
      variant="warning"
      title={t('codes.oza.boost.depositError.header')}
      text={t(`codes.oza.boost.depositError.${reason}`)}
      action={{ label: t('codes.oza.boost.depositError.footer'), onPress: backToDashboard }}
    />
  )
}
