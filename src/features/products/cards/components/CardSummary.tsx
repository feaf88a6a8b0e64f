import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE, ProductType, ProgressBar, Spacer, Text } from '@/core/components'
import { CalendarIcon, CheckIcon } from '@/core/components/icons/drawings'
import { Balance } from '@/core/components/amounts/Balance'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { inkOf } from '@/core/theme/readableOn'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { formatCurrency, getCurrencyFormattedString } from '@/core/utils/amounts'
import { type DateInput, getDateDiffInDays, getFormattedDate, progressCalc } from '@/core/utils/dates'
import { testProps } from '@/core/utils/testProps'
import { getString } from '@/core/utils/texts'
import { getSummaryInfo } from '../../summary/summaryInfo'
import type { CardDetails, ProductDetails } from '../../types'
import { getLabels } from '../cardTexts'
import '../texts'

const noCard = {}

/** What the card still allows, what it owes, and what is due when. */
export function CardSummary({ product: card = noCard }: { product?: ProductDetails }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const { heading, subHeading = '', subValue = '' } = getSummaryInfo(card, ProductType.CreditCard, t)
  const labels = getLabels(t, card)
  const isSupplementary = card.cardType === 'S'
  const available = isSupplementary ? card.availableCreditLimit : card.totalAvailableLimit
  const used = progressCalc(Number(card.utilisedLimit ?? 0), Number(card.totalCreditLimit ?? 0))
  return (
    <View style={styles.summary}>
      <Text {...testProps('heading')} variant="paragraph4" grey>
        {isSupplementary ? labels.creditLimitLabel : heading}
      </Text>
      <Balance
        currency={card.currency}
        amount={formatCurrency(available, card.currency)}
        varientAmount="heading3"
        varientCurrency="subtitle2"
      />
      <Spacer size="sm" />
      <ProgressBar
        height={8}
        progress={used}
        color={theme.get(used > 0.9 ? 'semantic.error' : 'primary')}
        aria-label={t('products.cards.limitUsed')}
      />
      <Spacer size="sm" />
      <View style={styles.figures}>
        <Figure label={labels.utilisedLimitLabel} value={labels.utilisedLimitValue} />
        <Figure isLast label={subHeading} value={subValue} />
      </View>
      {!isSupplementary && <Due card={card} />}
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

const daysUntil = (date: DateInput) => getDateDiffInDays(date, new Date())

/** The least that has to be paid, and until when; nothing while the bank has not told it. */
function Due({ card: { minimumPaymentDue, paymentDueDate, currency } }: { card: CardDetails }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const isDue = Number(minimumPaymentDue) > 0
  if (!getString(minimumPaymentDue) || (isDue && !getString(paymentDueDate))) return null

  const days = daysUntil(paymentDueDate)
  const tone = !isDue ? 'success' : days < 0 ? 'error' : days <= SOON ? 'warning' : undefined
  const ink = tone ? theme.get(`semantic.${tone}`) : inkOf(theme)
  return (
    <View style={styles.due}>
      <Icon size={ICON_SIZE.M} colour={ink}>
        {isDue ? <CalendarIcon /> : <CheckIcon />}
      </Icon>
      <Text {...testProps('cardDue')} variant="paragraph4" style={styles.dueText}>
        {isDue
          ? t(days < 0 ? 'products.cards.overdue' : 'products.cards.dueBy', {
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
    summary: { marginTop: spacing.lg },
    figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: spacing.md },
    due: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      marginTop: spacing.md,
      padding: 12,
      borderRadius: radius.md,
      backgroundColor: theme.get('neutral.100'),
    },
    dueText: { flex: 1 },
  }),
)
