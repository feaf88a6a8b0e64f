import { useTranslation } from 'react-i18next'
import type { MessageScreenInfo } from '@/core/components'
import type { Navigation } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import type { Order } from '@/core/state/defineRequest'
import { getApiErrorMessage } from '@/core/utils/errorTexts'
import type { OtpConfig } from '../otp/state'
import { useOrderWithCode } from '../otp/useOrderWithCode'
import { useSignout } from '../session/useSignout'

type Change<Payload> = {
  navigation: Navigation
  header: OtpConfig['header']
  order: Order<Payload, unknown>
  /** The sections of the success texts and of the error texts. */
  texts: string
  errorSection: string
  /** Called as soon as the bank has made the change, or may have made it: the app may end on the final message. */
  onChanged?: () => void
}

/** Confirms a change of user name or password with a one-time password. The customer then has to sign in again. */
export function useCredentialChange<Payload>({
  navigation,
  header,
  order,
  texts,
  errorSection,
  onChanged,
}: Change<Payload>) {
  const { t } = useTranslation()
  const { signout } = useSignout(navigation)

  const end = (info: MessageScreenInfo) => {
    onChanged?.()
    showMessage(navigation, { ...info, closing: true, onBtnPress: () => signout() })
  }

  const { sendWithCode } = useOrderWithCode(order, {
    onSuccess: () =>
      end({
        variant: 'success',
        heading: t(`${texts}.success.title`),
        subHeading: t(`${texts}.success.subtitle`),
        btnText: t('reset.username.backToDashboard'),
      }),
    onError: (error) =>
      showMessage(navigation, {
        variant: 'error',
        heading: t('codes.apiCodes.reset.maintitle'),
        subHeading: getApiErrorMessage(t, error, null, errorSection),
        btnText: t('common.back'),
      }),
    onLost: () =>
      end({ heading: t('app.lost.heading'), subHeading: t('signup.lost'), btnText: t('common.backToLogin') }),
  })
  return (payload: Payload) => sendWithCode(payload, { header })
}
