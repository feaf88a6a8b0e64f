import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { TapToRefresh } from '@/core/components/errors/TapToRefresh'
import { LogoLoader } from '@/core/components/loaders/LogoLoader'
import { goBackToPreviousRoute } from '@/core/navigation/navigationService'
import { ROUTE_SEARCH_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { SearchResultList } from './SearchResultList'
import { type ListHeaderProps, SearchPage } from './SearchPage'
import { searchEntries } from './search'
import { type Entry, getList, getListClear } from './searchList'

export type SearchListParams = {
  /** The URL of the list at the bank. */
  url?: string
  apiResponseKey?: string
  /** The field of an entry that is shown and searched. */
  searchItemKey?: string
  listType?: 'object' | 'string'
  enableSearch?: boolean
  formTitle?: string
  searchInputProps?: CustomTextInputProps
  containerHeaderProps?: ListHeaderProps
  onSelect?: (entry: Entry) => void
  /** Goes back after a choice. */
  isGoBack?: boolean
  /** Offers the input itself if nothing matches. */
  allowFreeText?: boolean
  /** Shows entries before there is any input. */
  resultsOnEmptySearch?: boolean
}

export default function SearchListScreen({ route }: ScreenProps<typeof ROUTE_SEARCH_LIST>) {
  const {
    url,
    apiResponseKey,
    searchItemKey = '',
    listType = 'object',
    enableSearch = true,
    formTitle = '',
    searchInputProps,
    containerHeaderProps = { title: '', progress: 0.1 },
    onSelect,
    isGoBack = true,
    allowFreeText = false,
    resultsOnEmptySearch = true,
  } = route.params ?? {}
  const dispatch = useDispatch()
  const { loading, list, error } = useAppSelector((state) => state.searchList)
  const [text, setText] = useState('')

  const load = () => {
    if (url) dispatch(getList({ url, apiResponseKey }))
  }
  const loadOnChange = useEffectEvent(load)
  useEffect(() => loadOnChange(), [url, apiResponseKey])

  const leave = () => {
    goBackToPreviousRoute()
    dispatch(getListClear())
  }
  const select = (entry: Entry) => {
    onSelect?.(entry)
    if (isGoBack) goBackToPreviousRoute()
  }

  const ownText = allowFreeText ? text.trim() : ''

  if (loading) return <LogoLoader />
  return (
    <SearchPage
      header={{ progress: 0.1, ...containerHeaderProps, handleLeft: leave, handleRight: leave }}
      formTitle={formTitle}
      search={enableSearch ? { ...searchInputProps, value: text, onChangeText: setText } : undefined}
    >
      {error && !ownText && <TapToRefresh onTap={load} />}
      {(resultsOnEmptySearch || text) && (
        <SearchResultList
          key={text}
          entries={searchEntries(list, text, searchItemKey)}
          searchItemKey={searchItemKey}
          freeText={ownText}
          listType={listType}
          onSelect={select}
        />
      )}
    </SearchPage>
  )
}
