import { Pressable, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HBar } from '@/core/components'
import { GUTTER } from '@/core/components/scales'
import { SlideUp, type SlideUpProps } from '@/core/components/sheets/SlideUp'
import { spacing } from '@/core/components/spacing/Spacer'

/** A sheet that only a touch beside it closes: for sheets with something to drag or to weigh up. */
export function DismissableSlideUpModal({
  onDismiss = () => {},
  topbar = false,
  color = '#fff',
  children,
  ...modal
}: SlideUpProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <SlideUp backdrop {...modal} color={color} onDismiss={onDismiss} style={styles.sheet}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => {}}
        style={[styles.content, { paddingBottom: Math.max(bottom, spacing.md) }]}
      >
        {topbar && <HBar />}
        {children}
      </Pressable>
    </SlideUp>
  )
}

const styles = StyleSheet.create({
  // The content brings the room around it, so that it belongs to the sheet's inside.
  sheet: { paddingStart: 0, paddingEnd: 0, paddingTop: 0, paddingBottom: 0 },
  content: { paddingHorizontal: GUTTER, paddingTop: spacing.sm, cursor: 'auto' },
})
