/*
 * Draws the two figures blocks of a credit card: one with the available amount, a small picture
 * and the next payment, the other with a bar of the used limit. Both take their wording from the
 * same summary and label helpers, so they hold no state and follow the card they are given. A
 * supplementary card takes another limit and label in the first block, and gets no payment row.
 */
import { useTranslation } from 'react-i18next'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { ProductType, ProgressBar, Text } from '@/core/components'
import { Balance } from '@/core/components/amounts/Balance'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { progressCalc } from '@/core/utils/dates'
import { testProps } from '@/core/utils/testProps'
import type { ProductDetails } from '../../shared/types'
import { getSummaryInfo } from '../../summary/summaryInfo'
import { getCardLockInfo, getLabels } from '../cardTexts'
import '../texts'
import { CardDisplay, showsLock } from './CardDisplay'
import { CardDue } from './CardDue'

/**
 * A single object outside the component, so that a missing product keeps the same identity from
 * render to render.
 */
const noCard = {}

/** The available limit and the next payment. Kept short, so that the transactions below stay visible. */
export function CardSummary({ product: card = noCard }: { product?: ProductDetails }) {
  const { t } = useTranslation()
  const theme = useTheme()
  // Decides the picture's size below: a window 320 wide gets a card of 72, one of 360 or more gets
  // 96, which leaves the amount enough room on narrow phones.
  const { width } = useWindowDimensions()
  const { heading } = getSummaryInfo(card, ProductType.CreditCard, t)
  const labels = getLabels(t, card)
  // This flag picks the amount, its label and whether CardDue is shown. The three belong together:
  // a changed amount needs the matching label.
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
      {!isSupplementary && <CardDue card={card} />}
    </View>
  )
}

/** How much of the card's limit is used. */
export function CardLimit({ card }: { card: ProductDetails }) {
  const { t } = useTranslation()
  const theme = useTheme()
  // Figure needs strings, so a summary without these two fields shows empty ones.
  const { subHeading = '', subValue = '' } = getSummaryInfo(card, ProductType.CreditCard, t)
  const labels = getLabels(t, card)
  // A missing limit counts as 0. The bar turns to the error colour only above 0.9, so exactly 0.9
  // still has the primary one.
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

/**
 * The automatic start margin keeps the last figure at the row's end, even when a long value wraps
 * it onto a line of its own. Start and end follow the reading direction, so this also holds from
 * right to left.
 */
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

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, marginTop: spacing.sm },
  available: { flex: 1 },
  card: { alignItems: 'center', gap: spacing.xxs },
  limit: { gap: spacing.sm, marginTop: spacing.lg, marginBottom: spacing.md },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: spacing.md },
})
