import type { ReactNode } from 'react'
import { Text } from '@/core/components/typography/Text'

export const SheetTitle = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <Text variant="heading5" role="heading" testID={testID}>
    {children}
  </Text>
)
