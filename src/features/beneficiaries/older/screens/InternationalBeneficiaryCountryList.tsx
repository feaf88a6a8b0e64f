import { useTranslation } from 'react-i18next'
import { CountryMark } from '@/core/lists/CountryCard'
import { countriesOf, countryList } from '@/core/lists/countries'
import { nameOf, textsOfCountry } from '@/core/lists/search'
import {
  ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS,
  type ROUTE_INTERNATIONALBENEFICIARY_COUNTRYLIST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { BENEFICIARY_TYPE } from '../../shared/vocabulary'
import { BankSearchList } from '../components/BankSearchList'

/** The countries with the most transfers come first. */
export default function InternationalBeneficiaryCountryList({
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
      keywordsOf={textsOfCountry}
      iconOf={({ code }) => <CountryMark code={code} size={40} />}
      onChange={(selectedCountry) =>
        navigation.navigate(ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS, { beneficiaryType, selectedCountry })
      }
    />
  )
}
