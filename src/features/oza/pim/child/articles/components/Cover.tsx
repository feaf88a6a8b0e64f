import { Image, StyleSheet } from 'react-native'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'

export const Cover = ({ uri }: { uri: string }) => !!uri && <Image source={{ uri }} style={styles.cover} />

const styles = StyleSheet.create({
  cover: { width: '100%', height: 182, borderRadius: radius.xl, marginBottom: spacing.xs },
})
