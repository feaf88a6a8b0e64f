import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ICON_SIZE, Icon, Text, Touchable } from '@/core/components'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'

type Props = {
  left: ReactNode
  label: string
  title?: string
  lines?: (string | false | undefined)[]
  onPress?: () => void
}

/** A choice in the form, with its label and value. Without `onPress` it is greyed out. */
export const FormRow = ({ left, label, title, lines = [], onPress }: Props) => (
  <Touchable disabled={!onPress} onPress={onPress} style={[styles.row, !onPress && styles.faint]}>
    {left}
    <View style={styles.words}>
      <Text grey={Boolean(title)} variant={title ? 'paragraph5' : 'subtitle3'}>
        {label}
      </Text>
      {!!title && <Text variant="subtitle2">{title}</Text>}
      {lines.filter(Boolean).map((line, at) => (
        <Text key={at} grey variant="paragraph5">
          {line}
        </Text>
      ))}
    </View>
    <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
      <ChevronForwardIcon />
    </Icon>
  </Touchable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, minHeight: 84, paddingVertical: 12 },
  words: { flex: 1, gap: spacing.xxs },
  faint: { opacity: 0.5 },
})
