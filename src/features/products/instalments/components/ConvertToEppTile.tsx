import { useTranslation } from 'react-i18next'
import { Text } from '@/core/components'
import type { CardDetails, Transaction } from '../../shared/types'
import { InvitationTile } from './InvitationTile'

type Props = {
  onPress?: () => void
  /** Unused: the tile looks the same for every purchase. */
  item?: Transaction
  card?: CardDetails
}

/** Offers to repay a purchase in instalments. */
export function ConvertToEppTile({ onPress = () => {} }: Props) {
  const { t } = useTranslation()
  return (
    <InvitationTile onPress={onPress}>
      <Text variant="caption1">{t('global.convertThisToEasyPaymentPlan')}</Text>
      <Text variant="paragraph5" grey>
        {t('global.termsConditionsApply')}
      </Text>
    </InvitationTile>
  )
}
