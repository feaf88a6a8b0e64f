/*
 * Turns a card's amounts, due date and autopay setting into one row with an icon, a tone and a
 * sentence. The amounts settle which of three states holds: the minimum is due, the rest of the
 * statement is left, or neither. The days left and autopay then refine that state. Icon, ink and
 * text key all come from the same flags, so a new state has to be handled in each of them.
 */
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE, Text } from '@/core/components'
import { CalendarIcon, CheckIcon, RepeatIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { lookOf } from '@/core/components/typography/types'
import { inkOf } from '@/core/theme/readableOn'
import { useToday } from '@/core/state/useToday'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { daysUntil, getFormattedDate } from '@/core/utils/dates'
import { testProps } from '@/core/utils/testProps'
import { getString } from '@/core/utils/texts'
import type { CardDetails } from '../../shared/types'
import { collectsMinimum } from '../cardProductActions'
import '../texts'

/** A payment due within this many days is highlighted. */
const SOON = 5

const TEXT = 'paragraph5'

/**
 * What to pay and by when, or that autopay collects it. The minimum comes first, then the rest of the statement.
 * Renders nothing without these amounts.
 */
export function CardDue({ card }: { card: CardDetails }) {
  const { minimumPaymentDue, totalPaymentDue, paymentDueDate, currency } = card
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const today = useToday()
  const isDue = Number(minimumPaymentDue) > 0
  // A due minimum without a date renders nothing, while the date may be missing when no minimum is
  // due. The return stays below the hooks, which React must call in the same order on each render.
  if (!getString(minimumPaymentDue) || (isDue && !getString(paymentDueDate))) return null

  const isLeft = !isDue && Number(totalPaymentDue) > 0
  const isSettled = !isDue && !isLeft
  // -1 stands for a missing date and so counts as past. After the check above, that can only
  // happen when no minimum is due.
  const days = getString(paymentDueDate) ? daysUntil(paymentDueDate, today) : -1
  const takesAll = !collectsMinimum(card)
  // With a minimum of 0 and 900 left, an autopay that takes just the minimum won't collect the
  // 900, so the row says 'leftBy' instead.
  const isCollected = !isSettled && days >= 0 && Boolean(card.autoRecoveryOption) && (isDue || takesAll)
  // Only a due minimum gets a warning or an error: 3 days ahead warns unless autopay collects it,
  // and a day past is an error even with autopay.
  const tone = isSettled
    ? 'success'
    : isDue && days < 0
      ? 'error'
      : isDue && days <= SOON && !isCollected
        ? 'warning'
        : undefined
  const words = () => {
    if (isSettled) return getString(totalPaymentDue) ? 'nothingDue' : 'noMinimum'
    if (isCollected) return takesAll ? 'collectsAll' : 'collectsMinimum'
    if (isLeft) return days < 0 ? 'left' : 'leftBy'
    return days < 0 ? 'overdue' : 'dueBy'
  }
  const ink = tone ? theme.get(`semantic.${tone}`) : inkOf(theme)
  return (
    <View style={styles.due}>
      <Icon size={ICON_SIZE.S} colour={ink}>
        {isCollected ? <RepeatIcon /> : isSettled ? <CheckIcon /> : <CalendarIcon />}
      </Icon>
      <Text {...testProps('cardDue')} variant={TEXT} style={styles.dueText}>
        {t(`products.cards.${words()}`, {
          amount: getCurrencyFormattedString(isLeft ? totalPaymentDue : minimumPaymentDue, currency),
          date: getFormattedDate(paymentDueDate),
        })}
      </Text>
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    due: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      marginTop: spacing.sm,
      // Two lines, as only the card's details tell about autopay and the rest of the statement.
      minHeight: 2 * lookOf(TEXT).line + spacing.sm,
      paddingVertical: spacing.xs,
      paddingHorizontal: 12,
      borderRadius: radius.md,
      backgroundColor: theme.get('neutral.100'),
    },
    dueText: { flex: 1 },
  }),
)
