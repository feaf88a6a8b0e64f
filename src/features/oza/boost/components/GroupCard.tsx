import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { OutlinedCard, ProgressBar, Text, ThemedTag } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { aed } from '@/core/utils/amounts'
import { useToday } from '@/core/state/useToday'
import { daysUntil } from '@/core/utils/dates'
import { isClosed } from '../deposits'
import { rateText } from '../rates'
import type { Group } from '../types'
import { useBoostConfig } from '../useBoostConfig'
import { GroupAvatar } from './GroupAvatar'

/** Shows how much a group with this total needs for its next rate. */
export function RateProgress({ total, slabName }: { total: number; slabName?: string }) {
  const { t } = useTranslation()
  const { getInterestRateProgress, getNextInterestRateAndDeposit } = useBoostConfig(slabName)
  const next = getNextInterestRateAndDeposit(total)
  const reached = getInterestRateProgress(total)
  const nextTotal = total + (next?.deposit ?? 0)
  // The bank defines the bar's length at each rate. Between two rates it grows with the total.
  const progress = next ? reached + (getInterestRateProgress(nextTotal) - reached) * (total / nextTotal) : reached
  return (
    <View style={styles.progress}>
      <ProgressBar progress={progress} height={6} />
      <Text variant="paragraph5" grey>
        {next
          ? t('codes.oza.boost.group.nextRate', { amount: aed(next.deposit), rate: next.nextInterest })
          : t('codes.oza.boost.group.topRate')}
      </Text>
    </View>
  )
}

/** A summary of a group: members, total, rate and remaining time. */
export function GroupCard({ group, onPress }: { group: Group; onPress?: () => void }) {
  const { t } = useTranslation()
  const { groupCode, groupName = groupCode, memberCount, totalAmount, interestRate, expiryDate, slabName } = group
  const isOpen = !isClosed(group)
  const today = useToday()
  const days = expiryDate ? daysUntil(expiryDate, today) + 1 : 0
  const time = isOpen
    ? days > 0 && t('codes.oza.boost.group.daysLeft', { count: days })
    : t('codes.oza.boost.group.closed')
  const members = memberCount !== undefined && t('codes.oza.boost.group.members', { count: memberCount })
  return (
    <OutlinedCard onPress={onPress}>
      <View style={styles.row}>
        <GroupAvatar {...group} />
        <View style={styles.words}>
          <Text variant="subtitle2Bold">{groupName}</Text>
          <Text variant="paragraph5" grey>
            {[members, time].filter(Boolean).join(' · ')}
          </Text>
        </View>
      </View>
      <View style={[styles.row, styles.figures]}>
        {totalAmount !== undefined && (
          <View>
            <Text variant="paragraph5" grey>
              {t('codes.oza.boost.group.total')}
            </Text>
            <Text variant="subtitle1Bold">{aed(totalAmount)}</Text>
          </View>
        )}
        {interestRate !== undefined && totalAmount !== 0 && (
          <ThemedTag textVariant="caption2">
            {t('codes.oza.boost.dashboard.deposits.interestRate', { rate: rateText(interestRate) })}
          </ThemedTag>
        )}
      </View>
      {isOpen && totalAmount !== undefined && <RateProgress total={totalAmount} slabName={slabName} />}
    </OutlinedCard>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  figures: { flexWrap: 'wrap', justifyContent: 'space-between', gap: spacing.xs },
  words: { flex: 1 },
  progress: { gap: spacing.sm },
})
