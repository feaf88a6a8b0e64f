import { useDispatch } from 'react-redux'
import { clientIdOf } from '@/core/analytics/clientId'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { useTexts } from '@/core/i18n/useTexts'
import { CUSTOMER } from '@/core/navigation/answers'
import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_UPLOAD,
} from '@/core/navigation/routeNames'
import { type FreeRoute, useNavigation } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { UploadImageType } from '@/core/utils/documents'
import type { PaperStep } from '../documents/paperScreens'
import { papers } from '../documents/papers'
import type { PaperKind, ReadPaper, Sides } from '../documents/state'
import type { Frame } from '../shared/components/Step'
import { failingToErrorPage } from '../shared/failures'
import { useInsuranceExitHandler } from '../shared/useInsuranceExitHandler'
import { useSaveJourneyProgress } from '../shared/useSaveJourneyProgress'
import { HOLDER_TYPE } from './options'
import { motorClaimPostUpload, motorClaimProgress, type MotorClaimProgress, saveMotorClaimJourney } from './state'
import { claimStepAfter, claimSteps, correctedBy, isStepOpen, reachedIn } from './steps'
import './texts'

/** A step of the current claim. It saves the input and then opens the next step. */
export function useClaimStep(resumeRouteId: FreeRoute) {
  const w = useTexts('codes.insuranceOnboarding')

  const dispatch = useDispatch()
  const navigation = useNavigation()
  const claim = useAppSelector((state) => state.motorInsurance.saveMotorClaimJourney)
  const { addEventParam } = useJourneyAnalytics()
  const saving = useSaveJourneyProgress(motorClaimProgress, claim, resumeRouteId, saveMotorClaimJourney)
  const uploading = useOrder(motorClaimPostUpload, failingToErrorPage)
  const exit = useInsuranceExitHandler(motorClaimProgress)
  const at = claimSteps.indexOf(resumeRouteId)
  /** The furthest step reached so far. A saved claim resumes there. */
  const reached = claimSteps[Math.max(at, reachedIn(claim))]
  useOnMount(() => void dispatch(saveMotorClaimJourney({ resumeRouteId: reached })))

  const save = async (changes: MotorClaimProgress = {}) => {
    const corrected = correctedBy(changes, claim)
    const saved = await saving.save({ ...corrected, cancelJourney: false, resumeRouteId: reached })
    if (!saved.ok) return
    addEventParam('mid', clientIdOf(saved.response.ownerDetailsResponse?.mobileNo))
    navigation.navigate(claimStepAfter(resumeRouteId, { ...claim, ...corrected, resumeRouteId: reached }))
  }
  const upload = async (documentType: string, sides: Sides, changes?: MotorClaimProgress) => {
    const sent = await uploading.send({ ...sides, documentType, claimId: claim.claimId })
    if (sent.ok) await save(changes)
  }

  /** Leaving saves this step's input. The claim resumes on the furthest step, or on one that is incomplete. */
  const frameWith = (changes: MotorClaimProgress): Frame => ({
    title: w('motorClaim.documentList.title'),
    progress: (at + 1) / (claimSteps.length + 1),
    onExit: () =>
      exit(
        {
          ...claim,
          cancelJourney: false,
          ...correctedBy(changes, claim),
          resumeRouteId: reached,
        },
        // The bank is told each time that a correction was left.
        changes.cancelJourney ? undefined : claim,
      ),
    leaving: { heading: w('head'), message: w('message') },
  })
  return {
    claim,
    frame: frameWith({}),
    frameWith,
    save,
    upload,
    waiting: saving.waiting || uploading.waiting,
    isSent: !isStepOpen(resumeRouteId, claim),
  }
}

const paperSteps = {
  eidData: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD,
  dlData: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_UPLOAD,
  vrData: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_UPLOAD,
} as const

export function useClaimPaper(kind: PaperKind): PaperStep {
  const { claim, frame, frameWith, save, upload, waiting, isSent } = useClaimStep(paperSteps[kind])
  const isAnother = claim.driver === HOLDER_TYPE.OTHERS
  const driver = claim.driverDetailsResponseDto
  const confirm = ({ paper, sides }: ReadPaper) => {
    const changes = {
      eidData: { driverDetailsResponseDto: { ...driver, emiratesId: paper.identity_number } },
      dlData: { driverDetailsResponseDto: { ...driver, licenseNumber: paper.licence_number } },
      vrData: { vehicleDetailsResponseDto: { plateCode: paper.plateCode, plateNumber: paper.plate_number } },
    }
    upload(kind === 'eidData' ? UploadImageType.EID : papers[kind].type, sides, changes[kind])
  }
  return {
    frame,
    editFrame: frameWith({ cancelJourney: true }),
    unasked: ['plate_category', 'number_of_pass'],
    waiting,
    confirm,
    keep: isSent ? save : undefined,
    quoteId: claim.quoteId,
    about: kind === 'vrData' ? claim.policyNumber : isAnother ? claim.driver : CUSTOMER,
    // The stored licence was uploaded with the policy, so it may be a dependant's.
    isOnFile: { eidData: !isAnother, dlData: !isAnother && !claim.dependent, vrData: true }[kind],
  }
}
