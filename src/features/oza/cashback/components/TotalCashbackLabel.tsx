import { useTranslation } from 'react-i18next'
import { useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { Skeleton, Text } from '@/core/components'
import { formatNumber } from '@/core/utils/amounts'
import { CashbackCalculationStatus } from '../campaign'

/** What the customer has earned with all products, once each has told. */
export function TotalCashbackLabel({ currency = 'AED' }: { currency?: string }) {
  const { t } = useTranslation()
  const { status, totalCashbackValue = 0 } = useSelector(
    (state: RootState) => state.offersDashboard.earlyBirdCashback.totalCashback,
  )
  if (status !== CashbackCalculationStatus.CALCULATED) return <Skeleton layout={[{ width: 120, height: 20 }]} />
  return (
    <Text variant="subtitle1" color="#ffffff">
      {currency} {formatNumber(totalCashbackValue)} {t('codes.oza.earlyBirdCashback.cashback')}
    </Text>
  )
}
