import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  ROUTE_CARD_ONBOARDING_EID_UPLOAD_RESULT,
  ROUTE_CARD_ONBOARDING_GENERIC_ERROR,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { continueAfterIdentity, progressOf } from '../application'
import { EidResultPage } from '../components/identity'
import { postEIDConfirm } from '../state'

export default function CardEIDUploadResult({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_EID_UPLOAD_RESULT>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const { ocrData, ...application } = route.params
  const { appRefId, fullName: eidName } = ocrData
  const { send, waiting } = useLazyRead(postEIDConfirm, {
    onSuccess: (identity) =>
      navigation.navigate(continueAfterIdentity(application, identity), {
        ...application,
        ...identity,
        appRefId,
        eidName,
      }),
    onError: () => navigation.navigate(ROUTE_CARD_ONBOARDING_GENERIC_ERROR),
  })
  return (
    <EidResultPage
      title={text('title')}
      progress={progressOf(application, 1)}
      ocrData={ocrData}
      loading={waiting}
      onConfirm={() => send({ appRefId })}
    />
  )
}
