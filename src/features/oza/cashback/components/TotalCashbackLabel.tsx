import { useTranslation } from 'react-i18next'
import { Skeleton, Text } from '@/core/components'
import { useAppSelector } from '@/core/state/useAppSelector'
import { formatNumber } from '@/core/utils/amounts'
import { CashbackCalculationStatus } from '../campaign'

/** What the customer has earned with all products, once each has told. */
export function TotalCashbackLabel({ currency = 'AED' }: { currency?: string }) {
  const { t } = useTranslation()
  const { status, totalCashbackValue = 0 } = useAppSelector(
    (state) => state.offersDashboard.earlyBirdCashback.totalCashback,
  )
  if (status !== CashbackCalculationStatus.CALCULATED) return <Skeleton layout={[{ width: 120, height: 20 }]} />
  return (
    <Text variant="subtitle1" color="#ffffff">
      {`${currency}\u00a0${formatNumber(totalCashbackValue)}`} {t('codes.oza.earlyBirdCashback.cashback')}
    </Text>
  )
}
