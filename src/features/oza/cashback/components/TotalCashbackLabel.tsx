import { useTranslation } from 'react-i18next'
import { Skeleton, Text } from '@/core/components'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { formatNumber } from '@/core/utils/amounts'
import { CashbackCalculationStatus } from '../campaign'

/** The cashback earned with all products. Shown once every product has reported its part. */
export function TotalCashbackLabel({ currency = 'AED' }: { currency?: string }) {
  const { t } = useTranslation()
  const total = useAppSelector((state) => state.offersDashboard.earlyBirdCashback.totalCashback)
  const lastTotal = useLast(total.status === CashbackCalculationStatus.CALCULATED && total)
  if (!lastTotal) return <Skeleton layout={[{ width: 120, height: 20 }]} />
  return (
    <Text variant="subtitle1" color="#ffffff">
      {`${currency}\u00a0${formatNumber(lastTotal.totalCashbackValue)}`} {t('codes.oza.earlyBirdCashback.cashback')}
    </Text>
  )
}
