import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components'
import type { TextKey } from '@/core/i18n/textKeys'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { CUSTOMER } from '@/core/navigation/answers'
import {
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD,
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR,
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_RESULT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { inOrder } from '@/core/utils/masks'
import { isOzaApp } from '@/core/utils/segments'
import { useCardSupport } from '../../onboarding/components/CardOnboardingMessageView'
import { EidCapture } from '../../onboarding/components/identity'
import { suppEIDUpload } from '../state'

const captureTexts: Record<'title' | 'heading' | 'subHeading', TextKey> = {
  title: 'productCreditCard.suppOnboarding.productPage.pageTitle',
  heading: 'productCreditCard.suppOnboarding.eidUpload.heading',
  subHeading: 'productCreditCard.suppOnboarding.eidUpload.subHeading',
}
/** Refusals that another photo can solve are shown as a banner. The others have their own page. */
const banners: Record<string, 'eidSuppExpiredError' | 'ageLimit' | undefined> = {
  EID_EXPIRED: 'eidSuppExpiredError',
  EID_AGE_LIMIT: 'ageLimit',
}
const pages: Record<string, string | undefined> = {
  EID_ERROR_REAPPLIED: 'eidSuppSameAgainError',
  EID_ERROR_OWN_UPLOAD: 'eidSuppOwnIdError',
  EID_ERROR_CANCELLED: 'eidSuppCancelledError',
}

export default function SuppEIDUpload({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD>) {
  const dispatch = useDispatch()
  const text = useSegmentTexts('productCreditCard.suppOnboarding.eidUpload')
  const { email, phone } = useCardSupport()
  const { productItem, cardData } = route.params
  const { send, waiting } = useLazyRead(suppEIDUpload, {
    onSuccess: (ocrData) =>
      navigation.navigate(ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_RESULT, { productItem, cardData, ocrData }),
    onError: ({ errorCode }) => {
      const page = pages[errorCode ?? '']
      if (!page)
        return errorFloatingMessage(
          dispatch,
          text(banners[errorCode ?? ''] ?? 'eidUploadError', { contact: isOzaApp() ? inOrder(phone) : email }),
          true,
        )
      navigation.navigate(ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR, {
        error: { title: text(`${page}Title`, { cardName: cardData.title }), desc: text(`${page}Desc`) },
      })
    },
  })
  return (
    <EidCapture
      texts={captureTexts}
      variantId={productItem.variantId ?? cardData.variantId ?? ''}
      progress={3 / 7}
      loading={waiting}
      holder={CUSTOMER}
      onForm={send}
    />
  )
}
