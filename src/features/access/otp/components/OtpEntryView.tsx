import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Link, LogoLoader, Text } from '@/core/components'
import { CodeInputBoxes, type CodeInputBoxesRef } from '@/core/components/forms/CodeInputBoxes'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import type { CodeStatus } from '../ending'
import type { CodeState } from '../state'
import { NotYourNumberSheet } from './NotYourNumberSheet'
import { OtpLockedOutView } from './OtpLockedOutView'
import { OtpRecipientRow } from './OtpRecipientRow'
import { OtpResendTimer } from './OtpResendTimer'

const LENGTH = 6
const WRONG_CODE_SHOWN = 5000

type Props = {
  status: CodeStatus
  code: CodeState
  otpTitle?: string
  /** Masked. */
  mobileNumber?: string
  /** Set if the code was sent by email. */
  email?: string
  /** The code was sent to a number other than the registered one. */
  customNumber?: boolean
  loadingComponent?: ReactElement
  handleGenerate: () => void
  /** Resolves to `false` if the code wasn't sent, so that it can be entered again. */
  handleValidate: (code: string) => unknown
  /** Called on unmount. */
  handleResetData?: () => void
  lockedOutCTAText: string
  lockedOutCallback: () => void
  resetOTPGenerationTimer: () => void
  updateOTPGenerationTimer: () => void
}

/**
 * Asks for a one-time password; the caller holds its state. Renders nothing once the code is accepted or can't be
 * entered any more: the caller's page shows what comes next. The journey must import `otp/texts` beside its own texts.
 */
export function OtpEntryView({
  status,
  code,
  otpTitle,
  mobileNumber,
  email,
  customNumber,
  loadingComponent,
  handleGenerate,
  handleValidate,
  handleResetData,
  lockedOutCTAText,
  lockedOutCallback,
  resetOTPGenerationTimer,
  updateOTPGenerationTimer,
}: Props) {
  const { t } = useTranslation()
  const styles = formStyles
  const theme = useTheme()
  const field = useRef<CodeInputBoxesRef>(null)
  const isSent = useRef(false)
  const [typed, setTyped] = useState('')
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  // Requesting another code clears the error, but not the flag.
  const wrongCodeError = code.isInvalidOTP ? code.otpError : null
  const isWrongCodeShown = useShownBriefly(wrongCodeError)

  const isChecking = status === 'CHECKING'
  const onLeave = useEffectEvent(() => {
    handleResetData?.()
    resetOTPGenerationTimer()
  })
  useEffect(() => () => onLeave(), [])

  // A keyboard may report the last digit twice, which must not send the order twice.
  useEffect(() => {
    isSent.current = isChecking
  }, [isChecking])
  const change = async (next: string) => {
    // The boxes unmount while a complete code is checked, and are empty when they return.
    setTyped(next.length < LENGTH ? next : '')
    if (next.length < LENGTH || isSent.current) return
    isSent.current = true
    field.current?.blur()
    if ((await handleValidate(next)) !== false) return
    isSent.current = false
    field.current?.reset()
  }
  const resend = () => {
    resetOTPGenerationTimer()
    handleGenerate()
  }

  if (isChecking && loadingComponent) return <View style={styles.middle}>{loadingComponent}</View>
  if (isChecking || status === 'SENDING') return <LogoLoader />
  if (status === 'HELD_BACK')
    return (
      <LockedOut
        minutes={code.otpMinutesLeftToUnblock}
        buttonText={lockedOutCTAText}
        onButtonPress={lockedOutCallback}
      />
    )
  if (status === 'OVER') return null

  const recipient = email ? 'otpSetup.emailSubTitle' : customNumber ? 'otpSetup.customSubTitle' : 'otpSetup.subTitle'
  const attempts = code.otpVerificationAttemptsRemaining
  const wrongCode = `${t('otpSetup.errors.invalid.title')} ${t(
    attempts === 1 ? 'otpSetup.errors.invalid.attempt' : 'otpSetup.errors.invalid.attempts',
    { attemptsCount: String(attempts) },
  )}`
  return (
    <View style={styles.form}>
      <View style={styles.words}>
        <Text variant="heading5" role="heading">
          {otpTitle || t('otpSetup.title')}
        </Text>
        <Text variant="paragraph4" grey heighted>
          {t(recipient)}
        </Text>
      </View>
      <OtpRecipientRow email={email} mobileNumberMasked={mobileNumber} />
      <View>
        <CodeInputBoxes
          ref={field}
          numberOfInputs={LENGTH}
          defaultValue={typed}
          invalid={isWrongCodeShown && !typed}
          handleChange={change}
          secureTextEntry
          autoComplete="one-time-code"
          autoFocus
          // The line below disappears after some seconds, and screen readers read the focused field: so the error is in
          // its label.
          accessibilityLabel={
            wrongCodeError && !typed ? `${t('otpSetup.codeLabel')}. ${wrongCode}` : t('otpSetup.codeLabel')
          }
        />
        <Text variant="paragraph4" color={theme.get('error')} style={styles.wrongCode}>
          {isWrongCodeShown && wrongCode}
        </Text>
      </View>
      <OtpResendTimer
        duration={code.timeLeftUntilOTPGenerationAllowed}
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

/** True for `WRONG_CODE_SHOWN` milliseconds after each new error. */
function useShownBriefly(error: unknown) {
  const [expired, setExpired] = useState<unknown>(null)
  useEffect(() => {
    if (!error) return
    const timer = setTimeout(() => setExpired(error), WRONG_CODE_SHOWN)
    return () => clearTimeout(timer)
  }, [error])
  return Boolean(error) && error !== expired
}

type LockedOutProps = { minutes: number; buttonText: string; onButtonPress: () => void }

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
