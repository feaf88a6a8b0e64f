import { useDispatch } from 'react-redux'
import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { UploadImageType } from '@/core/utils/documents'
import { customerMoreInfoSelector, setPassportDetails } from '../../customerRecord'
import { useStep } from '../../useStep'
import { textsOf, useUpload } from '../useUpload'

/** Only for Gold applicants. */
export default function ImageCapturePassportScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch()
  const { eidDetails } = useAppSelector(customerMoreInfoSelector)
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
  return (
    <DocumentUploadView
      holder={eidDetails.identity_number}
      progress={0.38}
      uploadType="SINGLE"
      textConfig={textsOf('passport')}
      {...upload}
    />
  )
}
