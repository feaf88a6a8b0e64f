import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components'
import type { KeyIn, TextKey } from '@/core/i18n/textKeys'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_CARD_ONBOARDING_EID_UPLOAD, ROUTE_CARD_ONBOARDING_EID_UPLOAD_RESULT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { progressOf } from '../application'
import { EidCapture } from '../components/identity'
import { postEIDUpload } from '../state'

const captureTexts: Record<'title' | 'heading' | 'subHeading', TextKey> = {
  title: 'productCreditCard.cardOnboarding.title',
  heading: 'productCreditCard.cardOnboarding.eidUpload.heading',
  subHeading: 'productCreditCard.cardOnboarding.eidUpload.subHeading',
}
const uploadErrors: Record<string, KeyIn<'productCreditCard.cardOnboarding.eidUpload'> | undefined> = {
  EID_EXPIRED: 'expired',
  EID_NOT_OWN: 'notOwn',
  E_OCR_UNABLE_TO_PROCESS: 'unreadable',
}

export default function CardEIDUpload({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_EID_UPLOAD>) {
  const dispatch = useDispatch()
  const text = useSegmentTexts('productCreditCard.cardOnboarding.eidUpload')
  const { send, waiting } = useLazyRead(postEIDUpload, {
    onSuccess: (ocrData) => navigation.navigate(ROUTE_CARD_ONBOARDING_EID_UPLOAD_RESULT, { ...route.params, ocrData }),
    onError: ({ errorCode }, { tell }) => {
      const known = uploadErrors[errorCode ?? '']
      return known ? errorFloatingMessage(dispatch, text(known), true) : tell()
    },
  })
  return (
    <EidCapture
      texts={captureTexts}
      variantId={route.params.productItem.variantId}
      progress={progressOf(route.params, 1)}
      loading={waiting}
      holder={CUSTOMER}
      onForm={send}
    />
  )
}
