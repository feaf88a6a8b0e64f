import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Button, InfoMessageRow } from '@/core/components'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useLazyRead, unreported } from '@/core/state/useOrder'
import { OtpEntryView } from '@/features/access/otp/components/OtpEntryView'
import { OtpMessage } from '@/features/access/otp/components/OtpMessage'
import { statusOf } from '@/features/access/otp/ending'
import type { ApplicantOtp, ApplicantOtpState, OtpRequest } from './defineOtp'
import '@/features/access/otp/texts'
import '../texts'

type Props<Answer extends object> = {
  otp: ApplicantOtp<Answer>
  /** What the journey's slice holds under `otp.reducer`. */
  state: ApplicantOtpState
  /** Where the code goes, as it is to be shown. */
  mobileNumber?: string
  email?: string
  /** The number is a customer's registered one, not one that was just typed. */
  isRegistered?: boolean
  /** Sent when the step opens; left out when a code is on its way already. */
  generate?: OtpRequest
  regenerate: OtpRequest
  validate: (code: string) => OtpRequest
  onValidated: (answer: Answer) => void
  /** The attempts are used up, or the bank refuses the application: the journey tells it, by this code. */
  onStopped: (errorCode: string) => void
  /** The way out while the applicant has to wait for a new code. */
  onLeave: () => void
}

function stopCodeOf(state: ApplicantOtpState) {
  const { otpError, generated, isLocked, isNonOTPError, isInvalidOTP } = state
  if (!otpError || state.otpMinutesLeftToUnblock) return ''
  const isStopped = generated
    ? isLocked || isNonOTPError || (isInvalidOTP && state.otpVerificationAttemptsRemaining <= 0)
    : !state.failedToSendOTPToUser && !state.isInvalidRequest
  return isStopped ? String(otpError.errorCode) : ''
}

/** The body of the page on which an applicant types a one-time password. */
export function CodeStep<Answer extends object>(props: Props<Answer>) {
  const { otp, state, mobileNumber, email, generate, regenerate, validate, onValidated, onStopped, onLeave } = props
  const { t } = useTranslation()
  const dispatch = useDispatch()
  // Until then the state is that of an earlier visit.
  const [isOpen, setIsOpen] = useState(false)
  // The state keeps each failure, and it is told from there.
  const sending = useLazyRead(otp.generation, unreported)
  const checking = useLazyRead(otp.validation, { onSuccess: (answer) => onValidated(answer), ...unreported })

  useOnMount(() => {
    dispatch(otp.reset())
    if (generate) sending.send(generate)
    else dispatch(otp.generation.success({}))
    setIsOpen(true)
  })

  const stopCode = isOpen ? stopCodeOf(state) : ''
  const stop = useEffectEvent(onStopped)
  useEffect(() => {
    if (stopCode) stop(stopCode)
  }, [stopCode])

  if (!isOpen || stopCode) return null
  const sendAgain = () => sending.send(state.generated ? regenerate : (generate ?? regenerate))
  const isCheckFailed = state.generated && Boolean(state.otpError) && !state.isInvalidOTP
  const isUsedUp = state.hasExpired || (isCheckFailed && state.otpVerificationAttemptsRemaining <= 0)
  const ending = isUsedUp ? 'EXPIRED' : (state.failedToSendOTPToUser || state.isInvalidRequest) && 'NOT_SENT'

  if (ending)
    return (
      <OtpMessage title={t(`otpSetup.endings.${ending}.title`)} text={t(`otpSetup.endings.${ending}.text`)}>
        <Button primary onPress={sendAgain}>
          {t('otpSetup.newCode')}
        </Button>
      </OtpMessage>
    )
  return (
    <>
      {isCheckFailed && <InfoMessageRow infoMessage={t('applicant.code.notChecked')} />}
      <OtpEntryView
        status={statusOf(state)}
        code={state}
        customNumber={!props.isRegistered}
        otpTitle={t(email ? 'applicant.code.emailTitle' : 'applicant.code.mobileTitle')}
        mobileNumber={mobileNumber}
        email={email}
        handleGenerate={sendAgain}
        handleValidate={(code) => checking.send(validate(code))}
        resetOTPGenerationTimer={() => dispatch(otp.resetTimer())}
        updateOTPGenerationTimer={() => dispatch(otp.updateTimer())}
        lockedOutCTAText={t('common.back')}
        lockedOutCallback={onLeave}
      />
    </>
  )
}
