import type { ComponentType, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, Skeleton, Text, Touchable } from '@/core/components'
import { CHIP_SIZE } from '@/core/components/icons/sizes'
import { Bone } from '@/core/components/loaders/Skeleton'
import { spacing } from '@/core/components/spacing/Spacer'
import { lookOf } from '@/core/components/typography/types'

const LABEL = 'caption2'

type Props = { title?: string; icon: ComponentType; disabled?: boolean; onPress: () => void }

/** A round button with a label, for one of the product's actions. */
export const RoundAction = ({ title, icon: Drawing, disabled = false, onPress }: Props) => (
  <Touchable disabled={disabled} onPress={onPress} style={[styles.action, disabled && styles.disabled]}>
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
  <View style={[styles.row, wasAwaited && styles.awaited]}>{children}</View>
)

export const RoundActionsLoading = ({ count }: { count: number }) => (
  <Skeleton containerStyle={[styles.row, styles.awaited]}>
    {Array.from({ length: count }, (_, at) => (
      <View key={at} style={styles.action}>
        <Bone style={styles.icon} />
        <Bone style={styles.title} />
      </View>
    ))}
  </Skeleton>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: spacing.sm, marginTop: spacing.lg },
  action: { flex: 1, maxWidth: 96, alignItems: 'center', gap: spacing.sm },
  disabled: { opacity: 0.4 },
  awaited: { minHeight: CHIP_SIZE.S + spacing.sm + 2 * lookOf(LABEL).line },
  icon: { width: CHIP_SIZE.S, height: CHIP_SIZE.S, borderRadius: CHIP_SIZE.S },
  title: { width: '72%', height: 12 },
})
