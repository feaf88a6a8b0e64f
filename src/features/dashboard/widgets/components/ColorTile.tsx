import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE, Touchable } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import type { ProductKind } from '@/core/components/products/productTypes'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { FamilyChip } from './FamilyChip'

type Props = {
  type: ProductKind
  color?: string
  icon: ReactElement<DrawingProps>
  testID: string
  onPress?: () => void
  children: ReactNode
}

/** A pressable tile in the segment's colour, with white text. */
export const ColorTile = ({ type, color, icon, testID, onPress, children }: Props) => (
  <Touchable testID={testID} onPress={onPress} pressedOpacity={0.8} style={[styles.tile, { backgroundColor: color }]}>
    <FamilyChip type={type}>{icon}</FamilyChip>
    <View style={styles.texts}>{children}</View>
    {onPress && (
      <Icon size={ICON_SIZE.M} colour="#ffffff">
        <ChevronForwardIcon />
      </Icon>
    )}
  </Touchable>
)

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    padding: spacing.md,
    borderRadius: radius.lg,
  },
  texts: { flex: 1 },
})
