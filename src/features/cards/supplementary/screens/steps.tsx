import { useDispatch } from 'react-redux'
import { errorFloatingMessage, InfoMessageRow, Loaded, Page, PageFooter } from '@/core/components'
import type { TextKey } from '@/core/i18n/textKeys'
import {
  ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS,
  ROUTE_CARD_SUPP_ONBOARDING_APPLICANT_DETAILS,
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD,
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR,
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_RESULT,
  ROUTE_CARD_SUPP_ONBOARDING_OPEN_APPLICATION,
  ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAsk } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { isOzaApp } from '@/core/utils/segments'
import { CardProductView } from '../../content/CardProductView'
import { type CardCmsRecord, useCardContent } from '../../content/useCardContent'
import { useCardSupport } from '../../onboarding/components/CardOnboardingMessageView'
import { EidCapture, EidResultPage } from '../../onboarding/components/identity'
import { CardChoice } from '../../shared/CardItems'
import { useCardTexts } from '../../shared/hooks'
import { getEligibleSuppCards, suppEIDConfirm, suppEIDUpload } from '../state'
import '../texts'

const section = 'suppOnboarding'

export function PrimaryCardSelectionList({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
  const eligible = useRead(getEligibleSuppCards, undefined, {
    onSuccess: ({ hasOpenApplication }) =>
      hasOpenApplication && navigation.replace(ROUTE_CARD_SUPP_ONBOARDING_OPEN_APPLICATION),
  })
  return (
    <CardChoice
      title={text('productPage.pageTitle')}
      heading={text('primaryCardSelection.heading')}
      emptyTitle={text('primaryCardSelection.none')}
      state={eligible}
      items={eligible.response?.cards ?? []}
      onChoose={(item) => navigation.navigate(ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE, { item })}
    />
  )
}

export function SuppCardProductPage({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE>) {
  const text = useCardTexts(section)
  const productItem = route.params.item
  const { variantId, assetCode } = productItem
  const content = useCardContent(variantId ? 'variantId' : 'productCode', variantId ?? assetCode)
  const apply = (cardData: CardCmsRecord) =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS, {
      cardData,
      supplementaryCard: true,
      onKFSAgree: () => navigation.navigate(ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD, { productItem, cardData }),
    })
  return (
    <Page title={text('productPage.pageTitle')}>
      <Loaded state={content}>
        {(cardData) => (
          <>
            <InfoMessageRow infoMessage={text('productPage.note')} />
            <CardProductView supplementary card={cardData} />
            <PageFooter action={{ label: text('productPage.apply'), onPress: () => apply(cardData) }} />
          </>
        )}
      </Loaded>
    </Page>
  )
}

const captureTexts: Record<'title' | 'heading' | 'subHeading', TextKey> = {
  title: 'productCreditCard.suppOnboarding.productPage.pageTitle',
  heading: 'productCreditCard.suppOnboarding.eidUpload.heading',
  subHeading: 'productCreditCard.suppOnboarding.eidUpload.subHeading',
}
/** Refusals that another picture mends stand on the banner; the others have a page. */
const banners: Record<string, 'eidSuppExpiredError' | 'ageLimit' | undefined> = {
  EID_EXPIRED: 'eidSuppExpiredError',
  EID_AGE_LIMIT: 'ageLimit',
}
const pages: Record<string, string | undefined> = {
  EID_ERROR_REAPPLIED: 'eidSuppSameAgainError',
  EID_ERROR_OWN_UPLOAD: 'eidSuppOwnIdError',
  EID_ERROR_CANCELLED: 'eidSuppCancelledError',
}

export function EIDUpload({ navigation, route }: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD>) {
  const dispatch = useDispatch()
  const text = useCardTexts(`${section}.eidUpload`)
  const { email, phone } = useCardSupport()
  const { productItem, cardData } = route.params
  const { send, waiting } = useAsk(suppEIDUpload, {
    onSuccess: (ocrData) =>
      navigation.navigate(ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_RESULT, { productItem, cardData, ocrData }),
    onError: ({ errorCode }) => {
      const page = pages[errorCode ?? '']
      if (!page)
        return errorFloatingMessage(
          dispatch,
          text(banners[errorCode ?? ''] ?? 'eidUploadError', { contact: isOzaApp() ? phone : email }),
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
      onForm={send}
    />
  )
}

export function EIDUploadResult({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_RESULT>) {
  const dispatch = useDispatch()
  const text = useCardTexts(section)
  const { ocrData } = route.params
  const { send, waiting } = useAsk(suppEIDConfirm, {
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
