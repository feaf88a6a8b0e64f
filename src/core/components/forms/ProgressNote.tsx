import { View } from 'react-native'
import { ProgressBar } from '@/core/components/progress/ProgressBar'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

type Props = { progress: number; message?: string; error?: boolean }

/** How much of what is allowed an amount takes: a line under its field and the words for it. */
export function ProgressNote({ progress, message, error = false }: Props) {
  const theme = useTheme()
  return (
    <View style={{ paddingTop: spacing.sm, gap: spacing.xs }}>
      <ProgressBar
        progress={Math.min(1, Math.max(0, progress))}
        height={4}
        borderRadius={2}
        color={theme.get(error ? 'error' : 'primary')}
        backgroundColor={theme.get('neutral.300')}
      />
      {message ? (
        <Text variant="paragraph5" grey={!error} color={error ? theme.get('error') : undefined}>
          {message}
        </Text>
      ) : null}
    </View>
  )
}
