import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import { AppHeaderWithProgress, Button, ContactUs, ContactUsTypes, Layout } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { useNavigation } from '@/core/navigation/screenProps'
import { noteOrder, useBlockLeaving, waitForExitSheet } from '@/core/navigation/leaveGuard'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { Endpoints } from '@/core/network/endpoints'
import type { Outcome, Proof } from '@/core/state/defineRequest'
import { afterUnmount, hasSessionEnded } from '@/core/state/showFailure'
import { useAppSelector } from '@/core/state/useAppSelector'
import { handleOutcome } from '@/core/state/useOrder'
import { getApiError } from '@/core/utils/errorTexts'
import { endingOf, statusOf } from '../ending'
import {
  generateOTPRequest,
  generateOTPSuccess,
  isAboutCode,
  type OtpConfig,
  OTPErrors,
  orderRefusedWithCode,
  orderSentWithCode,
  resetGenerationTimer,
  resetOTPData,
  updateGenerationTimer,
} from '../state'
import { OtpEntryView } from './OtpEntryView'
import { OtpMessage } from './OtpMessage'

type Props = {
  otpConfig?: OtpConfig
  mobileNumber?: string
  customNumber?: boolean
  /** The default endpoint for sending a code. `otpConfig` may override it. */
  generateUrl: string
  generationPayload?: object
  requestWith: (proof: Proof) => UnknownAction
}

/**
 * The whole code step: requests a code, takes the input, sends the journey's request with it and returns the outcome.
 */
export function OtpStep({
  otpConfig = {},
  mobileNumber,
  customNumber,
  generateUrl,
  generationPayload,
  requestWith,
}: Props) {
  const { header = {}, generateOtpEndpoint, generateOtpPayload, isMock, journeyInitiator } = otpConfig
  const { order, apiEndpointUrl = Endpoints.POSTLOGIN_OTP_VERIFY_ENDPOINT, onErrorHandler, onLostHandler } = otpConfig
  const isOrder = Boolean(order) || apiEndpointUrl !== Endpoints.POSTLOGIN_OTP_VERIFY_ENDPOINT
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const otp = useAppSelector((state) => state.otp)
  /** Once true, the store may hold the state of a later code step that the journey has opened on top. */
  const [isDone, setIsDone] = useState(false)
  const isUntouched = !otp.generated && !otp.otpError

  const generate = () => {
    if (isMock) dispatch(generateOTPSuccess({}))
    else if (generateOtpEndpoint) dispatch(generateOTPRequest(generateOtpEndpoint, generateOtpPayload))
    else dispatch(generateOTPRequest(generateUrl, generationPayload))
  }
  const restart = () => {
    dispatch(resetOTPData())
    generate()
  }
  const leave = () => {
    const { routeOnTermination: end, paramsOnTermination } = otpConfig
    if (journeyInitiator) navigation.popTo(journeyInitiator.route)
    else if (end) finishJourney(end, paramsOnTermination as never)
    else navigation.goBack()
  }

  const isOpen = useRef(false)
  useOnFocus(() => {
    // The journey has moved on. A customer who comes back wants to go further back.
    if (isDone) navigation.goBack()
    // On mount the store may still hold the state of another code step.
    else if (!isOpen.current || isUntouched) restart()
    isOpen.current = true
  })
  useEffect(
    () => () => {
      isOpen.current = false
    },
    [],
  )

  const finish = (outcome: Outcome<unknown>, { closes }: { closes: boolean }) => {
    setIsDone(true)
    if (closes) navigation.goBack()
    handleOutcome(outcome, undefined, {
      onSuccess: (response) => otpConfig.onSuccessHandler?.(response),
      onError: onErrorHandler ? (error) => onErrorHandler(error) : undefined,
      onLost: onLostHandler && ((error) => onLostHandler(error)),
    })
  }

  const submit = async (code: string) => {
    // The phone may fill in the code while the confirmation for leaving is open.
    const question = waitForExitSheet()
    if (question && !((await question) && isOpen.current && navigation.isFocused())) return false
    if (isMock) return finish({ ok: true, response: {} }, { closes: false })
    const proof = { otp: code, challengeToken: otp.challengeToken }
    if (order) dispatch(orderSentWithCode())
    const request = { ...(order ? { ...order(), proof } : requestWith(proof)), handleInlineError: true }
    const outcome = await (dispatch(request) as unknown as Promise<Outcome<unknown>>)
    if (isOrder) noteOrder()

    const error = (!outcome.ok && outcome.error) || {}
    const stay = () => {
      otpConfig.onOtherRefusal?.()
      if (order) dispatch(orderRefusedWithCode(error))
    }
    // Before the sign-in there is no session, and the step stays open.
    if (hasSessionEnded(error)) return stay()
    if (!isOpen.current) return isOrder && handleOutcome(outcome, undefined, afterUnmount)
    if (outcome.ok) return finish(outcome, { closes: Boolean(order) })
    const isLost = isOrder && error.isLost && (error.errorCode === OTPErrors.SYSTEM_ERROR || !isAboutCode(error))
    // If only the code was to be checked, this step shows the failure and offers a new code.
    if (isLost || (!isAboutCode(error) && (isOrder || onErrorHandler)))
      finish({ ok: false, error: { ...error, isLost } }, { closes: true })
    else stay()
  }

  const ending = isDone ? undefined : endingOf(otp)
  const status = isUntouched ? 'SENDING' : ending ? 'OVER' : statusOf(otp)
  const { errorMsg, errorSubText } = getApiError(t, otp.otpError)
  // Leaving now would miss the outcome of the pending request.
  const isSending = otp.validatingOTP
  useBlockLeaving(isOrder && !isDone && Boolean(isSending))
  const canRetry = ending !== 'LOCKED' && ending !== 'BLOCKED'
  const leaveText = journeyInitiator?.btnText || t('common.back')
  const { headerText } = header

  return (
    <Layout.Scrollable
      header={
        <AppHeaderWithProgress
          {...(typeof headerText === 'string' ? { headerText } : { middle: headerText })}
          progress={header.progress}
          hideProgress={header.progress === undefined}
          disableLeft={isSending}
          disableBack={isSending}
          handleLeft={ending && otpConfig.routeOnTermination ? leave : undefined}
          hideRight={isSending}
          onExitConfirm={header.onExit ?? (otpConfig.routeOnTermination ? leave : undefined)}
        />
      }
    >
      {!isDone && (
        <OtpEntryView
          status={status}
          code={otp}
          mobileNumber={mobileNumber}
          email={otp.email}
          customNumber={customNumber}
          loadingComponent={otpConfig.loadingComponent}
          handleGenerate={generate}
          handleValidate={submit}
          handleResetData={() => dispatch(resetOTPData())}
          resetOTPGenerationTimer={() => dispatch(resetGenerationTimer())}
          updateOTPGenerationTimer={() => dispatch(updateGenerationTimer())}
          lockedOutCTAText={leaveText}
          lockedOutCallback={leave}
        />
      )}
      {ending && (
        <OtpMessage
          title={ending === 'REFUSED' ? errorMsg : t(`otpSetup.endings.${ending}.title`)}
          text={ending === 'REFUSED' ? errorSubText : t(`otpSetup.endings.${ending}.text`)}
        >
          {ending === 'BLOCKED' && <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />}
          <Button transparent={canRetry} onPress={leave}>
            {leaveText}
          </Button>
          {canRetry && (
            <Button primary onPress={restart}>
              {t(ending === 'REFUSED' ? 'common.tryAgain' : 'otpSetup.newCode')}
            </Button>
          )}
        </OtpMessage>
      )}
    </Layout.Scrollable>
  )
}
