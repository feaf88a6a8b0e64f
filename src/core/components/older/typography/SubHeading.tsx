import type { ReactNode } from 'react'
import { Text } from '@/core/components/typography/Text'

/** The line below a page's title. */
export const SubHeading = ({ children }: { children?: ReactNode }) => <Text variant="paragraph4">{children}</Text>
