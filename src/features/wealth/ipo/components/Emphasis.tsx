import { Text } from '@/core/components'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

/** Highlights contact details in a sentence. */
export const Emphasis = ({ children }: { children: string }) => (
  <Text variant="subtitle3" color={inkOf(useTheme(), 'primary')}>
    {children}
  </Text>
)
