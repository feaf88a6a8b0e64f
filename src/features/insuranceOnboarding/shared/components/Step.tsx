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

/** What stands above every step of a journey. */
export type Frame = {
  title: string
  progress?: number
  /** Runs when the customer has confirmed leaving; without it the journey ends on the insurance home. */
  onExit?: () => void
  /** In place of going back one screen. */
  onBack?: () => void
  /** In place of the warning that what was entered is lost. */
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
  /** All that `usePrice` gives, where `onNext` sends the order. */
  price?: OrderCheck
}

/** A page of an insurance journey, with the button that leads on. */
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

/** Holds a step's place until what its form starts from has come. */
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
