import { type ReactNode, useEffect, useEffectEvent } from 'react'
import type { ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_SEARCH_LIST } from '@/core/navigation/routeNames'
import { titleCasedString } from '@/core/utils/texts'
import { PickerField } from '../PickerField'
import type { SearchListParams } from '../SearchListScreen'
import { type Entry, getListClear } from '../searchList'

type Props = Pick<SearchListParams, 'containerHeaderProps' | 'searchInputProps' | 'isGoBack' | 'allowFreeText'> & {
  label?: string
  defaultLabel?: string
  selected?: Record<string, unknown> | null
  onSelect?: (entry: Entry) => void
  showLabelInternally?: boolean
  disabled?: boolean
  arrowRight?: boolean
  /** Opens the list when this turns true. */
  initialListShow?: boolean
  /** The source of the list, and how it is searched. */
  searchListProps?: SearchListParams
  left?: ReactNode
  containerStyle?: ViewStyle
}

/** A form field for one entry of a list from the bank. */
export function SearchListSelect({
  label,
  defaultLabel,
  selected,
  onSelect,
  showLabelInternally = false,
  disabled = false,
  arrowRight = true,
  initialListShow = false,
  searchListProps = {},
  left,
  containerStyle,
  allowFreeText = false,
  isGoBack = true,
  containerHeaderProps,
  searchInputProps,
}: Props) {
  const dispatch = useDispatch()

  useEffect(() => {
    dispatch(getListClear())
    return () => {
      dispatch(getListClear())
    }
  }, [dispatch])

  const open = (more: SearchListParams = {}) =>
    navigate(ROUTE_SEARCH_LIST, {
      isGoBack,
      containerHeaderProps,
      searchInputProps,
      ...searchListProps,
      ...more,
      onSelect: (entry: Entry) => {
        onSelect?.(entry)
        dispatch(getListClear())
      },
    })

  const openInitially = useEffectEvent(() => open())
  useEffect(() => {
    if (initialListShow) openInitially()
  }, [initialListShow])

  return (
    <PickerField
      left={left}
      label={label}
      value={titleCasedString(selected?.[searchListProps.searchItemKey ?? ''] as string | undefined)}
      placeholder={defaultLabel}
      showLabel={showLabelInternally}
      arrowRight={arrowRight}
      disabled={disabled}
      style={containerStyle}
      onPress={() => open({ allowFreeText })}
    />
  )
}
