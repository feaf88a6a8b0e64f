import type { ReactNode } from 'react'
import { AppHeaderWithProgress, Loaded, Page } from '@/core/components'
import type { PageProps } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW, ROUTE_INSURANCE_PORTFOLIO } from '@/core/navigation/routeNames'
import { checkedFooter, type OrderCheck } from '@/core/journey/checkedFooter'
import type { RequestState } from '@/core/state/requestState'
import '../texts'

export const leaveToInsuranceHome = () => finishJourney(ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW)
export const leaveToPortfolio = () => finishJourney(ROUTE_INSURANCE_PORTFOLIO, { claimPolicyTab: 0 })

/** The header of a journey's steps. */
export type Frame = {
  title: string
  progress?: number
  /** Called after the customer has confirmed leaving. By default the insurance home opens. */
  onExit?: () => void
  /** Replaces going back one screen. */
  onBack?: () => void
  /** Replaces the warning that the input will be lost. */
  leaving?: { heading: string; message: string }
}

export const JourneyProgressHeader = ({ title, progress, onExit = leaveToInsuranceHome, onBack, leaving }: Frame) => (
  <AppHeaderWithProgress
    headerText={title}
    progress={progress}
    hideProgress={progress === undefined}
    closeConfirmTitle={leaving?.heading}
    closeConfirmMessage={leaving?.message}
    onExitConfirm={onExit}
    handleLeft={onBack}
  />
)

type Props = Pick<PageProps, 'heading' | 'intro' | 'children' | 'footer' | 'secondary'> & {
  frame: Frame
  onNext?: () => void
  label?: string
  loading?: boolean
  disabled?: boolean
  /** The result of `usePrice`, if `onNext` sends the order. */
  price?: OrderCheck
}

/** A page of an insurance journey, with a button to continue. */
export function Step({ frame, onNext, label, loading, disabled, price, ...page }: Props) {
  const w = useTexts('codes.insuranceOnboarding')
  const { footer, action } = checkedFooter(price, {
    footer: page.footer,
    action: { label: label ?? w('next'), onPress: onNext, loading, disabled },
  })
  return (
    <Page
      {...page}
      progress={frame.progress}
      header={<JourneyProgressHeader {...frame} />}
      footer={footer}
      action={onNext && action}
    />
  )
}

/** Shows the loading or failed state until the data for a step's form has loaded. */
export function LoadedStep<Answer>({
  frame,
  state,
  children,
}: {
  frame: Frame
  state: RequestState<Answer> & { retry: () => void }
  children?: (answer: Answer) => ReactNode
}) {
  if (state.response) return children?.(state.response)
  return (
    <Step frame={frame}>
      <Loaded state={state}>{() => null}</Loaded>
    </Step>
  )
}
