import { useImperativeHandle, useRef, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import MapView, { Marker } from 'react-native-maps'
import { buildConfig } from '@/core/config/buildConfig'
import { AndroidDeviceType } from '@/core/device/deviceInfo'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useTimer } from '@/core/state/useTimer'
import { DrawnMap } from './DrawnMap'
import type { MapCanvasProps, MapMarker, Region } from './mapTypes'
import { Pin } from './Pin'

/** How long a marker's content may take to render, in milliseconds. */
const SETTLING = 500

const deltasOf = ({ span, ...centre }: Region) => ({ ...centre, latitudeDelta: span, longitudeDelta: span })

function PlaceMarker({ marker, selected, onPress }: { marker: MapMarker; selected: boolean; onPress: () => void }) {
  // A marker that tracks its content is rendered again with every move of the map.
  const [isSettled, setSettled] = useState(false)
  const timer = useTimer()
  const { latitude, longitude, title, kind } = marker
  return (
    <Marker
      coordinate={{ latitude, longitude }}
      anchor={{ x: 0.5, y: 0.5 }}
      zIndex={selected ? 1 : 0}
      accessibilityLabel={title}
      tracksViewChanges={!isSettled}
      onPress={onPress}
    >
      {/* React Native removes a view that draws nothing, but the map measures its pins by this one. */}
      <View collapsable={false} onLayout={() => timer.start(() => setSettled(true), SETTLING)}>
        <Pin kind={kind} selected={selected} />
      </View>
    </Marker>
  )
}

function StreetMap({ ref, initialRegion, markers, selectedId, user, onSelect }: MapCanvasProps) {
  const map = useRef<MapView>(null)
  useImperativeHandle(ref, () => ({ show: (region) => map.current?.animateToRegion(deltasOf(region)) }))
  return (
    <MapView
      ref={map}
      initialRegion={deltasOf(initialRegion)}
      showsUserLocation={!!user}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      loadingEnabled
      style={StyleSheet.absoluteFill}
    >
      {markers.map((marker) => (
        <PlaceMarker
          key={`${marker.id} ${marker.id === selectedId}`}
          marker={marker}
          selected={marker.id === selectedId}
          onPress={() => onSelect?.(marker.id)}
        />
      ))}
    </MapView>
  )
}

/** Android's street map needs an API key, and Google's services, which not every phone has. */
export default function MapCanvas(props: MapCanvasProps) {
  const hasServices = useAppSelector((state) => state.device.androidDeviceType === AndroidDeviceType.GMS_DEVICE)
  const hasStreets = Platform.OS !== 'android' || (buildConfig.MAPS_ANDROID_KEY !== '' && hasServices)
  return hasStreets ? <StreetMap {...props} /> : <DrawnMap {...props} />
}
