import { BannerVariant, InlineBanner, Page } from '@/core/components'
import type { PageProps } from '@/core/components/layouts/Page'
import { useExit } from '../hooks'

/** A page of the application, which can be left for the home. */
export const Step = (props: PageProps) => <Page {...useExit()} {...props} />

export const Notice = ({ message }: { message: string }) => (
  <InlineBanner variant={BannerVariant.INFO} dismissable={false} fullWidth={false} message={message} />
)
