import { Text } from '@/core/components'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

/** Whom to contact, within a sentence. */
export const Emphasis = ({ children }: { children: string }) => (
  <Text variant="subtitle3" color={inkOf(useTheme(), 'primary')}>
    {children}
  </Text>
)
