import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Sheet } from '@/core/components'
import { WarningIcon } from '@/core/components/icons/drawings'
import { selectAuthCard } from '@/core/session/sessionActions'
import type { Order } from '@/core/state/defineRequest'
import { useOrder } from '@/core/state/useOrder'
import { CreatePasswordForm } from '@/features/access/registration/components/CreatePasswordForm'
import { useAuthCardJourney } from '@/features/access/registration/state'
import type { Credentials } from './defineCredentials'
import { goToLogin, LoginMayExist } from './LoginMayExist'
import '../texts'

type Props = { order: Order<Credentials, unknown>; onSubmit?: () => void; onCreated: () => void }

/**
 * The page body after `Username`: asks for a password and creates the login. The account exists already, so the form
 * stays open after any failure.
 */
export function FirstPassword({ order, onSubmit, onCreated }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { username, sentUsername } = useAuthCardJourney()
  const [failure, setFailure] = useState<{ isShown: boolean; kind: 'failed' | 'lost' | 'refusedAfterLost' }>({
    isShown: false,
    kind: 'failed',
  })
  const fail = () => setFailure({ isShown: true, kind: sentUsername ? 'refusedAfterLost' : 'failed' })
  const { send, waiting } = useOrder(order, {
    onSuccess: onCreated,
    onError: fail,
    onUnheard: fail,
    onLost: () => {
      dispatch(selectAuthCard({ sentUsername: sentUsername || username }))
      setFailure({ isShown: true, kind: 'lost' })
    },
  })

  const submit = (password: string) => {
    onSubmit?.()
    send({ username, password })
  }
  const close = () => setFailure({ ...failure, isShown: false })
  const signIn = { label: t('common.logIn'), onPress: goToLogin }
  const retry = { label: t('common.tryAgain'), onPress: close }
  // After a lost response, a refusal may mean that the login exists already.
  const isRefusedAfterLost = failure.kind === 'refusedAfterLost'

  return (
    <>
      <LoginMayExist />
      <CreatePasswordForm loading={waiting} onConfirmValid={submit} />
      <Sheet
        visible={failure.isShown}
        onDismiss={close}
        icon={<WarningIcon />}
        title={t(`applicant.credentials.${failure.kind}.title`)}
        text={t(`applicant.credentials.${failure.kind}.text`, { name: sentUsername })}
        secondary={isRefusedAfterLost ? retry : failure.kind === 'lost' && signIn}
        action={isRefusedAfterLost ? signIn : retry}
      />
    </>
  )
}
