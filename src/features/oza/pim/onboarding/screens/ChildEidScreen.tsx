import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import {
  type ROUTE_PIMCHILD_ETB_ONBOARDING_EID,
  ROUTE_PIMCHILD_ETB_ONBOARDING_EID_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { UPLOAD_DOCUMENT_TYPE } from '@/features/identity/shared/documents'
import { usePimOnboardingAnalytics } from '../analytics'
import { showError } from '../errors'
import { checkChildId } from '../rules'
import { pimEtbChildOnBoardingEIDUpload, useChildOnboardingInfo } from '../state'

export default function ChildEidScreen({ navigation, route }: ScreenProps<typeof ROUTE_PIMCHILD_ETB_ONBOARDING_EID>) {
  const analytics = usePimOnboardingAnalytics()
  const { setChildInfoData } = useChildOnboardingInfo()
  const { send, waiting } = useLazyRead(pimEtbChildOnBoardingEIDUpload, {
    onError: showError,
    onSuccess: ({ properties: read = {} }) => {
      setChildInfoData('livenessCheckDone', false)
      const errorCode = checkChildId(read)
      if (errorCode) return showError({ errorCode })
      navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_EID_DETAILS, { read })
    },
  })
  const taken = { front: analytics.childEmirateIdFrontUploaded, back: analytics.childEmirateIdBackUploaded }
  const removed = { front: analytics.childEmirateIdFrontRemoved, back: analytics.childEmirateIdBackRemoved }
  return (
    <DocumentUploadView
      holder={route.params.application}
      progress={0.22}
      textConfig={{
        title: 'codes.oza.pim.etbChildOnboarding.eid.header',
        heading: 'codes.oza.pim.etbChildOnboarding.eid.title',
        subHeading: 'codes.oza.pim.etbChildOnboarding.eid.intro',
        ocrDocumentType: { submitValue: UPLOAD_DOCUMENT_TYPE.EID },
      }}
      loading={waiting}
      onTake={(side) => taken[side]()}
      onRemove={(side) => removed[side]()}
      next={(form) => send(form)}
    />
  )
}
