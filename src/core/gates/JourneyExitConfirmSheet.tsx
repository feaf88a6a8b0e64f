import { useTranslation } from 'react-i18next'
import { LogOutIcon } from '@/core/components/icons/drawings'
import { AlertSheet } from '@/core/components/sheets/AlertSheet'
import { isLeavingBlocked, useLeaveQuestion } from '@/core/navigation/leaveGuard'
import { useTheme } from '@/core/theme/theme'

type Props = {
  visible?: boolean
  /** The customer leaves the journey. */
  onConfirm?: (leave: true) => void
  onClose?: (open: false) => void
  title?: string
  message?: string
}

/** The exit sheet: asks before the customer leaves a journey. Staying is the primary button. */
export function JourneyExitConfirmSheet({ visible, onConfirm, onClose, title, message }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const dropOrder = useLeaveQuestion(Boolean(visible))
  const close = () => onClose?.(false)
  return (
    <AlertSheet
      visible={visible}
      title={title || t('otpSetup.exit.text')}
      message={message || t('otpSetup.exit.subText')}
      leftIcon={<LogOutIcon />}
      iconProps={{ bgcolour: theme.get('semantic.error'), colour: theme.get('onPrimary') }}
      actionLabel={t('otpSetup.exit.primBtn')}
      onSelect={close}
      secondaryBtn={t('otpSetup.exit.secBtn')}
      onSecondaryBtnPress={() => {
        dropOrder()
        if (!isLeavingBlocked()) onConfirm?.(true)
        close()
      }}
      onDismiss={() => {
        // The page stays open, but only "Stay and continue" sends an order that is due.
        dropOrder()
        close()
      }}
    />
  )
}
