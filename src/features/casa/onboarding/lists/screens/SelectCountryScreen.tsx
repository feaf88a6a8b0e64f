import { useTranslation } from 'react-i18next'
import { CountryMark } from '@/core/lists/CountryCard'
import { ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { searchedNamesOf } from '@/core/utils/countries'
import { EntryList } from '../components/EntryList'

export default function SelectCountryScreen({ route }: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY>) {
  const { t } = useTranslation()
  const { data = [], alreadyselectedCountries = [], args, onCountrySelected, ...list } = route.params
  return (
    <EntryList
      {...list}
      items={data}
      keywordsOf={({ code }) => searchedNamesOf(code)}
      iconOf={({ code }) => <CountryMark code={code} size={30} />}
      whyNot={({ code }) =>
        alreadyselectedCountries.some((other) => other.code === code) &&
        t('codes.casa.onboarding.errors.countryAlreadyAdded')
      }
      onChange={(country) => onCountrySelected?.(country, args)}
    />
  )
}
