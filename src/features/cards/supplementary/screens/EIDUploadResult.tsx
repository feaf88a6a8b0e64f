import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  ROUTE_CARD_SUPP_ONBOARDING_APPLICANT_DETAILS,
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_RESULT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { EidResultPage } from '../../onboarding/components/identity'
import { suppEIDConfirm } from '../state'

export default function EIDUploadResult({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_RESULT>) {
  const dispatch = useDispatch()
  const text = useSegmentTexts('productCreditCard.suppOnboarding')
  const { ocrData } = route.params
  const { send, waiting } = useLazyRead(suppEIDConfirm, {
    onSuccess: ({ processed }) =>
      processed
        ? navigation.navigate(ROUTE_CARD_SUPP_ONBOARDING_APPLICANT_DETAILS, route.params)
        : errorFloatingMessage(dispatch, text('eidUploadResult.notProcessed'), true),
  })
  return (
    <EidResultPage
      title={text('productPage.pageTitle')}
      progress={4 / 7}
      ocrData={ocrData}
      loading={waiting}
      onConfirm={() => send({ appRefId: ocrData.appRefId })}
    />
  )
}
