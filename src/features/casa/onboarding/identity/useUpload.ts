import type { PickerWords } from '@/core/components/media/FileUploadPicker'
import type { CaptureTexts } from '@/core/documents/DocumentUploadView'
import type { LocalFile } from '@/core/files/fileTypes'
import type { ApiFailure } from '@/core/state/requestState'
import { useOrder } from '@/core/state/useOrder'
import type { Reading } from '../customerRecord'
import { refusalWith } from '../errors/getCommonError'
import type { Step } from '../useStep'
import { getEidImageDataToUpload } from './casaOcrUtils'
import { uploadImages, type UploadType } from './state'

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

/** A key that identifies the same photos. */
export const photosOf = (...sides: (LocalFile | undefined)[]) => sides.map((side) => side?.uri).join()

export function useUpload(step: Step, uploadType: UploadType, onRead: (reading: Reading, photos: string) => void) {
  const fail = (failure: ApiFailure) => step.fail({ ...failure, uploadType })
  const { send, waiting } = useOrder(uploadImages, {
    // A success without recognised fields: the photos weren't good enough.
    onError: (failure) => fail(failure.status === 'success' ? refusalWith('E_INVALID_OCR_BLANK') : failure),
    onLost: fail,
  })
  const next = async (_form: unknown, front?: LocalFile, back?: LocalFile) => {
    const upload = await getEidImageDataToUpload(
      uploadType,
      [front, back].flatMap((picture) => picture ?? []),
    )
    if (!upload) return fail(refusalWith('E_INVALID_OCR_BLANK'))
    const outcome = await send(upload)
    if (outcome.ok) onRead(outcome.response.properties, photosOf(front, back))
  }
  return { next, loading: waiting, pickerWords }
}

export const textsOf = (document: 'eid' | 'passport'): CaptureTexts => ({
  title: 'codes.casa.onboarding.capture.title',
  heading: `codes.casa.onboarding.capture.${document}.heading`,
  subHeading: `codes.casa.onboarding.capture.${document}.subHeading`,
  submitBtnLabel: 'codes.casa.onboarding.nextButtonLabel',
})
