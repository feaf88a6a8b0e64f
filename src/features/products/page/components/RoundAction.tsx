import type { ComponentType, ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Icon, Skeleton, Text, Touchable } from '@/core/components'
import { CHIP_SIZE } from '@/core/components/icons/sizes'
import { Bone } from '@/core/components/loaders/Skeleton'
import { spacing } from '@/core/components/spacing/Spacer'
import { lookOf } from '@/core/components/typography/types'
import { useLargeText } from '@/core/components/typography/useLargeText'

const LABEL = 'caption2'

/** Four fit in a row, or two with large text. Otherwise phones would break the labels within a word. */
function useLayout() {
  const { width, fontScale } = useWindowDimensions()
  const isLarge = useLargeText()
  return {
    row: [styles.row, isLarge ? styles.rows : width / fontScale < 375 && styles.wide],
    action: [styles.action, isLarge && styles.half],
  }
}

type Props = { title?: string; icon: ComponentType; disabled?: boolean; onPress: () => void }

/** A round button with a label, for one of the product's actions. */
export const RoundAction = ({ title, icon: Drawing, disabled = false, onPress }: Props) => (
  <Touchable disabled={disabled} onPress={onPress} style={[useLayout().action, disabled && styles.disabled]}>
    <Icon chip>
      <Drawing />
    </Icon>
    <Text variant={LABEL} align="center" maxFontSizeMultiplier={1.4}>
      {title}
    </Text>
  </Touchable>
)

type RowProps = {
  /** Reserves two lines for each title, the height of the `RoundActionsLoading` that was shown before. */
  wasAwaited?: boolean
  children: ReactNode
}

export const RoundActions = ({ wasAwaited = false, children }: RowProps) => (
  <View style={[useLayout().row, wasAwaited && styles.awaited]}>{children}</View>
)

/** An error in place of the actions, as wide as the page's other content. */
export const RoundActionsError = ({ children }: { children: ReactNode }) => (
  <View style={[styles.error, styles.awaited]}>{children}</View>
)

export function RoundActionsLoading({ count }: { count: number }) {
  const { row, action } = useLayout()
  return (
    <Skeleton containerStyle={[row, styles.awaited]}>
      {Array.from({ length: count }, (_, at) => (
        <View key={at} style={action}>
          <Bone style={styles.icon} />
          <Bone style={styles.title} />
        </View>
      ))}
    </Skeleton>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: spacing.sm, marginTop: spacing.lg },
  // Uses some of the page's side padding, so that the labels fit on a narrow phone.
  wide: { gap: spacing.xxs, marginHorizontal: -spacing.md },
  rows: { flexWrap: 'wrap', rowGap: spacing.md },
  action: { flex: 1, maxWidth: 96, alignItems: 'center', gap: spacing.sm },
  half: { flexGrow: 0, flexBasis: '48%', maxWidth: '48%' },
  disabled: { opacity: 0.4 },
  error: { marginTop: spacing.lg },
  awaited: { minHeight: CHIP_SIZE.S + spacing.sm + 2 * lookOf(LABEL).line },
  icon: { width: CHIP_SIZE.S, height: CHIP_SIZE.S, borderRadius: CHIP_SIZE.S },
  title: { width: '72%', height: 12 },
})
