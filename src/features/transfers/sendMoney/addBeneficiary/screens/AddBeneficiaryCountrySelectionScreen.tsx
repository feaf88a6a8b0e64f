import { Fragment, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { LineSeparator, ListPage, ListRow, Section } from '@/core/components'
import { currentLanguage } from '@/core/i18n/texts'
import { CountryMark } from '@/core/lists/CountryCard'
import { SearchField } from '@/core/lists/SearchField'
import { countriesOf, type Country } from '@/core/lists/countries'
import { searchItems, textsOfCountry } from '@/core/lists/search'
import {
  type ROUTE_ADD_BENEFICIARY_COUNTRY_SELECTION,
  ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getCountryName } from '@/core/utils/countries'
import { getCountries } from '../state'

const POPULAR = ['AE', 'IN', 'PK', 'PH', 'EG', 'GB', 'US']
const getPopularCountries = (all: Country[]) => POPULAR.flatMap((code) => all.find((one) => one.code === code) ?? [])
const nameOf = ({ code, name }: Country) => getCountryName(code) ?? name

type Props = ScreenProps<typeof ROUTE_ADD_BENEFICIARY_COUNTRY_SELECTION>

export default function AddBeneficiaryCountrySelectionScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const { callBack } = route.params
  const countries = useRead(getCountries)
  const [query, setQuery] = useState('')
  const { compare } = new Intl.Collator(currentLanguage())
  const all = countriesOf(countries.response ?? {}).sort((one, other) => compare(nameOf(one), nameOf(other)))

  const choose = (code: string) => {
    if (!callBack)
      return navigation.navigate(ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING, { beneficiary: { bankCountryISO: code } })
    navigation.goBack()
    callBack(code)
  }
  const row = (country: Country) => (
    <ListRow
      left={<CountryMark code={country.code} size={32} />}
      title={nameOf(country)}
      onPress={() => choose(country.code)}
    />
  )
  return (
    <ListPage
      title={t('sendMoney.addBeneficiary.selectCountry')}
      state={countries}
      items={searchItems(all, query, textsOfCountry)}
      empty={t('common.noResults')}
      row={row}
    >
      <SearchField label={t('sendMoney.addBeneficiary.searchCountry')} value={query} onChangeText={setQuery} />
      {!query && all.length > 0 && (
        <>
          <Section title={t('sendMoney.addBeneficiary.popularCountries')} gap="none">
            {getPopularCountries(all).map((country, at) => (
              <Fragment key={country.code}>
                {at > 0 && <LineSeparator />}
                {row(country)}
              </Fragment>
            ))}
          </Section>
          <Section title={t('sendMoney.addBeneficiary.allCountries')} />
        </>
      )}
    </ListPage>
  )
}
