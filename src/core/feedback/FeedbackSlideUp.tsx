import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { SlideUp } from '@/core/components/sheets/SlideUp'
import { requestAppReview } from '@/core/platform/review'
import { registerInAppReview } from '@/core/state/appActions'
import { feedbackSettingsSuccess } from '@/core/state/commonState'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { Rating } from './Smiley'
import { CommentStep, RatingStep, ThankYouStep } from './SurveySteps'
import {
  backDropEvents,
  defaultSurvey,
  emptyFeedbackEvent,
  FEEDBACK_EVENTS,
  type FeedbackEvent,
  isReviewDue,
  type Survey,
} from './survey'

type RatingRecord = Pick<FeedbackEvent, 'Question' | 'Rating' | 'FeedbackGiven'>
type Props = {
  /** Opens the sheet when this turns true. The sheet then closes itself. */
  showFeedback: boolean
  feedbackId?: string
  logger: (event: string, record: FeedbackEvent) => void
  survey?: Survey
  onAnswer?: (rating: RatingRecord) => void
}

/**
 * Asks how easy the bank was to deal with. After a low rating it asks for the reason, after the best one for a review
 * in the app store.
 */
export function FeedbackSlideUp({ showFeedback, feedbackId = '', logger, survey = defaultSurvey, onAnswer }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const lastReview = useAppSelector((state) => state.app.inAppReview.reviewDate)
  const [open, setOpen] = useState(false)
  const [at, setAt] = useState(0)
  const [record, setRecord] = useState<FeedbackEvent>(emptyFeedbackEvent)
  const step = survey.steps[at]

  const [wasShown, setWasShown] = useState(false)
  const opened = { ...emptyFeedbackEvent, FeedbackId: feedbackId, event: FEEDBACK_EVENTS.START }
  if (showFeedback !== wasShown) {
    setWasShown(showFeedback)
    if (showFeedback) {
      setOpen(true)
      setAt(0)
      setRecord(opened)
    }
  }
  const start = useEffectEvent(() => {
    logger(opened.event, opened)
    dispatch(feedbackSettingsSuccess({ isFeedbackVisible: false }))
  })
  useEffect(() => {
    if (showFeedback) start()
  }, [showFeedback])

  const log = (event: string, fields: Partial<FeedbackEvent> = {}) => {
    const next = { ...record, ...fields, event }
    setRecord(next)
    logger(event, next)
  }

  if (!step) return null
  if (!(step.type in backDropEvents)) throw new Error('UNIDENTIFIED_TEMPLATE')

  const leave = () => {
    setOpen(false)
    log(backDropEvents[step.type])
  }

  const rate = (rating: Rating) => {
    const answer = { Question: step.title, Rating: rating, FeedbackGiven: 1 }
    log(FEEDBACK_EVENTS.ANSWER, answer)
    onAnswer?.(answer)
    if (rating < 4) return setAt(at + 1)
    setOpen(false)
    if (rating === 5 && isReviewDue(lastReview)) {
      dispatch(registerInAppReview(Date.now()))
      requestAppReview()
    }
  }

  const comment = (text: string) => {
    log(FEEDBACK_EVENTS.COMMENT_SUBMIT, { Comment: text, type: FEEDBACK_EVENTS.COMMENT_SUBMIT })
    setAt(at + 1)
  }

  const title = step.titleKey ? t(step.titleKey) : step.title
  return (
    <SlideUp
      visible={open}
      uninvited
      onDismiss={leave}
      backdrop
      topbar
      animationType="fade"
      maxHeight="96%"
      // A tap beside the field must not discard the comment.
      useViewInContent={step.type === 'customFeedback'}
      scrolls
    >
      {step.type === 'question' && <RatingStep title={title} onRate={rate} onLeave={leave} />}
      {step.type === 'customFeedback' && <CommentStep onSubmit={comment} onLeave={leave} />}
      {step.type === 'showAcknowledge' && <ThankYouStep title={title} onLeave={leave} />}
    </SlideUp>
  )
}
