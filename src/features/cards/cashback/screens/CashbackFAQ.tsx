import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { FaqPage } from '../../shared/FaqPage'

export default function CashbackFAQ() {
  const text = useSegmentTexts('productCreditCard.creditCards.cashback')
  const faqs = Array.from({ length: 8 }, (_, at) => ({
    question: text(`question${at + 1}`),
    answer: text(`answer${at + 1}`),
  }))
  return <FaqPage title={text('faqPageTitle')} faqs={faqs} />
}
