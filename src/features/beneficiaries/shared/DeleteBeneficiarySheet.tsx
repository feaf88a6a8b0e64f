import { useTranslation } from 'react-i18next'
import { Sheet } from '@/core/components'
import { DeleteIcon } from '@/core/components/icons/drawings'

type Props = { visible: boolean; nickname?: string; text?: string; onDismiss: () => void; onDelete: () => void }

/** Asks before a one-time password is sent for a deletion. It closes itself with either answer. */
export function DeleteBeneficiarySheet({ visible, nickname, text, onDismiss, onDelete }: Props) {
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
      action={{ label: t('beneficiaryDetails.confirmDelete'), onPress: confirm }}
    />
  )
}
