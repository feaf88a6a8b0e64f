import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

type Props = Pick<ActivityIndicatorProps, 'size' | 'color'> & { caption?: string }

/** A spinner over the whole screen, which takes no presses meanwhile. */
export function FullLocalLoader({ size = 'large', color, caption }: Props) {
  const theme = useTheme()
  return (
    <View style={[StyleSheet.absoluteFill, styles.veil]} role="progressbar" aria-busy aria-label={caption}>
      <ActivityIndicator size={size} color={color ?? theme.get(theme.dark ? 'onPrimary' : 'primary')} />
      {caption ? (
        <Text variant="subtitle1" align="center">
          {caption}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
})
