import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { SmallDecimalAmount } from '@/core/components/amounts/SmallDecimalAmount'
import { fitLine } from '@/core/components/cards/fitLine'
import { spacing } from '@/core/components/spacing/Spacer'
import { isRightToLeft } from '@/core/i18n/texts'
import { Text } from '@/core/components/typography/Text'
import { lookOf } from '@/core/components/typography/types'
import { type Amount, formatCurrency, splitSign } from '@/core/utils/amounts'

/** The text variants of amount and currency: at the end of a row, on a card, and as what a page is about. */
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
}

/** The longest amount that is drawn in full size; longer ones grow smaller instead of leaving the card. */
const fullSize = '123,456,789.00'.length

/** A balance, or any amount that stands by itself: on one line, its currency and its decimals small. */
export function Balance({
  currency,
  amount,
  size = 'card',
  style,
  varientAmount = sizes[size][0],
  varientCurrency = sizes[size][1],
  color,
}: Props) {
  // Some summaries write the currency into the amount.
  const [minus, unsigned] = splitSign(String(amount ?? ''))
  const [, code = '', written = ''] = /^(?:([A-Z]{3})\s)?(.*)$/s.exec(unsigned) ?? []
  const shownCurrency = currency || code
  const whole = formatCurrency(minus + written, shownCurrency)
  // As in a list of transactions the minus stands before the currency.
  const [sign, text] = shownCurrency ? splitSign(whole) : ['', whole]
  const fontSize = lookOf(varientAmount).size * Math.min(1, fullSize / text.length)
  return (
    <View style={[styles.line, isRightToLeft() && styles.mirrored]}>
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
  // In Arabic too the currency stands left of the amount, as in running text, and both at the line's start.
  mirrored: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  amount: { flexShrink: 1, fontVariant: ['tabular-nums'] },
})
