import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import { ROUTE_COUNTRY_LIST } from '@/core/navigation/routeNames'
import { titleCasedString } from '@/core/utils/texts'
import { CountryMark } from '../CountryCard'
import type { CountryListParams } from '../CountryListScreen'
import type { Country } from '../countries'
import { PickerField, type PickerFieldProps } from '../PickerField'
import { nameOf } from '../search'

type Props = Omit<CountryListParams, 'onSelect' | 'enableSearch' | 'onExitConfirm' | 'hideRight'> & {
  label?: string
  defaultLabel?: string
  /** The field of the chosen country that is shown. */
  valueProp?: string
  selected?: Partial<Country> | null
  /** Called with the country and true after a choice, and without arguments when the row is pressed. */
  onSelect?: (country?: Country, fromList?: boolean) => void
  showLabelInternally?: boolean
  disabled?: boolean
  arrowRight?: boolean
  /** Opens the list when this turns true. */
  initialLoad?: boolean
  backToPreviousState?: boolean
  goBackOnInputClick?: boolean
  testProps?: { testID?: string }
  actionItemProps?: PickerFieldProps
  /** Shown in place of the flag until a country is chosen. */
  initialLeftIcon?: ReactNode
}

export function CountrySelect({
  label,
  defaultLabel,
  valueProp = 'value',
  selected,
  onSelect,
  showLabelInternally = false,
  disabled = false,
  arrowRight = true,
  initialLoad = false,
  backToPreviousState = false,
  goBackOnInputClick = true,
  testProps,
  actionItemProps,
  initialLeftIcon,
  countryContainerHeaderProps = {},
  isGoBack = true,
  ...list
}: Props) {
  const open = useEffectEvent(() => {
    const choose = (country: Country) => onSelect?.(country, true)
    navigate(ROUTE_COUNTRY_LIST, { ...list, isGoBack, countryContainerHeaderProps, onSelect: choose })
  })
  useEffect(() => {
    if (initialLoad) open()
  }, [initialLoad])

  const press = () => {
    if (!backToPreviousState && goBackOnInputClick) goBackToPreviousRoute()
    onSelect?.()
  }

  return (
    <PickerField
      left={selected?.code ? <CountryMark code={selected.code} size={30} /> : initialLeftIcon}
      label={label}
      value={
        valueProp === 'name' && selected?.name ? nameOf(selected) : titleCasedString(selected?.[valueProp] as string)
      }
      placeholder={defaultLabel}
      showLabel={showLabelInternally}
      arrowRight={arrowRight}
      disabled={disabled}
      onPress={press}
      {...testProps}
      {...actionItemProps}
    />
  )
}
