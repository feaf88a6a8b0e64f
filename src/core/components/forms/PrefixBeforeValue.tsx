import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { LeftToRight } from './LeftToRight'

export const PREFIX_GAP = spacing.sm

type Props = {
  /** What the field shows. An invisible copy takes the same width here, which keeps the prefix right before it. */
  value: string
  textStyle: StyleProp<TextStyle>
  /** A focused field needs the gap after the prefix even while it is empty, for the cursor. */
  focused: boolean
  onWidth: (width: number) => void
  children: ReactNode
}

/** In Arabic a number is aligned to the right of its field, with its currency or country code to the left of it. */
export const PrefixBeforeValue = ({ value, textStyle, focused, onWidth, children }: Props) => (
  <LeftToRight style={[StyleSheet.absoluteFill, styles.line]}>
    <View
      onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}
      style={!value && !focused && { marginEnd: -PREFIX_GAP }}
    >
      {children}
    </View>
    <View aria-hidden style={styles.value}>
      <Text numberOfLines={1} opacity={0} style={textStyle}>
        {value}
      </Text>
    </View>
  </LeftToRight>
)

const styles = StyleSheet.create({
  line: { justifyContent: 'flex-end', pointerEvents: 'none' },
  value: { flexShrink: 1 },
})
