import { StyleSheet } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { fitLine } from '@/core/components/cards/fitLine'
import { Loader } from '@/core/components/loaders/Loader'
import { Text, type TextProps } from '@/core/components/typography/Text'

type Props = TextProps & {
  label?: string
  value?: string | number
  loading?: boolean
  valueFirst?: boolean
  greyLabel?: boolean
}

/** A large value with its label. The whole block can be pressed. */
export function LabelValue({
  label = 'Label',
  value = 'Value',
  onPress,
  loading,
  valueFirst,
  greyLabel,
  ...labelProps
}: Props) {
  return (
    <Touchable
      aria-busy={loading}
      onPress={onPress as (() => void) | undefined}
      style={[styles.block, valueFirst && styles.reversed]}
    >
      {loading ? (
        <Loader size="small" />
      ) : (
        <>
          <Text align="center" variant="paragraph4" grey={greyLabel} {...labelProps}>
            {label}
          </Text>
          <Text {...fitLine} bold align="center" variant="heading5" style={styles.value}>
            {value}
          </Text>
        </>
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  block: { flex: 1, paddingVertical: 12, paddingHorizontal: 6, gap: 5, justifyContent: 'center' },
  reversed: { flexDirection: 'column-reverse' },
  value: { fontVariant: ['tabular-nums'] },
})
