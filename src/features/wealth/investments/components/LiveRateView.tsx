import { useTranslation } from 'react-i18next'
import { ListRow } from '@/core/components'
import { InvestmentIcon } from '@/core/components/icons/drawings'
import { rateText } from '@/core/utils/amounts'

type Props = { rate: number; currency: string; accountCurrency: string }

/** Renders nothing if both accounts have the same currency. */
export function LiveRateView({ rate, currency, accountCurrency }: Props) {
  const { t } = useTranslation()
  if (currency === accountCurrency) return null
  return (
    <ListRow
      icon={<InvestmentIcon />}
      title={rateText(currency, rate, accountCurrency)}
      text={t('products.investmentDetails.gold.buy.liveRate')}
    />
  )
}
