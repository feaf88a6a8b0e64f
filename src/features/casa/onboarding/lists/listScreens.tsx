import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { ChoicePage } from '@/core/lists/ChoicePage'
import { CountryMark } from '@/core/lists/CountryCard'
import type { PickListProps } from '@/core/lists/PickList'
import { SearchField } from '@/core/lists/SearchField'
import {
  ROUTE_CASA_ONBOARDING_SELECTION_API,
  ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE,
  ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

type ListProps<Entry> = Omit<PickListProps<Entry>, 'titleOf'> & { title?: string; searchRequired?: boolean }

function ListScreen<Entry extends { title: string }>({ searchRequired, ...list }: ListProps<Entry>) {
  const { t } = useTranslation()
  const searchLabel = searchRequired ? t('common.search') : undefined
  return <ChoicePage {...list} searchLabel={searchLabel} titleOf={(entry) => entry.title ?? ''} />
}

export function SelectionTypeScreen({ route }: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE>) {
  const { data = [], dataType, onItemTypeSelected, ...list } = route.params
  return (
    <ListScreen
      {...list}
      items={data}
      iconOf={({ icon }) => icon}
      onChange={(entry) => onItemTypeSelected?.(entry, dataType)}
    />
  )
}

export function SelectCountryScreen({ route }: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY>) {
  const { t } = useTranslation()
  const { data = [], alreadyselectedCountries = [], args, onCountrySelected, ...list } = route.params
  return (
    <ListScreen
      {...list}
      items={data}
      iconOf={({ code }) => <CountryMark code={code} size={30} />}
      whyNot={({ code }) =>
        alreadyselectedCountries.some((other) => other.code === code) &&
        t('codes.casa.onboarding.errors.countryAlreadyAdded')
      }
      onChange={(country) => onCountrySelected?.(country, args)}
    />
  )
}

/** The text that is typed is the answer, by whichever way the screen is ended. */
export function SearchTextSelectionScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SELECTION_API>) {
  const { t } = useTranslation()
  const { title, searchRequired = true, dataType, onItemTypeSelected } = route.params
  const [text, setText] = useState('')
  const end = () => {
    onItemTypeSelected?.(text, dataType)
    navigation.goBack()
  }
  return (
    <Page title={title} onBack={end} action={{ label: t('kit.done'), onPress: end }}>
      {searchRequired && (
        <SearchField label={t('common.search')} value={text} onChangeText={setText} onSubmitEditing={end} />
      )}
    </Page>
  )
}
