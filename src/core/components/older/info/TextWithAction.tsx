import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { reach, Touchable } from '@/core/components/buttons/Touchable'
import { InfoIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

type Props = ViewProps & {
  leftText?: string
  left?: ReactNode
  /** the element to press, or null for none */
  right?: ReactNode
  typography?: string
  onPress?: () => void
  accessibilityLabel?: string
}

const infoIcon = (
  <Icon size={18}>
    <InfoIcon />
  </Icon>
)

/** A short text with a small button beside it, e.g. for an explanation. */
export const TextWithAction = ({
  leftText = '',
  left,
  right = infoIcon,
  typography = 'subtitle3',
  onPress,
  accessibilityLabel = leftText,
  style,
  ...box
}: Props) => (
  <View {...box} style={[styles.row, style]}>
    {!!leftText && (
      <Text variant={typography} style={styles.text}>
        {leftText}
      </Text>
    )}
    {left}
    {right && (
      <Touchable role="button" onPress={onPress} aria-label={accessibilityLabel} style={reach(18)}>
        {right}
      </Touchable>
    )}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  text: { flexShrink: 1 },
})
