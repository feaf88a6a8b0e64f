import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Link, LogoLoader, Text } from '@/core/components'
import { CodeInputBoxes, type CodeInputBoxesRef } from '@/core/components/forms/CodeInputBoxes'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import type { OtpState } from '../state'
import { NotYourNumberSheet } from './NotYourNumberSheet'
import { OtpLockedOutView } from './OtpLockedOutView'
import { OtpRecipientRow } from './OtpRecipientRow'
import { OtpResendTimer } from './OtpResendTimer'

const LENGTH = 6
const WRONG_CODE_SHOWN = 5000

type FromState =
  | 'email'
  | 'generatingOTP'
  | 'generated'
  | 'validatingOTP'
  | 'validated'
  | 'isInvalidOTP'
  | 'hasExpired'
  | 'failedToSendOTPToUser'
  | 'isInvalidRequest'
  | 'otpVerificationAttemptsRemaining'
  | 'otpMinutesLeftToUnblock'
  | 'timeLeftUntilOTPGenerationAllowed'

type Props = Partial<Pick<OtpState, FromState>> & {
  otpTitle?: string
  /** Masked. */
  mobileNumber?: string
  /** The code went to a number that is not the registered one. */
  customNumber?: unknown
  loadingComponent?: ReactElement
  error?: OtpState['otpError']
  lockedOut?: boolean
  handleGenerate?: () => void
  handleValidate?: (code: string) => void
  handleSuccess?: () => void
  /** Runs when the view goes away. */
  handleResetData?: () => void
  handleVerificationExceeded?: () => void
  lockedOutCTAText?: string
  lockedOutCallback?: () => void
  resetOTPGenerationTimer?: () => void
  updateOTPGenerationTimer?: () => void
}

/**
 * Asks for a one-time password, whoever keeps its state. Shows nothing once the code was accepted or can't be entered
 * any more: the page around it goes on from there. A journey that draws it imports `otp/texts` beside its own texts.
 */
export function OtpEntryView({
  otpTitle,
  mobileNumber = '',
  email,
  customNumber,
  loadingComponent,
  error = null,
  generatingOTP = true,
  generated = false,
  validatingOTP = false,
  validated = false,
  lockedOut = false,
  isInvalidOTP = false,
  hasExpired,
  failedToSendOTPToUser,
  isInvalidRequest,
  otpVerificationAttemptsRemaining: attempts = 0,
  otpMinutesLeftToUnblock = 0,
  timeLeftUntilOTPGenerationAllowed,
  handleGenerate,
  handleValidate,
  handleSuccess,
  handleResetData,
  handleVerificationExceeded,
  lockedOutCTAText = '',
  lockedOutCallback,
  resetOTPGenerationTimer,
  updateOTPGenerationTimer,
}: Props) {
  const { t } = useTranslation()
  const styles = formStyles
  const theme = useTheme()
  const field = useRef<CodeInputBoxesRef>(null)
  const isSent = useRef(false)
  const [code, setCode] = useState('')
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const isWrongCodeShown = useShownForAWhile(isInvalidOTP ? error : null)

  const isWaiting = validatingOTP || generatingOTP
  const isExceeded = !isWaiting && (lockedOut || attempts <= 0)
  const onSuccess = useEffectEvent(() => handleSuccess?.())
  const onExceeded = useEffectEvent(() => handleVerificationExceeded?.())
  const onLeave = useEffectEvent(() => {
    handleResetData?.()
    resetOTPGenerationTimer?.()
  })
  useEffect(() => {
    if (validated) onSuccess()
  }, [validated])
  useEffect(() => {
    if (isExceeded) onExceeded()
  }, [isExceeded])
  useEffect(() => () => onLeave(), [])

  // A keyboard may report the last digit twice: the customer's money must not be sent twice for it.
  useEffect(() => {
    isSent.current = validatingOTP
  }, [validatingOTP])
  const change = (next: string) => {
    // The boxes leave while a whole code is checked; when they come back, they are empty for the next one.
    setCode(next.length < LENGTH ? next : '')
    if (next.length < LENGTH || isSent.current) return
    isSent.current = true
    field.current?.blur()
    handleValidate?.(next)
  }
  const resend = () => {
    resetOTPGenerationTimer?.()
    handleGenerate?.()
  }

  if (validatingOTP && loadingComponent) return <View style={styles.middle}>{loadingComponent}</View>
  if (isWaiting) return <LogoLoader />
  if (!generated && error && otpMinutesLeftToUnblock)
    return (
      <LockedOut minutes={otpMinutesLeftToUnblock} buttonText={lockedOutCTAText} onButtonPress={lockedOutCallback} />
    )
  if (validated || hasExpired || failedToSendOTPToUser || isInvalidRequest || isExceeded) return null

  const recipient = email ? 'emailSubTitle' : customNumber ? 'customSubTitle' : 'subTitle'
  const attemptsCount = String(attempts)
  return (
    <View style={styles.form}>
      <View style={styles.words}>
        <Text variant="heading5" role="heading">
          {otpTitle || t('otpSetup.title')}
        </Text>
        <Text variant="paragraph4" grey heighted>
          {t(`otpSetup.${recipient}`)}
        </Text>
      </View>
      <OtpRecipientRow email={email} mobileNumberMasked={mobileNumber} />
      <View>
        <CodeInputBoxes
          ref={field}
          numberOfInputs={LENGTH}
          defaultValue={code}
          invalid={isWrongCodeShown && !code}
          handleChange={change}
          secureTextEntry
          autoComplete="one-time-code"
          autoFocus
          accessibilityLabel={t('otpSetup.codeLabel')}
        />
        <Text variant="paragraph4" color={theme.get('error')} role="alert" style={styles.wrongCode}>
          {isWrongCodeShown &&
            `${t('otpSetup.errors.invalid.title')} ${t(
              `otpSetup.errors.invalid.${attempts === 1 ? 'attempt' : 'attempts'}`,
              { attemptsCount },
            )}`}
        </Text>
      </View>
      <OtpResendTimer
        duration={timeLeftUntilOTPGenerationAllowed}
        handleResend={resend}
        updateOTPGenerationTimer={updateOTPGenerationTimer}
      />
      <Link
        text={t('otpSetup.otpNotReceivedCtaText')}
        themeVariant="primary"
        style={styles.link}
        onPress={() => setIsSheetOpen(true)}
      />
      <NotYourNumberSheet
        visible={isSheetOpen}
        isTyped={Boolean(customNumber || email)}
        buttonText={t('lable.gotIt')}
        buttonCallback={() => setIsSheetOpen(false)}
      />
    </View>
  )
}

/** True for a while from each new error on. */
function useShownForAWhile(error: unknown) {
  const [past, setPast] = useState<unknown>(null)
  useEffect(() => {
    if (!error) return
    const timer = setTimeout(() => setPast(error), WRONG_CODE_SHOWN)
    return () => clearTimeout(timer)
  }, [error])
  return Boolean(error) && error !== past
}

type LockedOutProps = { minutes: number; buttonText: string; onButtonPress?: () => void }

function LockedOut({ minutes, buttonText, onButtonPress }: LockedOutProps) {
  const [start] = useState(Date.now)
  return (
    <OtpLockedOutView
      start={start}
      end={start + minutes * 60_000}
      lockedOutCTAText={buttonText}
      lockedOutCTACallback={onButtonPress}
    />
  )
}

const formStyles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  form: { paddingTop: spacing.xl, gap: spacing.lg },
  words: { gap: spacing.sm },
  link: { alignSelf: 'flex-start' },
  wrongCode: { minHeight: 22, marginTop: spacing.sm },
})
