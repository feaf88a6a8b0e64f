import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { type Action, Sheet } from '@/core/components'
import { DeleteIcon } from '@/core/components/icons/drawings'

type Props = {
  visible: boolean
  nickname?: string
  text?: string
  /** Overrides the delete button while the deletion can't be confirmed yet. */
  action?: Partial<Action>
  children?: ReactNode
  onDismiss: () => void
  onDelete: () => void
}

/** Asks for a confirmation before a deletion, which needs a one-time password. Both buttons close the sheet. */
export function DeleteBeneficiarySheet({ visible, nickname, text, action, children, onDismiss, onDelete }: Props) {
  const { t } = useTranslation()
  const confirm = () => {
    onDismiss()
    onDelete()
  }
  return (
    <Sheet
      visible={visible}
      onDismiss={onDismiss}
      icon={<DeleteIcon />}
      title={t('beneficiaryDetails.deleteTitle', { nickname })}
      text={text ?? t('beneficiaryDetails.deleteText')}
      secondary={{ label: t('beneficiaryDetails.keep'), onPress: onDismiss }}
      action={{ label: t('beneficiaryDetails.confirmDelete'), onPress: confirm, ...action }}
    >
      {children}
    </Sheet>
  )
}
