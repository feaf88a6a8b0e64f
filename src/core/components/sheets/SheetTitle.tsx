import type { ReactNode } from 'react'
import { Text } from '@/core/components/typography/Text'

/** The title of every sheet. */
export const SheetTitle = ({ children }: { children: ReactNode }) => (
  <Text variant="heading5" role="heading">
    {children}
  </Text>
)
