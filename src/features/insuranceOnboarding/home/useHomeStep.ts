import { useDispatch } from 'react-redux'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_HOME_FAILURE_MESSAGE, ROUTE_INSURANCE_HOME_QUOTATION } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { isRefusal } from '@/core/state/requestState'
import { showRepeatable } from '@/core/state/showFailure'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import type { Frame } from '../shared/components/Step'
import { useInsuranceExitHandler } from '../shared/useInsuranceExitHandler'
import { answersThatCount, buildHomeQuoteRequest, homeOf, isTailorMade, nextValueStep } from './covers'
import { useDomesticHelpers, useLatestQuote } from './quoted'
import { generateQuote, type HomeAnswers, type HomeCover, onCloseLeadEmail } from './state'

export function useHomeStep(progress: number) {
  const w = useTexts('codes.insuranceOnboarding')
  const selections = useAppSelector((state) => state.combinedInsurance.homeInsurance)
  const answers = answersThatCount(
    Object.values(selections).reduce<HomeAnswers>((all, one) => ({ ...all, ...one }), {}),
  )
  const frame: Frame = { title: w('home_insurance'), progress, onExit: backToDashboard }
  return { answers, frame, dispatch: useDispatch() }
}

/** The header of a quotation's steps. The quotation stays saved when the customer leaves. */
export function useHomeQuoteFrame(progress: number, id: string): Frame {
  const w = useTexts('codes.insuranceOnboarding.quotation.homeInsurance')
  const exit = useInsuranceExitHandler(onCloseLeadEmail, backToDashboard)
  const leaving = { heading: w('savedJourney'), message: `${w('savedMsg')} ${w('byVisiting')}` }
  return {
    title: useTexts('codes.insuranceOnboarding')('home_insurance'),
    progress,
    onExit: () => exit({ id }),
    leaving,
  }
}

/**
 * Opens the step for the next cover's value. After the last one, it opens the quotation, or the page that announces the
 * insurer's call.
 */
export function useGenerateHomeQuote(after: HomeCover, progress: number) {
  const navigation = useNavigation()
  const { addEventParam } = useJourneyAnalytics()
  const w = useTexts('codes.insuranceOnboarding')
  const step = useHomeStep(progress)
  // The customer may come back from the quotation, where they may have changed the number of helpers.
  const { quoteId, insured } = useLatestQuote({ quoteId: step.answers.quoteId ?? '' })
  const helpers = useDomesticHelpers({ quoteId }, { onError: () => undefined })
  const { send, waiting } = useOrder(generateQuote, {
    onLost: (error, { payload, tell }) => (isTailorMade(payload) ? tell() : showRepeatable(error)),
  })

  const goOn = async (selection: { type: string; payload: HomeAnswers }) => {
    step.dispatch(selection)
    const next = nextValueStep(step.answers.covers, after)
    if (next) return navigation.navigate(next)
    const request = buildHomeQuoteRequest({ ...step.answers, ...selection.payload, quoteId })
    if (!(await send(request)).ok) return
    const { buildingTailorMadeOffer: tailorMade } = request
    if (!isTailorMade(request)) {
      // With other covers the insurer creates a new quotation, so the helpers have to be added again.
      const { domesticHelpers: count = 0 } = step.answers
      const added = count > 0 && !insured?.domesticHelpers && (await helpers.cover(count))
      const lacksHelpers = added && !added.ok
      if (lacksHelpers && !isRefusal(added.error)) return
      return navigation.navigate(ROUTE_INSURANCE_HOME_QUOTATION, {
        quoteId,
        insured: homeOf(step.answers, request),
        lacksHelpers,
      })
    }
    addEventParam('error', w('quote.homeInsurance.errorMsg.incaseOfAny'))
    finishJourney(ROUTE_INSURANCE_HOME_FAILURE_MESSAGE, { tailorMade })
  }
  // The property has been saved, but not its values.
  const frame = { ...step.frame, leaving: { heading: w('head'), message: w('homeKept') } }
  return { ...step, frame, goOn, waiting: waiting || helpers.waiting }
}
