import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { OutlinedCard, ProductType, Text, ThemedTag } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_PRODUCT_INFO_VIEW } from '@/core/navigation/routeNames'
import { type Navigate, useNavigation } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { rateText } from '../rates'
import type { BoostDeposit } from '../types'
import { GroupAvatar } from './GroupAvatar'

export const openDeposit = ({ navigate }: Navigate, productDetails: object) =>
  navigate(ROUTE_PRODUCT_INFO_VIEW, { productDetails, productType: ProductType.Deposit, productSubType: '' })

export function BoostDepositCard({ deposit }: { deposit: BoostDeposit }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { groupName, availableBalance, currency, dealReferenceNumber, actualRate } = deposit
  return (
    <OutlinedCard row onPress={() => openDeposit(navigation, deposit)}>
      <GroupAvatar {...deposit} />
      <View style={styles.words}>
        <Text variant="subtitle3" numberOfLines={1}>
          {groupName}
        </Text>
        <Text variant="subtitle2Bold">{getCurrencyFormattedString(availableBalance, currency)}</Text>
        <View style={styles.line}>
          <Text variant="paragraph5" grey>
            {dealReferenceNumber}
          </Text>
          {actualRate !== undefined && (
            <ThemedTag>
              {t('codes.oza.boost.dashboard.deposits.interestRate', { rate: rateText(actualRate) })}
            </ThemedTag>
          )}
        </View>
      </View>
    </OutlinedCard>
  )
}

const styles = StyleSheet.create({
  words: { flex: 1 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
  },
})
