import { useTranslation } from 'react-i18next'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_CONFIRM_BANK_DETAILS, ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BankSearchStep } from '../../add/components/BankSearchStep'
import { CurrencyField } from '../../add/components/attributeFields'
import { BENEFICIARY_TYPE, TransferType } from '../../shared/vocabulary'
import { getCodeType } from '../intlBeneFormBuilders'

export default function InternationalBeneficiaryAddDetails({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS>) {
  const { t } = useTranslation()
  const { beneficiaryType, selectedCountry } = route.params
  const [selectedCurrency, selectCurrency] = useKept(selectedCountry.code, 'currency', selectedCountry.nativeCurrency)
  const isQuickRemit = beneficiaryType === BENEFICIARY_TYPE.QR
  return (
    <BankSearchStep
      kind={isQuickRemit ? TransferType.QUICK_REMIT : TransferType.INTERNATIONAL}
      selectedCountry={selectedCountry}
      specsOf={(type) => getCodeType(type, selectedCountry, t)}
      onFound={(found) => navigation.navigate(ROUTE_CONFIRM_BANK_DETAILS, { ...found, selectedCurrency })}
    >
      {!isQuickRemit && <CurrencyField value={selectedCurrency} onChange={selectCurrency} />}
    </BankSearchStep>
  )
}
