import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/core/components/buttons/Button'
import { Text } from '@/core/components/typography/Text'
import { everySecond } from '@/core/platform/backgroundTimer'
import { TimeLeft } from './TimeLeft'

type Props = {
  /** Seconds left. The caller subtracts one at each `updateOTPGenerationTimer`. */
  duration?: number
  handleResend?: () => void
  updateOTPGenerationTimer?: () => void
}

/** Counts down until another code can be requested, then shows the button for it. */
export function OtpResendTimer({ duration = 90, handleResend, updateOTPGenerationTimer }: Props) {
  const { t } = useTranslation()
  const [isOver, setIsOver] = useState(false)
  if (duration <= 0 && !isOver) setIsOver(true)

  const count = useEffectEvent(() => {
    let left = duration
    return everySecond(() => {
      left -= 1
      if (left >= 0) updateOTPGenerationTimer?.()
    })
  })
  useEffect(() => (isOver ? undefined : count()), [isOver])

  if (isOver)
    return (
      <Button primary testID="resendButton" onPress={handleResend}>
        {t('lable.resend')}
      </Button>
    )
  return (
    <Text variant="paragraph4" grey>
      {t('otpSetup.resendPossibleText')} <TimeLeft seconds={duration} />
    </Text>
  )
}
