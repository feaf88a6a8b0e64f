import { useEffect, useEffectEvent } from 'react'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Loaded, Page, PageFooter } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  ROUTE_CARD_ONBOARDING_ETB_WELCOME,
  ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS,
  ROUTE_CARD_ONBOARDING_PRODUCT_PAGE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardProductView } from '../../content/components/CardProductView'
import { type CardCmsRecord, useCardContent } from '../../content/useCardContent'
import { numberOfStepsOf } from '../application'
import { eventParamsOf, firstStepOf } from '../firstStep'

export default function CardProductPage({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_PRODUCT_PAGE>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const { addEventParams } = useJourneyAnalytics()
  const { item: productItem, onApply } = route.params
  const content = useCardContent('variantId', productItem.variantId)
  const report = useEffectEvent(() => content.response && addEventParams(eventParamsOf(productItem, content.response)))
  const productCode = content.response?.productCode
  useEffect(() => {
    if (productCode) report()
  }, [productCode])

  const begin = (cardData: CardCmsRecord) => {
    const application = { productItem, cardData, numberOfSteps: numberOfStepsOf(cardData) }
    if (productItem.data.journeyType === 'ETB') navigation.navigate(ROUTE_CARD_ONBOARDING_ETB_WELCOME, application)
    else navigation.navigate(firstStepOf(application), application)
  }
  const apply = (cardData: CardCmsRecord) =>
    onApply
      ? onApply(cardData)
      : navigation.navigate(ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS, { cardData, onKFSAgree: () => begin(cardData) })
  return (
    <Page title={text('title')}>
      <Loaded state={content}>
        {(cardData) => (
          <>
            <CardProductView card={cardData} />
            <PageFooter action={{ label: text('cardSelection.applyCardBtn'), onPress: () => apply(cardData) }} />
          </>
        )}
      </Loaded>
    </Page>
  )
}
