import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import {
  ROUTE_CARD_ONBOARDING_EID_UPLOAD_RESULT,
  ROUTE_CARD_ONBOARDING_GENERIC_ERROR,
  ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS,
  ROUTE_CARD_ONBOARDING_REVIEW_PAGE,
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
  const [isWorkEntered, setIsWorkEntered] = useKept(CUSTOMER, 'isWorkEntered', false)
  const { send, waiting } = useLazyRead(postEIDConfirm, {
    onSuccess: (identity) => {
      const next = continueAfterIdentity(application, identity)
      // The review would show the employer on record again, although the customer has corrected it there.
      const isCorrected = isWorkEntered && next === ROUTE_CARD_ONBOARDING_REVIEW_PAGE
      navigation.navigate(isCorrected ? ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS : next, {
        ...application,
        ...identity,
        appRefId,
        eidName,
        onChecked: () => setIsWorkEntered(true),
      })
    },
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
