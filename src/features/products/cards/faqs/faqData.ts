import type { Translate } from '@/core/i18n/textKeys'
import './texts'

const QUESTIONS = 10

/** What customers ask about a card that works in their phone before it has arrived. */
export const faqData = (t: Translate) =>
  Array.from({ length: QUESTIONS }, (_, at) => ({
    id: at + 1,
    question: t(`faqs.digitallyActiveCards.question${at + 1}`),
    answer: t(`faqs.digitallyActiveCards.answer${at + 1}`),
  }))
