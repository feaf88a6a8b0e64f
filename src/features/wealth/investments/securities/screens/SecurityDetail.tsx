import { useTranslation } from 'react-i18next'
import { LineSeparator, Page } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ROUTE_SECURITIES_DETAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { type Amount, formatCurrency, formattedNumber, getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { entriesOf } from '@/core/utils/records'
import { PRODUCT_TYPE } from '../../investmentConstants'
import { type HoldingDetail, holdingName, SecurityType, valueOf } from '../holdings'

/** The figures of a holding in display order, by the last part of their label keys. */
function figuresOf(detail: HoldingDetail) {
  const { item, type, investmentType } = detail
  const value = getCurrencyFormattedString(...valueOf(detail))
  // A share's price has three decimals, also in dirhams.
  const price = (amount: Amount) => formatCurrency(amount, undefined)
  const day = (date?: string) => date && getFormattedDate(date)
  if (type !== SecurityType.Others)
    return {
      'equityLocalDetail.lastmarketPrice': price(item.lastPrice),
      'equityLocalDetail.marketValue': value,
      'equityLocalDetail.quantity': String(item.quantity ?? ''),
      'equityLocalDetail.availableQuantity': String(item.availableQuantity ?? ''),
      'equityLocalDetail.marketPrice': price(item.marketPrice),
    }
  return {
    'bondDetail.latestNetAssetValue': value,
    'bondDetail.asOfDate': day(item.asOnDate),
    'bondDetail.originalInvestment': getCurrencyFormattedString(item.investmentAmount, item.currency),
    'bondDetail.currentNetAsset': price(item.currentNAV),
    'bondDetail.units': formattedNumber(item.unitsAmountInvested),
    'bondDetail.coupon': item.coupon,
    ...(investmentType === PRODUCT_TYPE.BONDS && { 'bondDetail.maturityDate': day(item.maturityDate) }),
  }
}

export default function SecurityDetail({ route }: ScreenProps<typeof ROUTE_SECURITIES_DETAIL>) {
  const { t } = useTranslation()
  const { detail } = route.params
  const rows = entriesOf(figuresOf(detail)).map(([key, value]) => ({
    label: t(`velmoraSecurities.${key}`),
    value: value || '-',
  }))
  return (
    <Page title={holdingName(detail) ?? t('velmoraSecurities.name')}>
      <ReviewList rows={rows.slice(0, 2).map((row, at) => ({ ...row, strong: at === 0 }))} />
      <LineSeparator />
      <ReviewList rows={rows.slice(2)} />
    </Page>
  )
}
