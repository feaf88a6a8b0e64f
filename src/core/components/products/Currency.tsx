import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { fitLine } from '@/core/components/cards/fitLine'
import { spacing } from '@/core/components/spacing/Spacer'
import { isRightToLeft } from '@/core/i18n/texts'
import { Text } from '@/core/components/typography/Text'
import { lookOf } from '@/core/components/typography/types'
import { decimalsOf, formatCurrency } from '@/core/utils/amounts'

type Props = {
  currency?: string
  amount?: string | number
  style?: StyleProp<TextStyle>
  varientCurrency?: string
  varientAmount?: string
  color?: string
}

/** The longest amount that is drawn in full size; longer ones grow smaller instead of leaving the card. */
const fullSize = '123,456,789.00'.length

/** An amount that stands out, with its currency small before it. */
export function Currency({
  currency,
  amount = '',
  style,
  varientCurrency = 'caption2',
  varientAmount = 'subtitle1Bold',
  color,
}: Props) {
  // Some summaries write the currency into the amount.
  const [, code = '', written = ''] = /^(?:([A-Z]{3}) )?(.*)$/s.exec(String(amount)) ?? []
  const shownCurrency = currency || code
  // Small decimals are always two: dinars have three, yen none.
  const hasCents = decimalsOf(shownCurrency) === 2
  const text = hasCents ? written : formatCurrency(written, shownCurrency)
  const fontSize = (lookOf(varientAmount).size * fullSize) / text.length
  return (
    <View style={[styles.line, isRightToLeft() && styles.mirrored]}>
      {!!shownCurrency && (
        <Text variant={varientCurrency} color={color}>
          {shownCurrency}
        </Text>
      )}
      <Text
        {...fitLine}
        currency={hasCents}
        variant={varientAmount}
        color={color}
        style={[styles.amount, text.length > fullSize && { fontSize }, style]}
      >
        {text}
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
