import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

type Props = {
  leftText?: string
  rightText?: string
  selected?: boolean
  index?: number
  onPress?: (index: number | undefined) => void
  /** Ignored: the chip only shows its texts. */
  children?: ReactNode
}

/** A pill that can be selected, with one or two short texts. */
export function Chip({ leftText, rightText, selected = false, index, onPress }: Props) {
  const theme = useTheme()
  const outline = theme.get('text')
  const ground = theme.get('onPrimary')
  return (
    <Touchable
      aria-selected={selected}
      onPress={() => onPress?.(index)}
      style={[styles.chip, { borderColor: outline, backgroundColor: selected ? outline : ground }]}
    >
      {[leftText, rightText].filter(Boolean).map((part, at) => (
        <Text key={at} variant="caption1" color={selected ? ground : outline}>
          {part}
        </Text>
      ))}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    alignSelf: 'flex-start',
    minWidth: TOUCH_TARGET,
    minHeight: TOUCH_TARGET,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: TOUCH_TARGET / 2,
  },
})
