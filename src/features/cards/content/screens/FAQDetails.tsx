import type { ROUTE_CARD_ONBOARDING_FAQ_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { FaqPage } from '../../shared/FaqPage'

export default function FAQDetails({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_FAQ_DETAILS>) {
  const { title, faqs = [] } = route.params.faqData
  return <FaqPage title={title} faqs={faqs} />
}
