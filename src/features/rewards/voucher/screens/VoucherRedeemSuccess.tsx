import { StyleSheet, View } from 'react-native'
import { Section, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { textsIn, translate } from '@/core/i18n/texts'
import { Reference } from '@/core/journey/ReceiptPage'
import { ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCMSidByFeature } from '@/core/network/cms/cmsRecords'
import { getFormattedDate } from '@/core/utils/dates'
import {
  FETCH_REWARDS_VOUCHER_SUCCESS_CONTENT,
  FETCH_REWARDS_VOUCHERS_SUCCESS_IMP_KEYS_LIST,
  RewardFeatureTypes,
  useChildren,
  useContent,
} from '../../shared/content'
import { Redeemed } from '../../shared/results'
import { RewardsGiftCard } from '../../shared/RewardsGiftCard'
import { worthOf } from '../voucherTexts'

const text = textsIn('productRewards.voucherRedeem')

export default function VoucherRedeemSuccess({ route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS>) {
  const { voucherData, rate, data } = route.params
  const content = useContent(FETCH_REWARDS_VOUCHER_SUCCESS_CONTENT, voucherData.id).response
  const { items: notes } = useChildren(
    FETCH_REWARDS_VOUCHERS_SUCCESS_IMP_KEYS_LIST,
    getCMSidByFeature(content?.children, RewardFeatureTypes.successImpKeys),
  )
  const words =
    data.transactionComplete === false
      ? { title: text('success.pendingTitle'), text: text('success.pendingDesc') }
      : { title: text('success.title'), text: content?.successDescription }
  return (
    <Redeemed data={data} button={translate('common.done')} {...words}>
      <RewardsGiftCard
        voucher={voucherData}
        title={voucherData.title}
        figure={worthOf(rate)}
        orvanaCostText={data.expiryDate && text('success.validUntil', { date: getFormattedDate(data.expiryDate) })}
      />
      {!!data.voucherCode && <Reference reference={data.voucherCode} label={text('success.code')} />}
      {notes.length > 0 && (
        <Section title={content?.successImpKeysTitle} gap="sm">
          {notes.map(({ id, title }) => (
            <View key={id} style={styles.note}>
              <Text grey>•</Text>
              <Text grey wrap>
                {title}
              </Text>
            </View>
          ))}
        </Section>
      )}
    </Redeemed>
  )
}

const styles = StyleSheet.create({ note: { flexDirection: 'row', gap: spacing.sm } })
