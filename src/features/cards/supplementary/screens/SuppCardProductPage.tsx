import { InfoMessageRow, Loaded, Page, PageFooter } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS,
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD,
  ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardProductView } from '../../content/components/CardProductView'
import { type CardCmsRecord, useCardContent } from '../../content/useCardContent'

export default function SuppCardProductPage({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE>) {
  const text = useSegmentTexts('productCreditCard.suppOnboarding')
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
