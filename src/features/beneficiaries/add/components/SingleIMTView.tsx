import { useTranslation } from 'react-i18next'
import { Disclaimer } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { getRoutingCodeName } from '../../shared/beneficiaryFieldRules'
import { accountText } from '../../shared/status'
import type { BankRecord } from '../../shared/vocabulary'

/** The bank that a search has found. */
export function SingleIMTView({
  searchResponse,
  routingCodeType,
}: {
  searchResponse: BankRecord
  routingCodeType?: string
}) {
  const { t } = useTranslation()
  const { bankName, routingCode, routingNo, ibanNumber, swiftCode, branchName, bankCity, fullName } = searchResponse
  return (
    <ReviewList
      rows={[
        { label: t('shareDetails.bankName'), value: bankName },
        routingCodeType && { label: getRoutingCodeName(routingCodeType, t), value: routingCode ?? routingNo },
        { label: t('global.ibanNumber'), value: accountText(ibanNumber) },
        { label: t('beneficiary.global.swiftCode'), value: swiftCode },
        { label: t('enterIBAN.branchName'), value: branchName },
        { label: t('moneyTransferBeneficiaries.city'), value: bankCity },
        { label: t('shareDetails.accountHolderName'), value: fullName, strong: true },
      ]}
    />
  )
}

/** `tabType` is the name of the code that was used for the search. */
export function BankDisclaimer({ tabType }: { tabType?: string }) {
  const { t } = useTranslation()
  return (
    <Disclaimer
      heading={t('addBeneficiary.correctDetails')}
      headingVariant="subtitle3"
      contentVariant="paragraph5"
      content={tabType ? t('addBeneficiary.bankDetailsDisclaimer', { tabType }) : t('addBeneficiary.branchDisclaimer')}
    />
  )
}
