import { useDispatch } from 'react-redux'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_HOME_FAILURE_MESSAGE, ROUTE_INSURANCE_HOME_QUOTATION } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import type { Frame } from '../common/components/Step'
import { tellAsFailed } from '../common/tellAsFailed'
import { useInBackground } from '../common/useInBackground'
import { useWords } from '../common/useWords'
import { buildHomeQuoteRequest, nextValueStep } from './covers'
import { emailLead, generateQuote, type HomeAnswers, type HomeCover, setHomeAnswers } from './state'
import './texts'

export function useHomeStep(progress: number) {
  const w = useWords()
  const dispatch = useDispatch()
  const answers = useAppSelector((state) => state.combinedInsurance.homeInsurance.homeInsuranceJourney)
  const frame: Frame = { title: w('home_insurance'), progress, onExit: backToDashboard }
  return { answers, frame, answer: (given: HomeAnswers) => void dispatch(setHomeAnswers(given)) }
}

/** Above the steps of a quotation, which stays saved when the customer leaves. */
export function useHomeQuoteFrame(progress: number, id: string): Frame {
  const w = useWords()
  const tellTeam = useInBackground(emailLead)
  const onExit = () => {
    tellTeam({ id })
    backToDashboard()
  }
  return { title: w('home_insurance'), progress, onExit, leaving: { heading: w('head'), message: w('quoteKept') } }
}

/** Leads from the value of one cover to the next, and from the last to the quotation or to a call from the insurer. */
export function useGenerateHomeQuote(after: HomeCover, progress: number) {
  const w = useWords('quote.homeInsurance.errorMsg')
  const navigation = useNavigation()
  const step = useHomeStep(progress)
  const { send, waiting } = useOrder(generateQuote, { onLost: tellAsFailed })

  const goOn = async (given: HomeAnswers) => {
    step.answer(given)
    const next = nextValueStep(step.answers.covers, after)
    if (next) return navigation.navigate(next)
    const request = buildHomeQuoteRequest({ ...step.answers, ...given })
    if (!(await send(request)).ok) return
    const {
      buildingTailorMadeOffer,
      homeContentTailorMadeOffer,
      personalBelongingsTailorMadeOffer,
      quoteId = '',
    } = request
    if (buildingTailorMadeOffer || homeContentTailorMadeOffer || personalBelongingsTailorMadeOffer)
      finishJourney(ROUTE_INSURANCE_HOME_FAILURE_MESSAGE, {
        heading: w('callYouBack'),
        subHeading: w(buildingTailorMadeOffer ? 'showingInterest35Mi' : 'showingInterest75per'),
      })
    else navigation.navigate(ROUTE_INSURANCE_HOME_QUOTATION, { quoteId })
  }
  return { ...step, goOn, waiting }
}
