import { useTranslation } from 'react-i18next'
import { BankLogoChip, ListRow, Page, useForm } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN,
  ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { filledIn } from '../../add/details'
import { getNicknameShape, ownBankAccountRules } from '../../shared/beneficiaryFieldRules'
import { refuseIn } from '../../shared/errorMap'
import { AccountNumberField, NicknameField } from '../../shared/fields'
import { lookInList, useActivateBeneficiary } from '../../shared/useBeneficiaryOrders'
import { type Beneficiary, BeneficiaryStatus } from '../../shared/vocabulary'
import { addUpdateBeneficiary } from '../../state'

const showCreated = (beneficiaryData: Beneficiary) =>
  finishJourney(ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS, { beneficiaryData })

/** Adds a beneficiary at this bank or at another one in the UAE, or opens a draft, which only needs activation. */
export default function AddUpdateMoneyTransferBeneficiaryScreen({
  route,
}: ScreenProps<typeof ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN>) {
  const { t } = useTranslation()
  const { beneficiaryDetails = {} } = route.params ?? {}
  const { id, status, serviceTypeCode = '', bankName, accountNumber = '', nickname = '' } = beneficiaryDetails
  const draftId = status === BeneficiaryStatus.DRAFT ? id : undefined
  const isLocal = serviceTypeCode.toLowerCase() === 'local'

  // The IBAN of an account at another bank was confirmed in the previous step.
  const form = useForm<Record<string, string>>(
    { ...(!isLocal && { accountNumber }), nickname },
    draftId ? {} : { accountNumber: ownBankAccountRules(t), nickname: getNicknameShape(t) },
    { keeps: accountNumber || undefined },
  )
  const { activateBeneficiary } = useActivateBeneficiary({ onSuccess: showCreated })
  const { sendWithCode } = useOrderWithCode(addUpdateBeneficiary, {
    onSuccess: showCreated,
    onError: refuseIn(form, t),
    lost: lookInList(),
  })
  const submit = (values: Record<string, string>) =>
    draftId
      ? activateBeneficiary({ ...beneficiaryDetails, id: draftId })
      : sendWithCode({ updateMode: false, data: filledIn({ accountNumber, ...values, id, serviceTypeCode }) })

  return (
    <Page
      title={t('moneyTransferBene.addBeneficiary')}
      action={{ label: t('beneficiaryDetails.submit'), onPress: form.submit(submit) }}
    >
      {!isLocal && <ListRow left={<BankLogoChip />} title={bankName ?? t('global.velmoraBank')} />}
      {!isLocal && <AccountNumberField disabled={Boolean(draftId)} {...form.text('accountNumber')} />}
      <NicknameField disabled={Boolean(draftId)} {...form.text('nickname')} />
    </Page>
  )
}
