import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Sheet } from '@/core/components'
import { WarningIcon } from '@/core/components/icons/drawings'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import type { Order } from '@/core/state/defineRequest'
import { useOrder } from '@/core/state/useOrder'
import { CreatePasswordForm } from '@/features/access/registration/components/CreatePasswordForm'
import { useAuthCardJourneyUsername } from '@/features/access/registration/state'
import type { Credentials } from './defineCredentials'
import '../texts'

type Props = { order: Order<Credentials, unknown>; onSubmit?: () => void; onCreated: () => void }

/**
 * The body of the page after `Username`: takes the password and has the credentials created. The account exists by now,
 * so no failure leads away from the form.
 */
export function FirstPassword({ order, onSubmit, onCreated }: Props) {
  const { t } = useTranslation()
  const { username } = useAuthCardJourneyUsername()
  const [failure, setFailure] = useState({ isShown: false, kind: 'failed' })
  const { send, waiting } = useOrder(order, {
    onSuccess: onCreated,
    onError: () => setFailure({ isShown: true, kind: 'failed' }),
    onLost: () => setFailure({ isShown: true, kind: 'lost' }),
  })

  const submit = (password: string) => {
    onSubmit?.()
    send({ username, password })
  }
  const close = () => setFailure({ ...failure, isShown: false })
  const signIn = { label: t('lable.login'), onPress: () => finishJourney(ROUTE_LOGIN_SETUP_USERNAME) }

  return (
    <>
      <CreatePasswordForm loading={waiting} onConfirmValid={submit} />
      <Sheet
        visible={failure.isShown}
        onDismiss={close}
        icon={<WarningIcon />}
        title={t(`applicant.credentials.${failure.kind}.title`)}
        text={t(`applicant.credentials.${failure.kind}.text`)}
        secondary={failure.kind === 'lost' && signIn}
        action={{ label: t('common.retry'), onPress: close }}
      />
    </>
  )
}
