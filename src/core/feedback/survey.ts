import type { TextKey } from '@/core/i18n/textKeys'
type SurveyStep = {
  type: 'question' | 'customFeedback' | 'showAcknowledge'
  /** as reported in events */
  title: string
  /** The text that the customer reads. Defaults to the title. */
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

/** The event for leaving each step. */
export const backDropEvents: Record<SurveyStep['type'], string> = {
  question: FEEDBACK_EVENTS.ANSWER_NOTNOW,
  customFeedback: FEEDBACK_EVENTS.COMMENT_NOTNOW,
  showAcknowledge: FEEDBACK_EVENTS.ACKNOWLEDGE_DONE,
}

/** The data of one survey so far. Every event contains all of it. */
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

/** A customer is asked for a review in the app store at most once in four months. */
export function isReviewDue(lastReview: number | null, now = new Date()): boolean {
  if (lastReview === null) return true
  const fourMonthsAgo = new Date(now)
  fourMonthsAgo.setMonth(now.getMonth() - 4)
  // In a shorter month, the 31st becomes the last day instead of the first day of the next month.
  if (fourMonthsAgo.getDate() !== now.getDate()) fourMonthsAgo.setDate(0)
  return lastReview < fourMonthsAgo.getTime()
}
