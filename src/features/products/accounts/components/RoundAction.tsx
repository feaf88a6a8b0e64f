/*
 * A round icon with a caption beneath it, and the centred row in which such actions stand side by
 * side. A disabled action is both dimmed and closed to presses.
 */
import type { ComponentType, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, Text, Touchable } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'

/**
 * `icon` is the component itself, not an element; it is renamed on destructuring because JSX needs
 * a capital letter.
 */
type Props = { title?: string; icon: ComponentType; disabled?: boolean; onPress: () => void }

/** Something to do with a product, under its balance. */
export const RoundAction = ({ title, icon: Drawing, disabled = false, onPress }: Props) => (
  <Touchable disabled={disabled} onPress={onPress} style={[styles.action, disabled && styles.disabled]}>
    <Icon chip>
      <Drawing />
    </Icon>
    <Text variant="caption2" align="center" maxFontSizeMultiplier={1.4}>
      {title}
    </Text>
  </Touchable>
)

export const RoundActions = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>

/**
 * Actions share the row evenly but grow to 96 at most, so two on a wide row stay together in the
 * middle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: spacing.sm, marginTop: spacing.lg },
  action: { flex: 1, maxWidth: 96, alignItems: 'center', gap: spacing.sm },
  disabled: { opacity: 0.4 },
})
