/*
 * Flips a flag on each press and hands it to the feedback slide-up, whose events go to the
 * console; a second press therefore turns showFeedback off again.
 */
import { useState } from 'react'
import { Button } from '@/core/components/buttons/Button'
import { FeedbackSlideUp } from '@/core/feedback/FeedbackSlideUp'

export default function FeedbackSection() {
  const [asked, setAsked] = useState(false)
  return (
    <>
      <Button onPress={() => setAsked(!asked)}>Ask for feedback</Button>
      <FeedbackSlideUp showFeedback={asked} feedbackId="kit" logger={(event, record) => console.info(event, record)} />
    </>
  )
}
