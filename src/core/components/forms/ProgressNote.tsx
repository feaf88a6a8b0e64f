import { View } from 'react-native'
import { ProgressBar } from '@/core/components/progress/ProgressBar'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

type Props = { label: string; progress: number; message?: string; error?: boolean; color?: string }

/** Shows how much of a limit an amount uses: a progress bar and a message. */
export function ProgressNote({ label, progress, message, error = false, color }: Props) {
  const theme = useTheme()
  return (
    <View style={{ paddingTop: spacing.sm, gap: spacing.xs }}>
      <ProgressBar
        aria-label={label}
        progress={progress}
        color={error ? theme.get('error') : (color ?? theme.get('primary'))}
      />
      {!!message && (
        <Text variant="paragraph5" grey={!error} color={error ? theme.get('error') : undefined}>
          {message}
        </Text>
      )}
    </View>
  )
}
