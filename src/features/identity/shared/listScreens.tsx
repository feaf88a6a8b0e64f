import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { Layout } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { CountryMark } from '@/core/lists/CountryCard'
import { PickList, type PickListProps } from '@/core/lists/PickList'
import type { ROUTE_ONBOARDING_COMMON_LIST_SCREEN, ROUTE_ONBOARDING_SELECT_COUNTRY } from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { getCountryName } from '@/core/utils/countries'
import { countriesWithout } from '@/features/applicant/countries'
import '@/core/journey/texts'

/** A page that closes with its first choice. */
function ChoicePage<Item>({ title, onChange, ...list }: PickListProps<Item> & { title: string }) {
  const navigation = useNavigation()
  const isPicked = useRef(false)
  const pick = (item: Item) => {
    if (isPicked.current) return
    isPicked.current = true
    navigation.goBack()
    onChange(item)
  }
  return (
    <Layout.Base header={<PageHeader title={title} />}>
      <PickList {...list} onChange={pick} />
    </Layout.Base>
  )
}

export function OnboardingCommonListScreen({ route }: ScreenProps<typeof ROUTE_ONBOARDING_COMMON_LIST_SCREEN>) {
  const { title, data, onItemSelected } = route.params
  return (
    <ChoicePage
      title={title}
      items={data}
      titleOf={(entry) => entry.title}
      iconOf={({ icon }) => icon}
      onChange={onItemSelected}
    />
  )
}

export function OnboardingSelectCountryScreen({ route }: ScreenProps<typeof ROUTE_ONBOARDING_SELECT_COUNTRY>) {
  const { t } = useTranslation()
  const { title, alreadyselectedCountries = [], onCountrySelected } = route.params
  return (
    <ChoicePage
      title={title}
      items={countriesWithout()}
      titleOf={(country) => country.title}
      keywordsOf={({ code }) => [getCountryName(code, 'en') ?? '']}
      iconOf={({ code }) => <CountryMark code={code} size={30} />}
      whyNot={({ code }) => alreadyselectedCountries.some((one) => one.code === code) && t('journey.pick.alreadyAdded')}
      onChange={({ code, title: name }) => onCountrySelected({ code, name })}
    />
  )
}
