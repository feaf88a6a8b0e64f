import { useTranslation } from 'react-i18next'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Icon, ICON_SIZE, ProductType, ProgressBar, Text } from '@/core/components'
import { Balance } from '@/core/components/amounts/Balance'
import { CalendarIcon, CheckIcon, RepeatIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { inkOf } from '@/core/theme/readableOn'
import { useToday } from '@/core/state/useToday'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { daysUntil, getFormattedDate, progressCalc } from '@/core/utils/dates'
import { testProps } from '@/core/utils/testProps'
import { getString } from '@/core/utils/texts'
import type { CardDetails, ProductDetails } from '../../shared/types'
import { getSummaryInfo } from '../../summary/summaryInfo'
import { collectsMinimum } from '../cardProductActions'
import { getCardLockInfo, getLabels } from '../cardTexts'
import '../texts'
import { CardDisplay, showsLock } from './CardDisplay'

const noCard = {}

/** What the card still allows and what is due when: little enough to leave its purchases in sight. */
export function CardSummary({ product: card = noCard }: { product?: ProductDetails }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const { width } = useWindowDimensions()
  const { heading } = getSummaryInfo(card, ProductType.CreditCard, t)
  const labels = getLabels(t, card)
  const isSupplementary = card.cardType === 'S'
  const available = isSupplementary ? card.availableCreditLimit : card.totalAvailableLimit
  return (
    <View>
      <View style={styles.head}>
        <View style={styles.available}>
          <Text {...testProps('heading')} variant="paragraph4" grey>
            {isSupplementary ? labels.creditLimitLabel : heading}
          </Text>
          <Balance size="page" currency={card.currency} amount={available} />
          {showsLock(card.cardStatus) && (
            <Text variant="caption1" color={theme.get('semantic.error')}>
              {getCardLockInfo(t, card.cardStatus).status}
            </Text>
          )}
        </View>
        <View style={styles.card}>
          <CardDisplay
            key={card.shortCode}
            front
            width={width < 360 ? 72 : 96}
            shortCode={card.shortCode}
            cardStatus={card.cardStatus}
          />
          <Text variant="paragraph6" grey>
            {labels.cardNo}
          </Text>
        </View>
      </View>
      {!isSupplementary && <Due card={card} />}
    </View>
  )
}

/** How much of the card's limit is used. */
export function CardLimit({ card }: { card: ProductDetails }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const { subHeading = '', subValue = '' } = getSummaryInfo(card, ProductType.CreditCard, t)
  const labels = getLabels(t, card)
  const used = progressCalc(Number(card.utilisedLimit ?? 0), Number(card.totalCreditLimit ?? 0))
  return (
    <View style={styles.limit}>
      <ProgressBar
        height={8}
        progress={used}
        color={theme.get(used > 0.9 ? 'semantic.error' : 'primary')}
        aria-label={t('products.cards.limitUsed')}
      />
      <View style={styles.figures}>
        <Figure label={labels.utilisedLimitLabel} value={labels.utilisedLimitValue} />
        <Figure isLast label={subHeading} value={subValue} />
      </View>
    </View>
  )
}

const Figure = ({ label, value, isLast }: { label: string; value: string; isLast?: boolean }) => (
  <View style={isLast && { alignItems: 'flex-end', marginStart: 'auto' }}>
    <Text variant="paragraph5" grey>
      {label}
    </Text>
    <Text variant="subtitle3" style={{ fontVariant: ['tabular-nums'] }}>
      {value}
    </Text>
  </View>
)

/** A payment that is this near stands out. */
const SOON = 5

/** The least that has to be paid and until when, or that autopay sees to it; nothing while the bank has not told it. */
function Due({ card }: { card: CardDetails }) {
  const { minimumPaymentDue, paymentDueDate, currency } = card
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const today = useToday()
  const isDue = Number(minimumPaymentDue) > 0
  if (!getString(minimumPaymentDue) || (isDue && !getString(paymentDueDate))) return null

  const days = daysUntil(paymentDueDate, today)
  const isCollected = isDue && days >= 0 && Boolean(card.autoRecoveryOption)
  const tone = !isDue ? 'success' : days < 0 ? 'error' : days <= SOON && !isCollected ? 'warning' : undefined
  const words = isCollected
    ? collectsMinimum(card)
      ? 'collectsMinimum'
      : 'collectsAll'
    : days < 0
      ? 'overdue'
      : 'dueBy'
  const ink = tone ? theme.get(`semantic.${tone}`) : inkOf(theme)
  return (
    <View style={styles.due}>
      <Icon size={ICON_SIZE.S} colour={ink}>
        {isCollected ? <RepeatIcon /> : isDue ? <CalendarIcon /> : <CheckIcon />}
      </Icon>
      <Text {...testProps('cardDue')} variant="paragraph5" style={styles.dueText}>
        {isDue
          ? t(`products.cards.${words}`, {
              amount: getCurrencyFormattedString(minimumPaymentDue, currency),
              date: getFormattedDate(paymentDueDate),
            })
          : t('products.cards.nothingDue')}
      </Text>
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, marginTop: spacing.sm },
    available: { flex: 1 },
    card: { alignItems: 'center', gap: spacing.xxs },
    limit: { gap: spacing.sm, marginTop: spacing.lg, marginBottom: spacing.md },
    figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: spacing.md },
    due: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      marginTop: spacing.sm,
      paddingVertical: spacing.sm,
      paddingHorizontal: 12,
      borderRadius: radius.md,
      backgroundColor: theme.get('neutral.100'),
    },
    dueText: { flex: 1 },
  }),
)
