import { useTranslation } from 'react-i18next'
import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, View } from 'react-native'
import { radius, shadow } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

type Props = Pick<ActivityIndicatorProps, 'size' | 'color'> & { caption?: string }

/** A spinner over the whole screen, which blocks presses. */
export function FullLocalLoader({ size = 'large', color, caption }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.veil]}
      accessible
      role="progressbar"
      aria-busy
      aria-label={caption ?? t('kit.loading')}
    >
      <View style={styles.card}>
        <ActivityIndicator aria-hidden size={size} color={color ?? theme.get(theme.dark ? 'onPrimary' : 'primary')} />
      </View>
      {!!caption && (
        <Text variant="subtitle1" align="center">
          {caption}
        </Text>
      )}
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
  // Makes the spinner visible on any page.
  card: { padding: spacing.md, borderRadius: radius.lg, backgroundColor: '#fff', boxShadow: shadow.mid },
})
