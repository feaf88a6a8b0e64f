import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Layout, Page } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { CountryMark } from '@/core/lists/CountryCard'
import { PickList, type PickListProps } from '@/core/lists/PickList'
import { SearchField } from '@/core/lists/SearchField'
import {
  ROUTE_CASA_ONBOARDING_SELECTION_API,
  ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE,
  ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'

type ListProps<Entry> = Omit<PickListProps<Entry>, 'titleOf'> & { title?: string }

/** Hands the chosen entry to whoever asked, and closes. */
function ListScreen<Entry extends { title: string }>({ title, onChange, ...list }: ListProps<Entry>) {
  const navigation = useNavigation()
  const choose = (entry: Entry) => {
    onChange(entry)
    navigation.goBack()
  }
  return (
    <Layout.Base header={<PageHeader title={title} />}>
      <PickList {...list} titleOf={(entry) => entry.title ?? ''} onChange={choose} />
    </Layout.Base>
  )
}

export function SelectionTypeScreen({ route }: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE>) {
  const { title, data = [], dataType, onItemTypeSelected } = route.params
  return <ListScreen title={title} items={data} onChange={(entry) => onItemTypeSelected?.(entry, dataType)} />
}

export function SelectCountryScreen({ route }: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY>) {
  const { t } = useTranslation()
  const { title, data = [], alreadyselectedCountries = [], args, onCountrySelected } = route.params
  return (
    <ListScreen
      title={title}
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
