import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'

type Props = ViewProps & { stackCount?: number; inActiveStatus?: boolean; children?: ReactNode }

/** Shows the edges of further cards below a card. */
export const StackedCards = ({ stackCount = 2, inActiveStatus, children, style, ...rest }: Props) => {
  const look = inActiveStatus ? styles.inactive : styles.active
  // The smallest layer is rendered first, so it is at the back.
  const depths = Array.from({ length: stackCount }, (_, index) => stackCount - index)
  return (
    <View {...rest} style={[{ marginBottom: spacing.sm * stackCount }, style]}>
      {depths.map((depth) => (
        <View
          key={depth}
          style={[styles.layer, look, { bottom: -5 * depth, transform: [{ scaleX: 1 - 0.1 * depth }] }]}
        />
      ))}
      <View style={look}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', width: '100%', height: 8 },
  active: { borderRadius: radius.lg, backgroundColor: '#fff', boxShadow: '0 5px 5px rgba(121, 121, 121, 0.2)' },
  inactive: {
    borderRadius: radius.lg,
    backgroundColor: '#f2f2f2',
    borderWidth: 1,
    borderColor: 'rgba(121, 121, 121, 0.1)',
  },
})
