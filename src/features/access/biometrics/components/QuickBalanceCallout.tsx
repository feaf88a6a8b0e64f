import { useTranslation } from 'react-i18next'
import { CallOutCard } from '@/core/components'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { WalletIcon } from '@/core/components/icons/drawings'

/** Offers a look at the balances without a sign-in. */
export function QuickBalanceCallout({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation()
  return (
    <CallOutCard
      themeVariant="accent"
      title={t('biometric.quickBalance.heading')}
      desc={t('biometric.quickBalance.subHeading')}
      leftIconProps={{ component: WalletIcon }}
      analyticsId={ClickEventCodes.QUICK_BALANCE}
      onPress={onPress}
    />
  )
}
