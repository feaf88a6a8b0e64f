import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import { AppHeaderWithProgress, Button, ContactUs, ContactUsTypes, Layout } from '@/core/components'
import type { Navigation } from '@/core/navigation/screenProps'
import { useOnVisit } from '@/core/navigation/useOnOpen'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getApiError } from '@/core/utils/errorTexts'
import { endingOf, isRequestRefused } from '../ending'
import {
  generateOTPRequest,
  generateOTPSuccess,
  type OtpConfig,
  resetGenerationTimer,
  resetOTPData,
  updateGenerationTimer,
  validateOTPSuccess,
} from '../state'
import { OtpEntryView } from './OtpEntryView'
import { OtpMessage } from './OtpMessage'

/** What a request carries to show that the customer has the code. */
type Proof = { otp: string; otpChallengeToken: string }

type Props = {
  otpConfig?: OtpConfig
  mobileNumber?: string
  customNumber?: boolean
  /** Where a code is asked for, and with what, when the journey does not say. */
  generateUrl: string
  generationPayload?: object
  requestWith: (proof: Proof) => UnknownAction
}

/** The whole step: has a code sent, takes it, sends the request with it and hands the outcome to the journey. */
export function OtpStep({
  otpConfig = {},
  mobileNumber,
  customNumber,
  generateUrl,
  generationPayload,
  requestWith,
}: Props) {
  const { header = {}, generateOtpEndpoint, generateOtpPayload, isMock, journeyInitiator } = otpConfig
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation<Navigation>()
  const otp = useAppSelector((state) => state.otp)
  /** From then on the state may be that of another such step, which the journey has opened above this one. */
  const [isDone, setIsDone] = useState(false)
  const isUntouched = !otp.generated && !otp.otpError

  const generate = () => {
    if (isMock) dispatch(generateOTPSuccess({}))
    else if (generateOtpEndpoint) dispatch(generateOTPRequest(generateOtpEndpoint, generateOtpPayload))
    else dispatch(generateOTPRequest(generateUrl, generationPayload))
  }
  const startAgain = () => {
    dispatch(resetOTPData())
    generate()
  }
  const leave = () => {
    const route = journeyInitiator?.route || otpConfig.routeOnTermination
    if (route) navigation.navigate(route, undefined, { pop: true, merge: true })
    else navigation.goBack()
  }

  useOnVisit(() => {
    // The journey has gone on from here: whoever comes back wants to go further back.
    if (isDone) navigation.goBack()
    else if (isUntouched) generate()
    else if (isRequestRefused(otp)) startAgain()
  })

  const onError = useEffectEvent(() => {
    if (!isDone && otp.otpError && isRequestRefused(otp)) otpConfig.onErrorHandler?.(otp.otpError)
  })
  useEffect(() => onError(), [otp.otpError])

  const ending = isDone ? undefined : endingOf(otp)
  const isEnded = ending === 'REFUSED' ? !otpConfig.onErrorHandler : Boolean(ending)
  const { errorMsg, errorSubText } = getApiError(t, otp.otpError)
  // The outcome of a request under way must not be missed.
  const isSending = otp.validatingOTP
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
          hideRight={isSending}
          onExitConfirm={header.onExit ?? (otpConfig.routeOnTermination ? leave : undefined)}
        />
      }
    >
      {!isDone && (
        <OtpEntryView
          {...otp}
          error={otp.otpError}
          generatingOTP={otp.generatingOTP || isUntouched}
          lockedOut={otp.isLocked || isEnded}
          mobileNumber={mobileNumber}
          customNumber={customNumber}
          loadingComponent={otpConfig.loadingComponent}
          handleGenerate={generate}
          handleValidate={(code) =>
            dispatch(
              isMock ? validateOTPSuccess({}) : requestWith({ otp: code, otpChallengeToken: otp.challengeToken }),
            )
          }
          handleSuccess={() => {
            setIsDone(true)
            otpConfig.onSuccessHandler?.(otp.otpData)
          }}
          handleResetData={() => dispatch(resetOTPData())}
          resetOTPGenerationTimer={() => dispatch(resetGenerationTimer())}
          updateOTPGenerationTimer={() => dispatch(updateGenerationTimer())}
          lockedOutCTAText={leaveText}
          lockedOutCallback={leave}
        />
      )}
      {ending && isEnded && (
        <OtpMessage
          title={ending === 'REFUSED' ? errorMsg : t(`otpSetup.endings.${ending}.title`)}
          text={ending === 'REFUSED' ? errorSubText : t(`otpSetup.endings.${ending}.text`)}
        >
          {ending === 'BLOCKED' && <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />}
          <Button transparent={canRetry} onPress={leave}>
            {leaveText}
          </Button>
          {canRetry && (
            <Button primary onPress={startAgain}>
              {t(ending === 'REFUSED' ? 'common.retry' : 'otpSetup.newCode')}
            </Button>
          )}
        </OtpMessage>
      )}
    </Layout.Scrollable>
  )
}
