import { type ComponentProps, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { PasswordInput } from '@/core/components/forms/PasswordInput'
import { useLazyRead } from '@/core/state/useOrder'
import { Validator } from '@/core/utils/validators'
import { authUser } from '../state'
import { SetupStep } from './SetupStep'

type Props = Pick<ComponentProps<typeof SetupStep>, 'section' | 'subTitles' | 'buttonText'> & {
  /** Sent with the password. */
  request: { username: string; needsRecreatePW?: boolean }
  onAccepted?: () => void
}

/** Asks for a password and checks it with the bank. */
export function PasswordStep({ request, onAccepted, ...texts }: Props) {
  const { t } = useTranslation()
  const { send, waiting: loading } = useLazyRead(authUser, { onSuccess: onAccepted })
  const [password, setPassword] = useState('')
  return (
    <SetupStep
      {...texts}
      loading={loading}
      disabled={!Validator.password(password)}
      onPress={() => send({ ...request, password })}
    >
      <PasswordInput autoFocus label={t('lable.password')} value={password} onChangeText={setPassword} />
    </SetupStep>
  )
}
