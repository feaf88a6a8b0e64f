import { useTranslation } from 'react-i18next'
import { ListRow } from '@/core/components'
import { InvestmentIcon } from '@/core/components/icons/drawings'
import { rateText } from '@/core/utils/amounts'

type Props = { rate: number; currency: string; accountCurrency: string }

/** Between accounts in one currency there is no rate to tell. */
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
