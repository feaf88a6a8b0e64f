import { useEffect, useEffectEvent, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { TargetIcon } from '@/core/components/icons/drawings'
import { Loader } from '@/core/components/loaders/Loader'
import { LoadFailed } from '@/core/components/media/LoadFailed'
import { spacing } from '@/core/components/spacing/Spacer'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { MapButton } from './MapButton'
import { hasPosition, type MapCanvasRef, type MapMarker, type Region, regionAround, regionFrom } from './mapTypes'
import './texts'
import type { Location } from './useLocation'

const MapCanvas = lazyComponent(
  () => import('./MapCanvas').then((module) => module.default),
  () => <Loader />,
  LoadFailed,
)

type Props<Marker> = {
  /** Markers without a position are left out. */
  markers: readonly Marker[]
  selectedId?: string
  onSelect?: (marker: Marker) => void
  /** The initial region. Defaults to the one around the markers. */
  region?: Region
  /** From `useLocation`. Shows the customer and the places nearest to them, and adds a button that returns there. */
  location?: Location
  style?: StyleProp<ViewStyle>
}

/** A map with pins, which fills its space. */
export function PlacesMap<Marker extends MapMarker>(props: Props<Marker>) {
  const { markers, selectedId, onSelect, region, location, style } = props
  const { t } = useTranslation()
  const map = useRef<MapCanvasRef>(null)
  const placed = markers.filter(hasPosition)
  const user = location?.position

  // The map moves automatically only when the customer's position or the places change. Otherwise the customer moves
  // it.
  const home = user ? regionFrom(user, placed) : (region ?? regionAround(placed))
  const { latitude, longitude, span } = home
  const goHome = useEffectEvent(() => map.current?.show(home))
  useEffect(() => {
    goHome()
  }, [latitude, longitude, span])

  const showUser = async () => {
    const position = await location?.locate()
    if (position) map.current?.show(regionFrom(position, placed))
  }
  const select = onSelect && ((id: string) => onSelect(placed.find((marker) => marker.id === id)!))

  return (
    <View role="group" aria-label={t('maps.map')} style={[styles.frame, style]}>
      <MapCanvas
        ref={map}
        initialRegion={home}
        markers={placed}
        selectedId={selectedId}
        user={user}
        onSelect={select}
      />
      {location && (
        <MapButton label={t('maps.myLocation')} onPress={showUser} style={styles.locate}>
          <TargetIcon />
        </MapButton>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' }, locate: { bottom: spacing.md } })
