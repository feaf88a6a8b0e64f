import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ActionIcon } from '@/core/components/cards/ActionIcon'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { ExclamationIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { CHIP_SIZE } from '@/core/components/icons/sizes'
import { CTAItem } from '@/core/components/lists/CTAItem'
import { Skeleton } from '@/core/components/loaders/Skeleton'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'

export type StatusBannerConfig = {
  text?: string
  subText?: string
  /** `null` removes the chip. */
  icon?: ReactElement<DrawingProps> | null
  iconColor?: string
  iconBg?: string
  iconSize?: number
  /** Replaces the chip. */
  left?: ReactNode
  /** Shows a close control instead of an arrow. */
  dismissable?: boolean
  actionIcon?: boolean
  borderConfig?: ViewStyle
}

type Props = {
  config?: StatusBannerConfig
  loading?: boolean
  onClose?: () => void
  onSelect?: () => void
  testProps?: object
}

/** A card that reminds the customer of something to do, and opens it. */
export function StatusBannerCard({ config = {}, loading = false, onClose, onSelect, testProps }: Props) {
  if (loading) return <Skeleton layout={bones} containerStyle={styles.loading} />
  if (!Object.keys(config).length) return null
  const { icon = <ExclamationIcon />, dismissable = false, actionIcon = true, borderConfig } = config
  const chip = icon && (
    <Icon chip size={config.iconSize ?? 14} colour={config.iconColor} bgcolour={config.iconBg}>
      {icon}
    </Icon>
  )
  const closes = actionIcon && dismissable
  return (
    <View style={styles.place}>
      <CTAItem
        {...testProps}
        text={config.text}
        subText={config.subText}
        subTextTypography="paragraph5"
        left={config.left ?? chip}
        noRight={!actionIcon}
        right={closes ? <View style={styles.room} /> : <ActionIcon />}
        containerStyle={{ borderRadius: radius.lg, ...borderConfig }}
        onSelect={onSelect}
      />
      {closes && (
        // Beside the row, because a button can't contain another one.
        <View style={styles.close}>
          <ActionIcon dismissable onPress={onClose} />
        </View>
      )}
    </View>
  )
}

const bones: ViewStyle[] = [
  { width: '60%', height: 24, marginBottom: 12 },
  { width: '100%', height: 24, marginBottom: spacing.md },
]

const styles = StyleSheet.create({
  loading: { width: '100%', paddingVertical: spacing.xs },
  place: { justifyContent: 'center', marginBottom: spacing.md },
  room: { width: CHIP_SIZE.XXS },
  close: { position: 'absolute', end: spacing.md },
})
