import { useTranslation } from 'react-i18next'
import { ChoicePage } from '@/core/lists/ChoicePage'
import { CountryMark } from '@/core/lists/CountryCard'
import type { ROUTE_ONBOARDING_SELECT_COUNTRY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { searchedNamesOf } from '@/core/utils/countries'
import { countriesWithout } from '@/features/applicant/countries'

export default function OnboardingSelectCountryScreen({ route }: ScreenProps<typeof ROUTE_ONBOARDING_SELECT_COUNTRY>) {
  const { t } = useTranslation()
  const { title, alreadyselectedCountries = [], onCountrySelected } = route.params
  return (
    <ChoicePage
      title={title}
      items={countriesWithout()}
      titleOf={(country) => country.title}
      keywordsOf={({ code }) => searchedNamesOf(code)}
      iconOf={({ code }) => <CountryMark code={code} size={30} />}
      whyNot={({ code }) => alreadyselectedCountries.some((one) => one.code === code) && t('journey.pick.alreadyAdded')}
      onChange={({ code, title: name }) => onCountrySelected({ code, name })}
    />
  )
}
