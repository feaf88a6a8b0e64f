import { useTranslation } from 'react-i18next'
import { ReviewList } from '@/core/journey/ReviewList'
import { getFormattedDate } from '@/core/utils/dates'
import { statusText } from '@/features/beneficiaries/shared/status'
import { isCardBiller, shownNumber } from '../billerCodes'
import { billerName } from '../billerKits'
import { isPayable } from '../paymentRules'
import type { BillBeneficiary } from '../types'

type Props = { beneficiary: BillBeneficiary; onEditNickname?: () => void }

export function BillerBeneficiaryDetailsView({ beneficiary, onEditNickname }: Props) {
  const { t } = useTranslation()
  const { nickname, serviceTypeCode, serviceType, createdDate } = beneficiary
  return (
    <ReviewList
      rows={[
        { label: t('global.nickname'), value: nickname, onEdit: onEditNickname },
        { label: t('myBillPayments.biller'), value: billerName(t, serviceTypeCode, serviceType) },
        {
          label: t(isCardBiller(serviceTypeCode) ? 'billPaymentBeneficiaries.cardNumber' : 'common.accountNumber'),
          value: shownNumber(beneficiary),
        },
        {
          label: t('global.status'),
          value: isPayable(beneficiary) ? t('moneyTransferBene.active') : statusText(beneficiary, t),
        },
        { label: t('beneficiaryDetails.beneficiaryCreationDate'), value: createdDate && getFormattedDate(createdDate) },
      ]}
    />
  )
}
