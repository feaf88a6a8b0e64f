import { useTranslation } from 'react-i18next'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { CallOutCard } from '@/core/components/cards/CallOutCard'
import { EyeIcon } from '@/core/components/icons/drawings'

/** The texts are white, so the card is translucent on the dark background. */
const veil = 'rgba(255, 255, 255, 0.14)'

/** Opens the balances without a sign-in. */
export function QuickBalanceCallout({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation()
  return (
    <CallOutCard
      title={t('biometric.quickBalance.heading')}
      desc={t('biometric.quickBalance.subHeading')}
      leftIconProps={{ component: EyeIcon, iconProps: { bgcolour: veil, size: 20 } }}
      bgColor={veil}
      flat
      rightIcon={false}
      themeVariant="accent"
      analyticsId={ClickEventCodes.QUICK_BALANCE}
      onPress={onPress}
    />
  )
}
