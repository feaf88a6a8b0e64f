import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Card, ProgressBar, Text } from '@/core/components'
import { CheckIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { aed } from '@/core/utils/amounts'
import { entriesOf } from '@/core/utils/records'
import { Fact } from '../../../shared/Fact'
import { GoalPicture } from '../../../shared/GoalPicture'
import { TaskStatusTypes } from '../../../shared/constants'
import { progressOf, remainingOf } from '../../../shared/goalProgress'
import type { Goal } from '../../../shared/types'
import { StatusChip } from '../../components/StatusChip'

export function ParentGoalCard({ goal, onCardClick }: { goal: Goal; onCardClick: () => void }) {
  const { goalName, goalCategory, goalAmount = 0, availableBalance: saved = 0, isAchieved = true } = goal
  const { t } = useTranslation()
  const theme = useTheme()
  const isClosed = goal.status === TaskStatusTypes.CLOSED
  const amounts = isClosed
    ? { [isAchieved ? 'goalCompleted' : 'goalClosed']: goalAmount }
    : { goalAmount, totalSavedAmount: saved, remainingAmount: remainingOf(saved, goalAmount) }
  return (
    <Card.Base flat border onPress={onCardClick} style={styles.card}>
      <View style={styles.row}>
        <GoalPicture category={goalCategory} size={48} />
        <Text variant="subtitle2Bold" style={styles.words}>
          {goalName}
        </Text>
        {isClosed && isAchieved && (
          <StatusChip tone="success">
            <CheckIcon />
          </StatusChip>
        )}
      </View>
      {/* The money of a closed goal is back in the child's account. */}
      {!isClosed && (
        <ProgressBar
          aria-label={goalName}
          height={8}
          color={theme.get('accent')}
          progress={progressOf(saved, goalAmount)}
        />
      )}
      {entriesOf(amounts).map(([name, amount]) => (
        <Fact key={name} label={t(`codes.oza.pim.parent.goals.list.${name}`)} value={aed(amount)} />
      ))}
    </Card.Base>
  )
}

const styles = StyleSheet.create({
  card: { gap: spacing.sm, borderRadius: radius.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1 },
})
