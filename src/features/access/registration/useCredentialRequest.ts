import { useTranslation } from 'react-i18next'
import type { MessageScreenInfo } from '@/core/components'
import { ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { messageOf, showMessage } from '@/core/navigation/showMessage'
import type { Order } from '@/core/state/defineRequest'
import { useOrder } from '@/core/state/useOrder'

type Options<Response> = {
  /** The message after a success. */
  success: (response: Response) => MessageScreenInfo
  /** The section of error texts, for codes without a text of their own. */
  errorSection: string
  /** After a refusal with this code the form stays open for another password. */
  staysFor?: string
  /** Called before the message opens, also after a failure. */
  onEnd?: () => void
}

/** Sends new credentials and ends the journey on a message that leads to the sign-in. */
export function useCredentialRequest<Payload, Response>(
  order: Order<Payload, Response>,
  { success, errorSection, staysFor, onEnd }: Options<Response>,
) {
  const { t } = useTranslation()
  const navigation = useNavigation()

  const end = (info: MessageScreenInfo) => {
    onEnd?.()
    // The form still holds the password, so the customer must not come back to it.
    showMessage(navigation, { ...info, closing: true, navTo: ROUTE_LOGIN_SETUP_USERNAME })
  }

  const { send, waiting } = useOrder(order, {
    onSuccess: (response) => end({ variant: 'success', ...success(response) }),
    onError: (error, { tell }) =>
      error.errorCode && error.errorCode !== staysFor ? end(messageOf(t, error, errorSection)) : tell(),
    onLost: () =>
      end({ heading: t('app.lost.heading'), subHeading: t('signup.lost'), btnText: t('common.backToLogin') }),
  })
  return { send, loading: waiting }
}
