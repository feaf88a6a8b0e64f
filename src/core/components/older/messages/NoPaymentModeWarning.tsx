import { useTranslation } from 'react-i18next'
import { Note } from '@/core/components/banners/Note'
import { StatusBadge } from '@/core/components/messages/StatusBadge'

type Props = {
  /** Cards can be used for the payment, too. */
  showCards?: boolean
  message?: string
}

/** Shown if a payment needs an account or a card, and the customer has none. */
export function NoPaymentModeWarning({ showCards = false, message }: Props) {
  const { t } = useTranslation()
  return (
    <Note
      mark={<StatusBadge variant="warning" size="md" />}
      title={t(showCards ? 'noPaymentModesWarning.description' : 'noPaymentModesWarning.noAccounts')}
      text={message ?? t('noPaymentModesWarning.message')}
      titleVariant="subtitle3"
    />
  )
}
