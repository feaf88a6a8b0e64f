import { useDispatch } from 'react-redux'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR } from '@/core/navigation/routeNames'
import { type FreeRoute, useNavigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { papers } from '../documents/papers'
import type { PaperStep } from '../documents/paperScreens'
import { type PaperKind, type ReadPaper, setDocumentsData } from '../documents/state'
import { type Frame, leaveToInsuranceHome, leaveToPortfolio } from '../shared/components/Step'
import { tellAsFailed } from '../shared/tellAsFailed'
import { useInsuranceExitHandler } from '../shared/useInsuranceExitHandler'
import { motorSaveDoc, motorSendEid, motorTriggerMail } from './state'
import '../shared/texts'

/** What a purchase or a renewal has gathered so far. */
export function useMotorJourney() {
  const plan = useAppSelector((state) => state.motorInsurance.selectedPlan)
  const values = useAppSelector((state) => state.motorInsurance.formValues)
  const documents = useAppSelector((state) => state.motorInsurance.documentsData)
  return { ...plan, quote: plan.selectedPlan, values, documents }
}

/** Above the steps that follow a quotation: whoever leaves is mailed the quotation. */
export function useQuotedFrame(progress: number, quoteId: string | undefined, leave = leaveToInsuranceHome): Frame {
  const w = useTexts('codes.insuranceOnboarding')
  const exit = useInsuranceExitHandler(motorTriggerMail, leave)
  return {
    title: w('motor_insurance_heading'),
    progress,
    onExit: () => exit({ handleQuoteEmail: true, quoteId }),
    leaving: { heading: w('head'), message: w(leave === leaveToPortfolio ? 'renewalKept' : 'quoteKept') },
  }
}

/** Ends the journey of a car for which the insurer gives its price on the telephone. */
export const awaitPrice = () =>
  finishJourney(ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR, { hasInsurance: true, isTcJourney: true })

/** Stores a checked document with the quotation, and then opens the next step. */
export function useQuotePaper(kind: PaperKind, next: FreeRoute, leave?: () => void): PaperStep {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { quote, values } = useMotorJourney()
  const frame = useQuotedFrame({ eidData: 0.6, dlData: 0.7, vrData: 0.8 }[kind], quote?.quoteId, leave)
  const { send, waiting } = useOrder(kind === 'eidData' ? motorSendEid : motorSaveDoc, { onLost: tellAsFailed })
  const confirm = async ({ paper, sides }: ReadPaper) => {
    const saved = await send({ ...sides, quoteId: quote?.quoteId, documentType: papers[kind].type })
    if (!saved.ok) return
    dispatch(setDocumentsData({ [kind]: paper }))
    navigation.navigate(next)
  }
  return {
    frame,
    waiting,
    confirm,
    quoteId: quote?.quoteId,
    isForSomebodyElse: quote?.dependent || Boolean(values.dependent),
  }
}

export function useFrame(progress: number): Frame {
  const w = useTexts('codes.insuranceOnboarding')
  return { title: w('motor_insurance_heading'), progress }
}
