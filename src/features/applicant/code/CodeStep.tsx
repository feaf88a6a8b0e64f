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

type Props<Response extends object> = {
  otp: ApplicantOtp<Response>
  /** The state of `otp.reducer` in the journey's slice. */
  state: ApplicantOtpState
  /** The number that the code is sent to, as displayed. */
  mobileNumber?: string
  email?: string
  /** The number is a customer's registered one and wasn't entered just now. */
  isRegistered?: boolean
  /** Sent on mount. Leave it out if a code has been sent already. */
  generate?: OtpRequest
  regenerate: OtpRequest
  validate: (code: string) => OtpRequest
  onValidated: (response: Response) => void
  /**
   * Called with the error code when no attempts are left or the bank refuses the application. The journey shows the
   * error.
   */
  onStopped: (errorCode: string) => void
  /** Leaves the journey while the applicant has to wait for a new code. */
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

/** The page body for entering an applicant's one-time password. */
export function CodeStep<Response extends object>(props: Props<Response>) {
  const { otp, state, mobileNumber, email, generate, regenerate, validate, onValidated, onStopped, onLeave } = props
  const { t } = useTranslation()
  const dispatch = useDispatch()
  // Until the reset on mount, `state` belongs to an earlier visit.
  const [isOpen, setIsOpen] = useState(false)
  // Failures are shown from `state`.
  const sending = useLazyRead(otp.generation, unreported)
  const checking = useLazyRead(otp.validation, { onSuccess: (response) => onValidated(response), ...unreported })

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
  const resend = () => sending.send(state.generated ? regenerate : (generate ?? regenerate))
  const isCheckFailed = state.generated && Boolean(state.otpError) && !state.isInvalidOTP
  const isUsedUp = state.hasExpired || (isCheckFailed && state.otpVerificationAttemptsRemaining <= 0)
  const ending = isUsedUp ? 'EXPIRED' : (state.failedToSendOTPToUser || state.isInvalidRequest) && 'NOT_SENT'

  if (ending)
    return (
      <OtpMessage title={t(`otpSetup.endings.${ending}.title`)} text={t(`otpSetup.endings.${ending}.text`)}>
        <Button primary onPress={resend}>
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
        handleGenerate={resend}
        handleValidate={(code) => checking.send(validate(code))}
        resetOTPGenerationTimer={() => dispatch(otp.resetTimer())}
        updateOTPGenerationTimer={() => dispatch(otp.updateTimer())}
        lockedOutCTAText={t('common.back')}
        lockedOutCallback={onLeave}
      />
    </>
  )
}
