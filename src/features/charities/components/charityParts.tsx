import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ListRow, ProgressBar, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useRead } from '@/core/state/useRead'
import { makeStyles } from '@/core/theme/theme'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { imageMap } from '@/features/bills/imageMap'
import { charityCause, charityName, currencyOf } from '../donating'
import { type Charity, charityGoal, charityPaid } from '../state'

export const charityIcon = ({ serviceTypeCode, organization }: Charity) =>
  imageMap(serviceTypeCode) ?? imageMap(organization) ?? imageMap('CharityLanding')

export function CharityRow({ charity, onPress }: { charity: Charity; onPress?: () => void }) {
  const { t } = useTranslation()
  return (
    <ListRow
      left={charityIcon(charity)}
      title={charityName(t, charity)}
      text={charityCause(t, charity)}
      onPress={onPress}
    />
  )
}

/** A charity's progress and the customer's own donations. Missing amounts are left out. */
export function CharityProgress({ charity }: { charity: Charity }) {
  const { t } = useTranslation()
  const { panel } = useStyles()
  const { goalAmount = 0, raisedAmount } = useRead(charityGoal, { accountNumber: charity.accountNumber }).response ?? {}
  const { paidAmount } = useRead(charityPaid, { serviceTypeCode: charity.serviceTypeCode }).response ?? {}
  const money = (amount: number) => getCurrencyFormattedString(amount, currencyOf(charity))
  const hasProgress = goalAmount > 0 && raisedAmount !== undefined
  if (!hasProgress && !paidAmount) return null
  return (
    <View style={panel}>
      {hasProgress && (
        <>
          <Text variant="paragraph5">
            {t('charity.raised', { raised: money(raisedAmount), goal: money(goalAmount) })}
          </Text>
          <ProgressBar progress={raisedAmount / goalAmount} backgroundColor="#ffffff" />
        </>
      )}
      {!!paidAmount && <Text variant="subtitle3">{t('charity.youHaveGiven', { amount: money(paidAmount) })}</Text>}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    panel: {
      gap: spacing.sm,
      padding: spacing.md,
      borderRadius: radius.md,
      backgroundColor: theme.get('primary', 0.1),
    },
  }),
)
