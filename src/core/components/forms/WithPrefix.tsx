import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { isRightToLeft } from '@/core/i18n/texts'
import { LeftToRight } from './LeftToRight'

const GAP = spacing.sm

type Props = {
  prefix?: ReactNode
  /** The padding of the input and of its prefix. */
  inset: ViewStyle
  /** What the input shows. */
  value: string
  textStyle: StyleProp<TextStyle>
  /** A focused input needs the gap after the prefix even while it is empty, for the cursor. */
  focused: boolean
  children: ReactNode
}

/**
 * An input with a prefix. In Arabic a number is aligned to the right of its field, with its currency or country code to
 * the left of it: an invisible copy of the number keeps the prefix in that place.
 */
export function WithPrefix({ prefix, inset, value, textStyle, focused, children }: Props) {
  const [width, setWidth] = useState(0)
  const shown = !!prefix && (
    <View style={[inset, styles.prefix]}>
      {typeof prefix === 'string' ? <Text style={styles.text}>{prefix}</Text> : prefix}
    </View>
  )
  const followsValue = shown && isRightToLeft()
  return (
    <View style={[styles.row, followsValue && { paddingEnd: width }]}>
      {followsValue ? (
        <LeftToRight style={[StyleSheet.absoluteFill, styles.behind]}>
          <View
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            style={!value && !focused && { marginEnd: -GAP }}
          >
            {shown}
          </View>
          <View aria-hidden style={styles.copy}>
            <Text numberOfLines={1} opacity={0} style={textStyle}>
              {value}
            </Text>
          </View>
        </LeftToRight>
      ) : (
        shown
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  prefix: { paddingEnd: GAP, justifyContent: 'center' },
  text: { fontSize: 16, lineHeight: 22 },
  behind: { justifyContent: 'flex-end', pointerEvents: 'none' },
  copy: { flexShrink: 1 },
})
