import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Loaded, Page, PageFooter } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS,
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD,
  ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCreditCardProductName } from '@/core/utils/products'
import { CardProductView } from '../../content/components/CardProductView'
import { type CardCmsRecord, useCardContent } from '../../content/useCardContent'

export default function SuppCardProductPage({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.suppOnboarding')
  const productItem = route.params.item
  const { variantId, assetCode, plasticTypeDescription } = productItem
  const content = useCardContent(variantId ? 'variantId' : 'productCode', variantId ?? assetCode)
  // Cards that are no longer sold aren't in the content system.
  const own = { title: getCreditCardProductName(t, plasticTypeDescription), productCode: assetCode }
  const response = content.response ?? (content.loading || content.error ? undefined : own)
  const apply = (cardData: CardCmsRecord) =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS, {
      cardData,
      supplementaryCard: true,
      onKFSAgree: () => navigation.navigate(ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD, { productItem, cardData }),
    })
  return (
    <Page title={text('productPage.pageTitle')}>
      <Loaded state={{ ...content, response }}>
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
