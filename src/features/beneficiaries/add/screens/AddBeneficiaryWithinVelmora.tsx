import { useTranslation } from 'react-i18next'
import { Page, useForm } from '@/core/components'
import { getNicknameShape, ownBankAccountRules } from '../../shared/beneficiaryFieldRules'
import { AccountNumberField, NicknameField } from '../../shared/fields'
import { TransferType } from '../../shared/vocabulary'
import { backToList } from '../../shared/ways'
import { filledIn } from '../details'
import { kinds } from '../kinds'
import { useAddBeneficiary } from '../useAddBeneficiary'

const kind = TransferType.WITHIN_VELMORA

export default function AddBeneficiaryWithinVelmora() {
  const { t } = useTranslation()
  const form = useForm(
    { accountNumber: '', nickname: '' },
    { accountNumber: ownBankAccountRules(t), nickname: getNicknameShape(t) },
    { keeps: false },
  )
  const add = useAddBeneficiary(kind, form)
  return (
    <Page
      title={t(kinds[kind].title)}
      progress={0.5}
      onExit={backToList}
      heading={t('moneyTransferBene.enterBeneDetails')}
      intro={t('moneyTransferBene.codeFollows')}
      action={{
        label: t('moneyTransferBene.addBeneficiary'),
        onPress: form.submit((values) => add(filledIn({ ...values, serviceTypeCode: kind }))),
      }}
    >
      <AccountNumberField {...form.text('accountNumber')} />
      <NicknameField {...form.text('nickname')} />
    </Page>
  )
}
