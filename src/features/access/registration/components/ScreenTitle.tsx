import { PageHeading } from '@/core/components'

export const ScreenTitle = ({ title = '', subtitle = '' }: { title?: string; subtitle?: string }) => (
  <PageHeading heading={title} intro={subtitle} />
)
