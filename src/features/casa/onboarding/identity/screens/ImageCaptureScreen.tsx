import { useDispatch } from 'react-redux'
import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_CASA_ONBOARDING_EID_VERIFICATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { UploadImageType } from '@/core/utils/documents'
import { setEidDetails } from '../../customerRecord'
import { employmentInfoSelector } from '../../employment/state'
import { useStep } from '../../useStep'
import { photosOf, textsOf, useUpload } from '../useUpload'

export default function ImageCaptureScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch()
  const { isGoldEligible } = useAppSelector(employmentInfoSelector)
  const step = useStep('Identity', 'CaptureEID', {
    adjustEventName: 'ZCapture_EID_page_loaded',
    adjustVelmoraEventName: isGoldEligible ? 'Step_30_Gold_Emirates_ID' : 'Step_14_Emirates_ID',
    gaEventName: 'CASA_Identity_CaptureEID_PageLoaded',
  })
  // The same photos aren't uploaded twice, because a new reading would overwrite the applicant's corrections.
  const [photosRead, keepPhotosRead] = useKept<string>(CUSTOMER, 'photosRead')
  const goOn = () => navigation.navigate(ROUTE_CASA_ONBOARDING_EID_VERIFICATION)
  const { next, ...upload } = useUpload(step, UploadImageType.EID, (reading, photos) => {
    dispatch(setEidDetails(reading))
    keepPhotosRead(photos)
    step.logAnalyticEvents({
      adjustEventName: 'ZCapture_EID_back_page_completed',
      adjustVelmoraEventName: isGoldEligible ? 'Step_31_Gold_Confirm_Emirates_ID' : 'Step_15_Upload_Emirates_ID',
    })
    goOn()
  })
  return (
    <DocumentUploadView
      holder={CUSTOMER}
      progress={0.36}
      textConfig={textsOf('eid')}
      {...upload}
      next={(form, front, back) => (photosOf(front, back) === photosRead ? goOn() : next(form, front, back))}
    />
  )
}
