import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { PasswordInput } from '@/core/components/forms/PasswordInput'
import { useAppSelector } from '@/core/state/useAppSelector'
import { Validator } from '@/core/utils/validators'
import { authUserRequest } from '../state'
import { SetupStep } from './SetupStep'

type Props = {
  section: string
  subTitles?: string[]
  buttonText: string
  /** What the bank is told beside the password. */
  request: { username: string; needsRecreatePW?: boolean }
}

/** Asks for a password and has the bank check it. */
export function PasswordStep({ request, ...texts }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const loading = useAppSelector((state) => state.loginsetup.auth.user.loading)
  const [password, setPassword] = useState('')
  return (
    <SetupStep
      {...texts}
      loading={loading}
      disabled={loading || !Validator.password(password)}
      onPress={() => dispatch(authUserRequest({ ...request, password }))}
    >
      <PasswordInput autoFocus label={t('lable.password')} value={password} onChangeText={setPassword} />
    </SetupStep>
  )
}
