import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { DocumentIcon, SettingsIcon } from '@/core/components/icons/drawings'
import { TabbedPage } from '@/core/components/layouts/TabbedPage'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_VEVO_ACCEPT_LATEST_TNC, ROUTE_VEVO_SETTINGS } from '@/core/navigation/routeNames'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useResumeCount } from '@/core/session/useResumeCount'
import { useRead } from '@/core/state/useRead'
import { owesLatestTnc } from '../../sdk/errorCodes'
import { getVevoWalletBalance, getVevoWalletProfile } from '../../sdk/requests'
import { useVevoWalletData } from '../../shared/hooks'
import { WalletIllustration } from '../../shared/pictures'
import { VevoDashboardMainTab } from './VevoDashboardMainTab'
import { VevoTransactionList } from './VevoTransactionList'

export function VevoDashboard() {
  const { t } = useTranslation()
  // The history is refetched with each new balance, so that both match.
  const [balanceVersion, setBalanceVersion] = useState(0)
  const count = () => setBalanceVersion((before) => before + 1)
  const balance = useRead(getVevoWalletBalance, undefined, { onSuccess: count, onError: count })

  // Top-ups and withdrawals need the wallet's id, which the bank may not have.
  useRead(getVevoWalletProfile, undefined, { skip: Boolean(useVevoWalletData().walletId) })

  // The balance may have changed while another screen was focused.
  const hasBeenHere = useRef(false)
  useOnFocus(() => {
    if (hasBeenHere.current) balance.retry()
    hasBeenHere.current = true
  }, useResumeCount())

  if (owesLatestTnc(balance.error))
    return (
      <ResultPage
        picture={<WalletIllustration sign={<DocumentIcon />} />}
        title={t('vevo.newTerms.title')}
        text={t('vevo.newTerms.message')}
        action={{ label: t('vevo.newTerms.bottomCta'), onPress: () => navigate(ROUTE_VEVO_ACCEPT_LATEST_TNC) }}
      />
    )
  return (
    <TabbedPage
      title={t('vevo.dashboard.headerTitle')}
      onBack={false}
      headerRight={
        <HeaderButton label={t('vevo.settings.headerTitle')} onPress={() => navigate(ROUTE_VEVO_SETTINGS)}>
          <SettingsIcon />
        </HeaderButton>
      }
      tabs={[
        { label: t('vevo.dashboard.tab1.title'), content: <VevoDashboardMainTab balance={balance} /> },
        { label: t('vevo.dashboard.tab2.title'), content: <VevoTransactionList version={balanceVersion} /> },
      ]}
    />
  )
}
