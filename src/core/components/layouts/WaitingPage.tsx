import { Page } from '@/core/components/layouts/Page'
import { ErrorState } from '@/core/components/lists/Loaded'
import { LogoLoader } from '@/core/components/loaders/LogoLoader'
import type { RequestState } from '@/core/state/requestState'

/** For a page that only fetches which page comes next. After a failed connection it offers a retry. */
export function WaitingPage({ state }: { state: RequestState & { retry: () => void } }) {
  if (!state.error?.isUnheard) return <LogoLoader />
  return (
    <Page>
      <ErrorState onRetry={state.retry} />
    </Page>
  )
}
