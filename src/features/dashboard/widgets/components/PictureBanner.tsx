import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'

type Props = {
  uri: string
  /** The text for screen readers. */
  label: string
  testID?: string
  onPress: () => void
  /** Shown in the picture's bottom end corner. */
  children?: ReactNode
}

/** A picture from the bank that opens an offer. Its space is reserved while it loads. */
export const PictureBanner = ({ uri, label, testID, onPress, children }: Props) => (
  <Touchable testID={testID} aria-label={label} pressedOpacity={0.8} onPress={onPress} style={styles.banner}>
    <Image source={{ uri }} resizeMode="stretch" style={styles.picture} />
    {children && <View style={styles.content}>{children}</View>}
  </Touchable>
)

const styles = StyleSheet.create({
  banner: {
    // Without it, phones take the margin off the picture.
    width: '100%',
    aspectRatio: 342 / 140,
    marginBottom: spacing.md,
    borderRadius: radius.lg,
    overflow: 'hidden',
    backgroundColor: '#eeeeee',
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  content: { flex: 1, alignItems: 'flex-end', justifyContent: 'flex-end', padding: spacing.md },
})
