import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/core/components'
import { everySecond } from '@/core/platform/backgroundTimer'
import { OtpMessage } from './OtpMessage'
import { TimeLeft } from './TimeLeft'

type Props = {
  /** Timestamps in milliseconds between which no code is sent. */
  start: number
  end: number
  lockedOutCTAText?: string
  lockedOutCTACallback?: () => void
}

/** Shows how long to wait after too many requested codes. */
export function OtpLockedOutView({ start, end, lockedOutCTAText, lockedOutCTACallback }: Props) {
  const { t } = useTranslation()
  const [now, setNow] = useState(start)
  const secondsLeft = Math.max(0, Math.ceil((end - now) / 1000))
  useEffect(() => everySecond(() => setNow((before) => before + 1000)), [])
  return (
    <OtpMessage
      title={t('otpSetup.lockedOut.title')}
      text={
        secondsLeft ? (
          <>
            {t('otpSetup.lockedOut.text')} <TimeLeft seconds={secondsLeft} />
          </>
        ) : (
          t('otpSetup.lockedOut.over')
        )
      }
    >
      <Button primary onPress={lockedOutCTACallback}>
        {lockedOutCTAText}
      </Button>
    </OtpMessage>
  )
}
