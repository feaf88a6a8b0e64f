import { BannerVariant, InlineBanner, Page } from '@/core/components'
import type { PageProps } from '@/core/components/layouts/Page'
import { useApplicationStep } from '../hooks'

/** A page of the application with a close control. */
export const Step = (props: PageProps) => <Page {...useApplicationStep()} {...props} />

export const Notice = ({ message }: { message: string }) => (
  <InlineBanner variant={BannerVariant.INFO} dismissable={false} message={message} />
)
