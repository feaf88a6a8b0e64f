import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListPage, ListRow } from '@/core/components'
import { BankIcon, CashIcon } from '@/core/components/icons/drawings'
import type { PageProps } from '@/core/components/layouts/Page'
import { SearchField } from '@/core/lists/SearchField'
import { useLocation } from '@/core/maps/useLocation'
import { useRead } from '@/core/state/useRead'
import { searchArray, transformList } from '../locationUtils'
import { requestATMBranchLocationsList, type LocationRecord, type Locations } from '../state'
import '../texts'
import { LocationsMap } from './LocationsMap'

type Props = Pick<PageProps, 'title' | 'intro' | 'action' | 'onExit' | 'children'> & {
  /** Selects the locations for this page. */
  pick: (locations: Locations) => LocationRecord[]
  onSelect: (place: LocationRecord) => void
}

/** A searchable list of locations below a map, the nearest first. Children are rendered above the map. */
export function LocatorPage({ pick, onSelect, children, ...page }: Props) {
  const { t, i18n } = useTranslation()
  const locations = useRead(requestATMBranchLocationsList, i18n.language)
  const location = useLocation()
  const [typed, setTyped] = useState('')
  const [isTyping, setIsTyping] = useState(false)
  const places = searchArray(
    transformList(locations.response ? pick(locations.response) : [], location.position),
    typed,
  )

  const row = (place: LocationRecord) => (
    <ListRow
      icon={place.type?.value === 'ATM' ? <CashIcon /> : <BankIcon />}
      title={place.title?.value ?? ''}
      text={[place.addresstext?.value, place.distance && t('atmLocator.away', { distance: place.distance })]
        .filter(Boolean)
        .join('\n')}
      onPress={() => onSelect(place)}
    />
  )
  return (
    <ListPage
      {...page}
      state={locations}
      items={places}
      row={row}
      empty={{ title: t('common.noResults'), text: t('atmLocator.noneText') }}
    >
      {children}
      <SearchField
        placeholder={t('common.search')}
        aria-label={t('common.search')}
        value={typed}
        onChangeText={setTyped}
        onFocus={() => setIsTyping(true)}
        onSubmitEditing={() => setIsTyping(false)}
        isActive={isTyping || !!typed}
        onClear={() => {
          setTyped('')
          setIsTyping(false)
        }}
      />
      {/* Hidden while typing, because the keyboard leaves no room for it above the results. */}
      {!isTyping && <LocationsMap data={places} location={location} onSelectItem={onSelect} />}
    </ListPage>
  )
}
