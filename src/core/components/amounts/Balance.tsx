import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { SmallDecimalAmount } from '@/core/components/amounts/SmallDecimalAmount'
import { fitLine } from '@/core/components/cards/fitLine'
import { spacing } from '@/core/components/spacing/Spacer'
import { isRightToLeft } from '@/core/i18n/texts'
import { Text } from '@/core/components/typography/Text'
import { lookOf } from '@/core/components/typography/types'
import { useLargeText } from '@/core/components/typography/useLargeText'
import { type Amount, formatCurrency, splitSign } from '@/core/utils/amounts'

/** The text variants of amount and currency: at the end of a row, on a card, and as the main figure of a page. */
const sizes = {
  row: ['subtitle2', 'paragraph6'],
  card: ['subtitle1Bold', 'caption2'],
  page: ['heading2', 'subtitle2'],
} as const

type Props = {
  currency?: string
  amount?: Amount
  size?: keyof typeof sizes
  style?: StyleProp<TextStyle>
  varientCurrency?: string
  varientAmount?: string
  color?: string
  centered?: boolean
}

/** The longest amount in full size. Longer ones are scaled down to stay on the card. */
const fullSize = '123,456,789.00'.length

/** A balance, or another amount on its own, with a small currency and small decimals. Large text may need two lines. */
export function Balance({
  currency,
  amount,
  size = 'card',
  style,
  varientAmount = sizes[size][0],
  varientCurrency = sizes[size][1],
  color,
  centered,
}: Props) {
  // Beside a large currency, a long amount would be scaled down until nobody can read it.
  const isLarge = useLargeText()
  // Some summaries contain the currency in the amount.
  const [minus, unsigned] = splitSign(String(amount ?? ''))
  const [, code = '', written = ''] = /^(?:([A-Z]{3})\s)?(.*)$/s.exec(unsigned) ?? []
  const shownCurrency = currency || code
  const whole = formatCurrency(minus + written, shownCurrency)
  // The minus is before the currency, as in a list of transactions.
  const [sign, text] = shownCurrency ? splitSign(whole) : ['', whole]
  const fontSize = lookOf(varientAmount).size * Math.min(1, fullSize / text.length)
  return (
    <View
      style={[styles.line, isLarge && styles.wraps, isRightToLeft() && styles.mirrored, centered && styles.centered]}
    >
      {!!shownCurrency && (
        <Text variant={varientCurrency} color={color}>
          {sign + shownCurrency}
        </Text>
      )}
      <Text {...fitLine} variant={varientAmount} color={color} style={[styles.amount, { fontSize }, style]}>
        <SmallDecimalAmount style={{ fontSize }} decimals={text.split('.')[1]?.length ?? 0}>
          {text}
        </SmallDecimalAmount>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', columnGap: spacing.xs },
  wraps: { flexWrap: 'wrap' },
  // In Arabic, too, the currency is to the left of the amount, as in running text. Both are at the start of the line.
  mirrored: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  centered: { justifyContent: 'center' },
  amount: { flexShrink: 1, fontVariant: ['tabular-nums'] },
})
