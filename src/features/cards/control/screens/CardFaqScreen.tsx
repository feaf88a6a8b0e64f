import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ROUTE_CARD_FAQ } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { FaqPage } from '../../shared/FaqPage'

export default function CardFaqScreen({ route }: ScreenProps<typeof ROUTE_CARD_FAQ>) {
  const text = useSegmentTexts('productCreditCard.creditCards.cardControl')
  return <FaqPage title={route.params.title ?? text('faqTitle')} faqs={route.params.faqData} />
}
