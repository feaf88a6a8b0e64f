import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { radius } from '@/core/components/scales'
import { PlacesMap } from '@/core/maps/PlacesMap'
import type { Location } from '@/core/maps/useLocation'
import { positionOf } from '../locationUtils'
import type { LocationRecord } from '../state'

const SHARE_OF_WINDOW = 0.3

type Props = { data: LocationRecord[]; location?: Location; onSelectItem?: (place: LocationRecord) => void }

export function LocationsMap({ data, location, onSelectItem }: Props) {
  const { height } = useWindowDimensions()
  const markers = data.map((place) => ({
    ...positionOf(place),
    place,
    id: place.id,
    title: place.title?.value ?? '',
    kind: place.type?.value === 'ATM' ? ('atm' as const) : ('branch' as const),
  }))
  return (
    <View style={{ height: height * SHARE_OF_WINDOW }}>
      <PlacesMap
        markers={markers}
        location={location}
        onSelect={onSelectItem && (({ place }: (typeof markers)[number]) => onSelectItem(place))}
        style={styles.map}
      />
    </View>
  )
}

const styles = StyleSheet.create({ map: { borderRadius: radius.lg } })
