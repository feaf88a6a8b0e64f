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
  /** Those without a position are left out. */
  markers: readonly Marker[]
  selectedId?: string
  onSelect?: (marker: Marker) => void
  /** Where the map begins; without it, around the markers. */
  region?: Region
  /** From `useLocation`: shows the customer and the places nearest to them, and adds a button that leads back there. */
  location?: Location
  style?: StyleProp<ViewStyle>
}

/** A map with pins. It fills its place. */
export function PlacesMap<Marker extends MapMarker>(props: Props<Marker>) {
  const { markers, selectedId, onSelect, region, location, style } = props
  const { t } = useTranslation()
  const map = useRef<MapCanvasRef>(null)
  const placed = markers.filter(hasPosition)
  const user = location?.position

  // The map moves by itself when the customer's position or other places arrive; in between it is theirs to move.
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
