import { PageHeading } from '@/core/components'

/** What a step asks for, and why. */
export const ScreenTitle = ({ title = '', subtitle = '' }: { title?: string; subtitle?: string }) => (
  <PageHeading heading={title} intro={subtitle} />
)
