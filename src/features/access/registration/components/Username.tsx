import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { CustomTextInput } from '@/core/components/forms/CustomTextInput'
import { useOnMount } from '@/core/navigation/useOnMount'
import { selectAuthCard } from '@/core/session/sessionActions'
import { USERNAME_LENGTH, UsernameFormValid, usernameConfig } from '../credentialRules'
import { CheckUserType } from '../state'
import { useInlineError } from '../useInlineError'
import { useUsernameAvailibility } from '../useUsernameAvailibility'
import { RuleList } from './RuleList'
import { ScreenTitle } from './ScreenTitle'
import { StepButton } from './StepButton'
import '../texts'

type Props = {
  checkUserType?: CheckUserType
  /** Shown above the field. */
  usernameInfo?: ReactNode
  disableHeading?: boolean
  inputLabelText?: string
  btnText?: string
  onSuccess?: (chosen: { username: string }) => void
}

/** The step that asks for a new user name and stores it for the journey. */
export function Username({
  checkUserType = CheckUserType.VOL,
  usernameInfo,
  disableHeading = false,
  inputLabelText,
  btnText,
  onSuccess,
}: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [username, setUsername] = useState('')
  const [isTooLong, setIsTooLong] = useState(false)
  const [error, checkLater] = useInlineError('username')
  // A lost response of an earlier journey may belong to another customer.
  useOnMount(() => dispatch(selectAuthCard({ sentUsername: undefined })))
  const { userAvailbility, userAvailbilityLoading, userAvailbilityError, isTaken } = useUsernameAvailibility(
    username,
    checkUserType,
  )
  const rules = usernameConfig(username, userAvailbility)
  const tooLong = isTooLong && t('kit.tooLong', { most: USERNAME_LENGTH })
  const refusal = isTaken ? t('signup.username.taken') : userAvailbilityError ? t('signup.username.unchecked') : ''

  const change = (typed: string) => {
    const text = typed.trim()
    // A pasted name isn't cut to another one.
    setIsTooLong(text.length > USERNAME_LENGTH)
    if (text.length > USERNAME_LENGTH) return
    checkLater(text)
    setUsername(text)
  }
  const choose = () => {
    dispatch(selectAuthCard({ username }))
    onSuccess?.({ username })
  }

  return (
    <>
      {!disableHeading && (
        <ScreenTitle title={t('signup.username.heading')} subtitle={t('signup.username.subHeading')} />
      )}
      {usernameInfo}
      <CustomTextInput
        label={inputLabelText ?? t('signup.username.inputLabel')}
        value={username}
        onChangeText={change}
        error={tooLong || error || refusal || false}
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username-new"
        textContentType="username"
      />
      <RuleList rules={rules} asking={userAvailbilityLoading ? 'usernameAvailable' : undefined} />
      <StepButton text={btnText ?? t('signup.username.cta')} disabled={!UsernameFormValid(rules)} onPress={choose} />
    </>
  )
}
