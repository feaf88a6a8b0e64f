import type { ReactNode } from 'react'
import { EmptyState, Loaded } from '@/core/components'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_WEALTH_ADDNEWACCOUNT,
  NAVIGATOR_WEALTH_CPRARENEW,
  NAVIGATOR_WEALTH_ONBOARDING,
} from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'
import type { RequestState } from '@/core/state/requestState'

/** The reasons why the bank refuses a session, with the journey that resolves each. */
const refusals: Partial<Record<string, { reason: string; next?: FreeRoute }>> = {
  WLTH_4001: { reason: 'expiredId' },
  WLTH_4002: { reason: 'expiredProfile', next: NAVIGATOR_WEALTH_CPRARENEW },
  WLTH_4003: { reason: 'noAccount', next: NAVIGATOR_WEALTH_ONBOARDING },
  WLTH_4004: { reason: 'hasAccount', next: NAVIGATOR_WEALTH_ADDNEWACCOUNT },
}

type Props = { session: RequestState<object> & { retry: () => void }; children: ReactNode }

/**
 * Renders its children once the bank has started the journey's session. Until then it shows the loading state or the
 * reason for a refusal.
 */
export function SessionGate({ session, children }: Props) {
  const t = useTexts('codes.wealthOnboarding')
  const refusal = refusals[session.error?.errorCode ?? '']
  if (!refusal) return <Loaded state={session}>{() => children}</Loaded>
  const { reason, next } = refusal
  return (
    <EmptyState
      picture={<StatusPicture small variant="info" />}
      title={t(`refusals.${reason}.title`)}
      text={t(`refusals.${reason}.text`)}
      action={{ label: t(next ? 'proceed' : 'goBack'), onPress: () => (next ? finishJourney(next) : finishJourney()) }}
    />
  )
}
