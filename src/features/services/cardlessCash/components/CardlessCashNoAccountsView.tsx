import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'

export function CardlessCashNoAccountsView() {
  const { t } = useTranslation()
  return (
    <EmptyState
      title={t('cardlessCash.noAccounts.title')}
      text={t('cardlessCash.noAccounts.subtitle')}
      action={{ label: t('lable.backToDashBoard'), onPress: backToDashboard }}
    />
  )
}
