import { useTranslation } from 'react-i18next'
import { ListRow } from '@/core/components'
import { ROUTE_SECURITIES_DETAIL } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { formatNumber, getCurrencyFormattedString } from '@/core/utils/amounts'
import { type HoldingDetail, holdingName, valueOf } from '../holdings'

/** A fund, bond or share. A press opens its details. */
export function HoldingRow(detail: HoldingDetail) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const quantity = formatNumber(detail.item.quantity ?? detail.item.unitsAmountInvested)
  return (
    <ListRow
      title={holdingName(detail) ?? t('velmoraSecurities.name')}
      text={quantity && t('velmoraSecurities.quantityOf', { quantity })}
      value={getCurrencyFormattedString(...valueOf(detail))}
      onPress={() => navigation.navigate(ROUTE_SECURITIES_DETAIL, { detail })}
    />
  )
}
