import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Card } from '@/core/components'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'

type Props = { picture?: string; onPress: () => void; children: ReactNode }

/** A full-width picture with a short text below it. */
export const PictureCard = ({ picture, onPress, children }: Props) => (
  <Card.Base flat border hidePadding onPress={onPress} style={styles.card}>
    <Image source={{ uri: picture }} style={styles.picture} />
    <View style={styles.text}>{children}</View>
  </Card.Base>
)

const styles = StyleSheet.create({
  card: { marginHorizontal: GUTTER, overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 16 / 9, backgroundColor: '#eeeeee' },
  text: { padding: spacing.md, gap: spacing.xs },
})
