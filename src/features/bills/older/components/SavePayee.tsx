import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button, InfoMessageRow, Sheet, useForm } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { NicknameField } from '@/features/beneficiaries/shared/fields'
import { getNicknameShape } from '@/features/beneficiaries/shared/beneficiaryFieldRules'
import { refuseIn } from '@/features/beneficiaries/shared/errorMap'
import { addUpdateBeneficiary } from '@/features/beneficiaries/state'
import { lookInBillers } from '../../components/useBeneficiaryActions'
import type { BillerAccount } from '../../types'

/** Offers to save the account of a one-off payment as a beneficiary. */
export function SavePayee({ account }: { account: BillerAccount }) {
  const { t } = useTranslation()
  const [isOpen, setIsOpen] = useState(false)
  const [isSaved, setIsSaved] = useState(false)
  const form = useForm({ nickname: '' }, { nickname: getNicknameShape(t) }, { keeps: false })
  const title = t('olderBills.savePayee')
  const { sendWithCode } = useOrderWithCode(addUpdateBeneficiary, {
    onSuccess: () => setIsSaved(true),
    onError: refuseIn(form, t),
    lost: lookInBillers(),
  })
  const save = form.submit(({ nickname }) =>
    sendWithCode({ data: { ...account, nickname: nickname.trim() } }, { header: { headerText: title } }),
  )

  if (isSaved) return <InfoMessageRow infoMessage={t('addBillPaymentBeneficiary.added')} />
  return (
    <>
      <Button link icon={<PlusIcon />} onPress={() => setIsOpen(true)}>
        {title}
      </Button>
      <Sheet
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={title}
        text={t('addBillPaymentBeneficiary.intro')}
        action={{ label: t('common.save'), onPress: save }}
      >
        <NicknameField {...form.text('nickname')} />
      </Sheet>
    </>
  )
}
