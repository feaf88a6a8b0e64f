import { useTranslation } from 'react-i18next'
import { Skeleton } from '@/core/components'
import { useRead } from '@/core/state/useRead'
import { checkForPLSI } from '../state'
import { DeleteBeneficiarySheet } from './DeleteBeneficiarySheet'

const lines = [
  { height: 20, marginBottom: 4 },
  { height: 20, width: '70%' },
] as const

type Props = {
  payee: { id: string; nickname?: string }
  onDismiss: () => void
  /** `cancelPayLaterSI`: the customer was told that scheduled transfers are cancelled, too. */
  onDelete: (cancelPayLaterSI: boolean) => void
}

/** The same for the beneficiary of transfers. First it checks whether any transfers are scheduled. */
export function DeletePayeeSheet({ payee, onDismiss, onDelete }: Props) {
  const { t } = useTranslation()
  const { response, loading, retry } = useRead(checkForPLSI, { beneficiaryId: payee.id })
  const sheet = {
    visible: true,
    nickname: payee.nickname,
    onDismiss,
    onDelete: () => onDelete(Boolean(response?.exists)),
  }
  if (response)
    return (
      <DeleteBeneficiarySheet
        {...sheet}
        text={response.exists ? t('beneficiaryDetails.deleteWithScheduled') : undefined}
      />
    )
  return loading ? (
    <DeleteBeneficiarySheet {...sheet} text="" action={{ disabled: true }}>
      <Skeleton layout={[...lines]} />
    </DeleteBeneficiarySheet>
  ) : (
    <DeleteBeneficiarySheet
      {...sheet}
      text={t('beneficiaryDetails.scheduledUnknown')}
      action={{ label: t('common.tryAgain'), onPress: retry }}
    />
  )
}
