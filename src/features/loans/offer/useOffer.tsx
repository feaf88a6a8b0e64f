import type { ComponentType } from 'react'
import { useDispatch } from 'react-redux'
import { loansAnalyticsParams } from '@/core/analytics/journeys'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { errorFloatingMessage } from '@/core/components'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_DEBT_CONSOLIDATION_SCREEN,
  ROUTE_LOANS_BUYOUT_CHOOSE_SETTLEMENT,
  ROUTE_LOANS_BUYOUT_SETTLEMENT,
  ROUTE_LOANS_LOAN_CALCULATOR,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { refusalText, reject } from '../shared/journey'
import { setJourneyType } from '../shared/state'
import { useLoanTranslation } from '../shared/useLoanTranslation'
import { decide, rejectionTexts } from './offerDecision'
import { getCheckEligibility, getResumeOffer, setResumeJourney, updateMaxOffer } from './state'
import type { AcceptedLoan, Offer } from './types'

const steps = {
  calculator: ROUTE_LOANS_LOAN_CALCULATOR,
  chooseSettlement: ROUTE_LOANS_BUYOUT_CHOOSE_SETTLEMENT,
  settlement: ROUTE_LOANS_BUYOUT_SETTLEMENT,
} as const

/**
 * Fetches an offer and replaces the waiting screen with the next step. After a refused application that step is still
 * open, and the customer returns to it with their input.
 */
export function useRCMSOffer() {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { addEventParams } = useJourneyAnalytics()
  const { loading, error, retry } = useRead(getCheckEligibility, undefined, {
    onSuccess: (answer) => {
      const outcome = decide(answer)
      if (outcome === 'consolidation') return finishJourney(ROUTE_DEBT_CONSOLIDATION_SCREEN)
      if (outcome === 'exit' || outcome === 'deviation' || outcome === 'inProgress')
        return reject(rejectionTexts(lt, outcome))
      const { journeyType = '', applicationType = '' } = answer.data ?? {}
      addEventParams([
        { key: loansAnalyticsParams.JOURNEY_TYPE, value: journeyType },
        { key: loansAnalyticsParams.APPLICATION_TYPE, value: applicationType },
      ])
      dispatch(updateMaxOffer.clear())
      dispatch(setResumeJourney(false))
      dispatch(setJourneyType(journeyType))
      navigation.popTo(steps[outcome])
    },
  })
  return { offerLoader: loading, offerError: error, getOffer: retry }
}

/** Opens the calculator with the saved offer, and with the loan that was accepted from it. */
export function useResumeOffer(accepted: AcceptedLoan = {}) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const { send, waiting } = useLazyRead(getResumeOffer, {
    onSuccess: ({ data }) => {
      dispatch(setResumeJourney(true))
      if (data?.journeyType) dispatch(setJourneyType(data.journeyType))
      navigate(ROUTE_LOANS_LOAN_CALCULATOR, accepted)
    },
    onError: (error) => errorFloatingMessage(dispatch, refusalText(lt, error), true),
  })
  return { resume: () => send(), waiting }
}

/** Passes the offer to a step. Renders nothing without one, which happens while the journey closes. */
export function withOffer<Props extends object>(Step: ComponentType<Props & { offer: Offer }>) {
  return function StepWithOffer(props: Props) {
    const journey = useAppSelector((state) => state.loans.personalLoanJourney)
    const offer = journey.configureOffer.getOffer.loanOffer?.data
    if (!offer) return null
    const { employerChanged, probation } = journey.employmentCapture.submitEmploymentDetail.response ?? {}
    const { ibanRequired } = journey.onBoarding.getCustomerDetail.response ?? {}
    // The offer may omit what the bank already knows from the application.
    const known = {
      journeyType: journey.shared.journeyType,
      employerChanged,
      probation,
      totalExistingLoan: offer.currentLoanOutstanding,
      // Customers also enter an account if the bank doesn't say where they are paid.
      uaeftsFlag: ibanRequired && Boolean(journey.accountDetail.submitAccountDetail.response),
    }
    return <Step {...props} offer={{ ...known, ...offer }} />
  }
}
