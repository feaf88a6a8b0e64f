import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CountryMark } from '@/core/lists/CountryCard'
import { countriesOf, countryList } from '@/core/lists/countries'
import { nameOf } from '@/core/lists/search'
import {
  ROUTE_ADD_ACCOUNT_DETAILS,
  ROUTE_CONFIRM_BANK_DETAILS,
  ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS,
  type ROUTE_INTERNATIONALBENEFICIARY_COUNTRYLIST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { CurrencyField } from '../../add/components/attributeFields'
import { BankSearchStep } from '../../add/components/BankSearchStep'
import { BankStep } from '../../add/components/BankStep'
import { BankSearchList } from '../components/BankSearchList'
import { BENEFICIARY_TYPE, TransferType } from '../../vocabulary'
import { getCodeType } from '../intlBeneFormBuilders'

/** The countries that most is sent to come first. */
export function InternationalBeneficiaryCountryList({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INTERNATIONALBENEFICIARY_COUNTRYLIST>) {
  const { t } = useTranslation()
  const { beneficiaryType = BENEFICIARY_TYPE.INTERNATINAL } = route.params ?? {}
  const countries = useRead(countryList, { type: beneficiaryType })
  return (
    <BankSearchList
      headerTitle={t('beneficiaryForm.country')}
      searchLabel={t('beneficiaryForm.countryName')}
      state={countries}
      items={countries.response && countriesOf(countries.response)}
      titleOf={nameOf}
      textOf={({ code }) => code}
      keywordsOf={({ name }) => [name]}
      iconOf={({ code }) => <CountryMark code={code} size={40} />}
      onChange={(selectedCountry) =>
        navigation.navigate(ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS, { beneficiaryType, selectedCountry })
      }
    />
  )
}

export function BankCodesScreen({ navigation, route }: ScreenProps<typeof ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS>) {
  const { t } = useTranslation()
  const { beneficiaryType, selectedCountry } = route.params
  const [selectedCurrency, selectCurrency] = useState(selectedCountry.nativeCurrency)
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

export function BankDetailsFieldsForm({ navigation, route }: ScreenProps<typeof ROUTE_CONFIRM_BANK_DETAILS>) {
  const { selectedCurrency, ...found } = route.params
  return (
    <BankStep
      {...found}
      completesBranch
      onConfirm={(step) => navigation.navigate(ROUTE_ADD_ACCOUNT_DETAILS, { ...step, selectedCurrency })}
    />
  )
}
