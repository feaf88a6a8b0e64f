/*
 * Draws an icon beside a column of words, leaving out the title and the note when they are missing
 * or empty, and groups the row so that a screen reader treats it as one element.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, Text } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { CheckIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'

type Props = { icon?: ReactElement<DrawingProps>; title?: string; text: string; note?: string }

/** One thing that a product offers. */
export const BenefitRow = ({ icon = <CheckIcon />, title, text, note }: Props) => (
  <View accessible style={styles.row}>
    <Icon size={20} themeVariant="neutral.BlueishGray">
      {icon}
    </Icon>
    <View style={styles.words}>
      {!!title && <Text variant="subtitle3">{title}</Text>}
      <Text>{text}</Text>
      {!!note && (
        <Text variant="paragraph5" grey>
          {note}
        </Text>
      )}
    </View>
  </View>
)

/**
 * `flex: 1` gives the words the width that the icon leaves, so long text wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.md },
  words: { flex: 1, gap: spacing.xxs },
})
