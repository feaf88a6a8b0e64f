import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { TapToRefresh } from '@/core/components/errors/TapToRefresh'
import { LogoLoader } from '@/core/components/loaders/LogoLoader'
import { goBackToPreviousRoute } from '@/core/navigation/navigationService'
import { ROUTE_COUNTRY_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type Country, getCountries, getCountriesClear, getCountriesSuccess } from './countries'
import { CountrySectionList } from './CountrySectionList'
import { type ListHeaderProps, SearchPage } from './SearchPage'
import { searchCountries } from './search'

export type CountryListParams = {
  /** The transfer type whose countries are shown. */
  type?: string
  enableSearch?: boolean
  countryContainerHeaderProps?: ListHeaderProps
  onSelect?: (country: Country) => void
  /** Goes back after a choice. */
  isGoBack?: boolean
  onExitConfirm?: () => void
  /** Countries that replace the bank's list. */
  useStaticList?: Country[] | false
  fullBottomBorder?: boolean
  /** Called when the screen is unmounted. */
  cleanup?: () => void
  hideRight?: boolean
}

export default function CountryListScreen({ route }: ScreenProps<typeof ROUTE_COUNTRY_LIST>) {
  const {
    type = 'INFT',
    enableSearch = true,
    countryContainerHeaderProps = { title: '', progress: 0.1 },
    onSelect,
    isGoBack = true,
    onExitConfirm,
    useStaticList: fixedList = false,
    fullBottomBorder = false,
    cleanup,
    hideRight = false,
  } = route.params ?? {}
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { loading, countries, error } = useAppSelector((state) => state.countries.country)
  const [text, setText] = useState('')

  const load = () => {
    if (!fixedList) dispatch(getCountries({ type }))
    else if (fixedList.length) dispatch(getCountriesSuccess({ allCountries: fixedList }))
  }
  const loadOnChange = useEffectEvent(load)
  useEffect(() => loadOnChange(), [type, fixedList])

  const leave = useEffectEvent(() => {
    dispatch(getCountriesClear())
    cleanup?.()
  })
  useEffect(() => () => leave(), [])

  useFocusEffect(
    useCallback(() => {
      setText('')
      return () => setText('')
    }, []),
  )

  const select = (country: Country) => {
    onSelect?.(country)
    if (isGoBack) goBackToPreviousRoute()
  }

  if (loading) return <LogoLoader />
  return (
    <SearchPage
      header={{
        ...countryContainerHeaderProps,
        onExitConfirm,
        hideRight,
        handleLeft: goBackToPreviousRoute,
        handleRight: goBackToPreviousRoute,
      }}
      formTitle={countryContainerHeaderProps.utilityLabel ?? t('utilityLabel.selectbenecountry')}
      search={enableSearch ? { value: text, onChangeText: setText, label: t('utilityLabel.countryname') } : undefined}
    >
      {error ? (
        <TapToRefresh onTap={load} />
      ) : (
        <CountrySectionList
          key={text}
          sections={searchCountries(countries, text)}
          onSelectCountry={select}
          fullBottomBorder={fullBottomBorder}
        />
      )}
    </SearchPage>
  )
}
