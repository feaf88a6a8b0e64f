/*
 * Provides the screens that capture the Emirates ID and the passport. Both use useUpload, which
 * turns the chosen pictures into an upload, sends it, and hands the properties read from them to
 * the screen. The screen stores the reading, logs the step and moves on. Failures, whether from
 * the service or found before sending, go to the step's fail handler together with the document
 * type.
 */
import { useDispatch } from 'react-redux'
import type { PickerWords } from '@/core/components/media/FileUploadPicker'
import { type CaptureTexts, DocumentUploadView } from '@/core/documents/DocumentUploadView'
import type { LocalFile } from '@/core/files/fileTypes'
import {
  ROUTE_CASA_ONBOARDING_EID_VERIFICATION,
  ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { UploadImageType } from '@/core/utils/documents'
import { type Reading, setEidDetails, setPassportDetails } from '../customerRecord'
import { employmentInfoSelector } from '../employment/state'
import { refusalWith } from '../errors/getCommonError'
import { type Step, useStep } from '../useStep'
import { getEidImageDataToUpload } from './casaOcrUtils'
import { uploadImages, type UploadType } from './state'

/**
 * These are text keys, not translated texts.
 */
const pickerWords: PickerWords = {
  title: 'codes.casa.onboarding.capture.picker.title',
  CAMERA: 'codes.casa.onboarding.capture.picker.takePhoto',
  GALLERY: 'codes.casa.onboarding.capture.picker.gallery',
  cancel: 'common.cancel',
  refused: {
    title: 'codes.casa.onboarding.capture.picker.denied',
    text: 'codes.casa.onboarding.capture.picker.deniedText',
    retry: 'codes.casa.onboarding.capture.picker.retry',
    leave: 'codes.casa.onboarding.capture.picker.sure',
  },
}

/**
 * Carries the upload shared by both screens. onRead receives what was read and runs only after a
 * successful order.
 */
function useUpload(step: Step, uploadType: UploadType, onRead: (reading: Reading) => void) {
  // Adding the document type lets tellingOf say which document could not be read.
  const fail = (failure: ApiFailure) => step.fail({ ...failure, uploadType })
  // The substituted code matters: a failure without one would be worded as an unanswered request
  // instead of an unreadable picture.
  const { send, waiting } = useOrder(uploadImages, {
    onSuccess: ({ properties }) => onRead(properties),
    // An answer that names no refusal and has read nothing: the pictures were not good enough.
    onError: (failure) => fail(failure.status === 'success' ? refusalWith('E_INVALID_OCR_BLANK') : failure),
    onLost: fail,
  })
  // The pictures come as separate arguments, and flatMap drops a missing one, so a front without a
  // back gives a list of one. The form values aren't needed.
  const next = async (_form: unknown, front?: LocalFile, back?: LocalFile) => {
    const upload = await getEidImageDataToUpload(
      uploadType,
      [front, back].flatMap((picture) => picture ?? []),
    )
    // No upload body means that no picture was given or one couldn't be read. Nothing is sent
    // then, and the customer gets the same message as for a blank picture.
    if (upload) send(upload)
    else fail(refusalWith('E_INVALID_OCR_BLANK'))
  }
  // The keys match the props of DocumentUploadView, into which both screens spread this object.
  return { next, loading: waiting, pickerWords }
}

/**
 * Builds the keys from the document name, so both documents need the same heading and subHeading
 * entries in the texts.
 */
const textsOf = (document: 'eid' | 'passport'): CaptureTexts => ({
  title: 'codes.casa.onboarding.capture.title',
  heading: `codes.casa.onboarding.capture.${document}.heading`,
  subHeading: `codes.casa.onboarding.capture.${document}.subHeading`,
  submitBtnLabel: 'codes.casa.onboarding.nextButtonLabel',
})

/**
 * Handles the Emirates ID for all applicants; Gold eligibility only changes the names of the
 * analytics events here.
 */
export function ImageCaptureScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch()
  const { isGoldEligible } = useAppSelector(employmentInfoSelector)
  const step = useStep('Identity', 'CaptureEID', {
    adjustEventName: 'ZCapture_EID_page_loaded',
    adjustVelmoraEventName: isGoldEligible ? 'Step_30_Gold_Emirates_ID' : 'Step_14_Emirates_ID',
    gaEventName: 'CASA_Identity_CaptureEID_PageLoaded',
  })
  // The reading is stored before navigating, so that the verification screen can find it in the
  // store.
  const upload = useUpload(step, UploadImageType.EID, (reading) => {
    dispatch(setEidDetails(reading))
    step.logAnalyticEvents({
      adjustEventName: 'ZCapture_EID_back_page_completed',
      adjustVelmoraEventName: isGoldEligible ? 'Step_31_Gold_Confirm_Emirates_ID' : 'Step_15_Upload_Emirates_ID',
    })
    navigation.navigate(ROUTE_CASA_ONBOARDING_EID_VERIFICATION)
  })
  return <DocumentUploadView progress={0.36} textConfig={textsOf('eid')} {...upload} />
}

/** Asked of Gold applicants only. */
export function PassportCaptureScreen({ navigation }: ScreenProps) {
  // Follows the same path as the Emirates ID, but asks for a single picture, stores the reading as
  // passport details and continues to the source of wealth.
  const dispatch = useDispatch()
  const step = useStep('Identity', 'CapturePassport', {
    adjustEventName: 'Zpassport_page_loaded',
    adjustVelmoraEventName: 'Step_33_Gold_Passport',
  })
  const upload = useUpload(step, UploadImageType.PASSPORT, (reading) => {
    dispatch(setPassportDetails(reading))
    step.logAnalyticEvents({
      adjustEventName: 'Zpassport_captured',
      adjustVelmoraEventName: 'Step_34_Gold_Verify_Passport',
    })
    navigation.navigate(ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH)
  })
  return <DocumentUploadView progress={0.38} uploadType="SINGLE" textConfig={textsOf('passport')} {...upload} />
}
