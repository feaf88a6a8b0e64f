import type { ROUTE_CARD_FAQ } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { FaqPage } from '../../shared/FaqPage'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

export default function CardFaqScreen({ route }: ScreenProps<typeof ROUTE_CARD_FAQ>) {
  const text = useCardTexts('creditCards.cardControl')
  return <FaqPage title={route.params.title ?? text('faqTitle')} faqs={route.params.faqData} />
}
