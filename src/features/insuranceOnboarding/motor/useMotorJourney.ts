import { useDispatch } from 'react-redux'
import { useTexts } from '@/core/i18n/useTexts'
import { type About, CUSTOMER } from '@/core/navigation/answers'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR } from '@/core/navigation/routeNames'
import { type FreeRoute, useNavigation } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { papers } from '../documents/papers'
import type { PaperStep } from '../documents/paperScreens'
import { type PaperKind, type ReadPaper, setDocumentsData } from '../documents/state'
import { type Frame, leaveToInsuranceHome, leaveToPortfolio } from '../shared/components/Step'
import { useInsuranceExitHandler } from '../shared/useInsuranceExitHandler'
import {
  type FormValues,
  type MotorQuote,
  motorSaveDoc,
  motorSendEid,
  motorTriggerMail,
  type VehicleValues,
} from './state'
import '../shared/texts'

/** Identifies a car by its description. Undefined until the description is complete. */
const carIdOf = ({ year, make, model, spec, vehicleCategory }: VehicleValues): About =>
  vehicleCategory && [year, make, model, spec, vehicleCategory].map((code) => code?.id).join()

/** Identifies the driver: the customer, or a dependant by relation and name. */
const driverOf = ({ dependent, fullName }: FormValues, quote?: MotorQuote): About => {
  if (dependent) return `${dependent} ${fullName}`
  return quote?.dependent ? `dependant ${quote.firstName} ${quote.lastName}` : CUSTOMER
}

/** The input of a purchase or a renewal so far. */
export function useMotorJourney() {
  const plan = useAppSelector((state) => state.motorInsurance.selectedPlan)
  const values = useAppSelector((state) => state.motorInsurance.formValues)
  const documents = useAppSelector((state) => state.motorInsurance.documentsData)
  const quote = plan.selectedPlan
  return {
    ...plan,
    quote,
    values,
    documents,
    /**
     * The car that the input and documents of the later steps belong to. A car described earlier is identified by its
     * quotation.
     */
    car: quote?.renews ?? carIdOf(values) ?? quote?.quoteId,
    driver: driverOf(values, quote),
  }
}

/** The header of the steps after a quotation. Customers who leave receive the quotation by email. */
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

/** Ends the journey for a car whose price the insurer gives by phone. */
export const awaitPrice = () =>
  finishJourney(ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR, { hasInsurance: true, isTcJourney: true })

/** Stores a checked document with the quotation, then opens the next step. */
export function useQuotePaper(kind: PaperKind, next: FreeRoute, leave?: () => void): PaperStep {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { quote, car, driver } = useMotorJourney()
  const frame = useQuotedFrame({ eidData: 0.6, dlData: 0.7, vrData: 0.8 }[kind], quote?.quoteId, leave)
  const { send, waiting } = useOrder(kind === 'eidData' ? motorSendEid : motorSaveDoc, { onLost: showRepeatable })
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
    about: kind === 'vrData' ? car : driver,
    // A renewal keeps its quotation when the driver changes, so the licence stored with it may be another driver's.
    isOnFile: driver === CUSTOMER && !(kind === 'dlData' && quote?.renews),
  }
}

export function useFrame(progress: number): Frame {
  const w = useTexts('codes.insuranceOnboarding')
  return { title: w('motor_insurance_heading'), progress }
}
