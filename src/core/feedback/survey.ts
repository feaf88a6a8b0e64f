import type { TextKey } from '@/core/i18n/textKeys'
type SurveyStep = {
  type: 'question' | 'customFeedback' | 'showAcknowledge'
  /** as it is reported */
  title: string
  /** The text that the customer reads; the title itself when left out. */
  titleKey?: TextKey
  questions?: { id: string; template: string }[]
}
export type Survey = { id: string; steps: SurveyStep[] }

export const defaultSurvey: Survey = {
  id: 'kycCompletion',
  steps: [
    {
      type: 'question',
      title: 'How easy was it to do business with Velmora today?',
      titleKey: 'feedback.question',
      questions: [{ id: 'Q111', template: 'question_smileys' }],
    },
    { type: 'customFeedback', title: 'Thank you, for the feedback' },
    { type: 'showAcknowledge', title: 'Thank you for your feedback', titleKey: 'feedback.thankYou' },
  ],
}

export const FEEDBACK_EVENTS = {
  START: 'Feedback_Popup_Opened',
  ANSWER: 'Feedback_Popup_Ratings_RatingGiven',
  ANSWER_NOTNOW: 'Feedback_Popup_Ratings_NotNow',
  COMMENT_SUBMIT: 'Feedback_Popup_Comment_Submit',
  COMMENT_NOTNOW: 'Feedback_Popup_Comment_NotNow',
  ACKNOWLEDGE_DONE: 'Feedback_Popup_Acknowledge_Done',
} as const

/** What leaving each step is reported as. */
export const backDropEvents: Record<SurveyStep['type'], string> = {
  question: FEEDBACK_EVENTS.ANSWER_NOTNOW,
  customFeedback: FEEDBACK_EVENTS.COMMENT_NOTNOW,
  showAcknowledge: FEEDBACK_EVENTS.ACKNOWLEDGE_DONE,
}

/** What one showing has learnt so far; every event carries all of it. */
export type FeedbackEvent = {
  event: string
  Question: string
  Comment: string
  Rating: number | ''
  FeedbackGiven: number | ''
  FeedbackId: string
  type?: string
}
export const emptyFeedbackEvent: FeedbackEvent = {
  event: '',
  Question: '',
  Comment: '',
  Rating: '',
  FeedbackGiven: '',
  FeedbackId: '',
}

/** The store asks a customer for a review at most once in four months. */
export function isReviewDue(lastReview: number | null, now = new Date()): boolean {
  if (lastReview === null) return true
  const fourMonthsAgo = new Date(now)
  fourMonthsAgo.setMonth(now.getMonth() - 4)
  // The thirty-first of a shorter month is its last day, not the next month's first.
  if (fourMonthsAgo.getDate() !== now.getDate()) fourMonthsAgo.setDate(0)
  return lastReview < fourMonthsAgo.getTime()
}
