import { FaqPage } from '../../shared/FaqPage'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.cashback'

export default function CashbackFAQ() {
  const text = useCardTexts(section)
  const faqs = Array.from({ length: 8 }, (_, at) => ({
    question: text(`question${at + 1}`),
    answer: text(`answer${at + 1}`),
  }))
  return <FaqPage title={text('faqPageTitle')} faqs={faqs} />
}
