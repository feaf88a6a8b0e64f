/*
 * Lays out a title, an optional element and an optional link in one row, aligned on their text
 * baselines. The link needs a `rightText` that isn't empty and is left out altogether when
 * `isDisabled` is set. The underline likewise needs both `underlined` and a title.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Link } from '@/core/components/links/Link'
import { spacing } from '@/core/components/spacing/Spacer'
import { Underlined } from '@/core/components/titles/Underlined'
import { Text } from '@/core/components/typography/Text'

type Props = {
  leftText?: string
  underlined?: boolean
  /** between title and action */
  right?: ReactNode
  rightText?: string
  onPress?: () => void
  /** hides the action */
  isDisabled?: boolean
  theme?: unknown
}

/** A section's title, with an action for the section at its end. */
export const SectionHeader = ({ leftText = '', underlined, right, rightText, onPress, isDisabled }: Props) => (
  <View style={styles.row}>
    <View style={styles.title}>
      <Underlined
        hideline={!underlined || !leftText}
        typography={
          <Text role="heading" variant="subtitle2">
            {leftText}
          </Text>
        }
      />
    </View>
    {right}
    {!!rightText && !isDisabled && <Link text={rightText} themeVariant="primary" onPress={onPress} />}
  </View>
)

/**
 * `flexShrink` lets a long title give up width, which leaves room for the element and the link
 * beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', gap: spacing.md },
  title: { flexShrink: 1 },
})
