import { useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Svg, { G, Path } from 'react-native-svg'
import { TOUCH_TARGET } from '@/core/components/scales'
import { Text } from '@/core/components/typography/Text'
import { groundColours, land, NAME_LIFT, namesWithin } from './ground'
import { ZoomButtons } from './MapButton'
import { type MapCanvasProps, NEIGHBOURHOOD, type Position } from './mapTypes'
import { PlacePin } from './Pin'

const WIDEST = 8
/** In the UAE a degree of longitude is shorter than one of latitude by this factor. */
const SQUEEZE = 0.91

const coast = land
  .map((ring) => `M${ring.map(([latitude, longitude]) => `${longitude * SQUEEZE} ${-latitude}`).join('L')}Z`)
  .join('')

/** The map for phones without a street map: the coast, place names and pins. */
export function DrawnMap({ ref, initialRegion, markers, selectedId, user, onSelect }: MapCanvasProps) {
  const [region, setRegion] = useState(initialRegion)
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 })
  useImperativeHandle(ref, () => ({ show: setRegion }))

  const scale = Math.min(width, height) / region.span
  const at = ({ latitude, longitude }: Position) => ({
    x: width / 2 + (longitude - region.longitude) * SQUEEZE * scale,
    y: height / 2 - (latitude - region.latitude) * scale,
  })
  const origin = at({ latitude: 0, longitude: 0 })

  const zoom = (factor: number) =>
    setRegion((now) => ({ ...now, span: Math.min(WIDEST, Math.max(NEIGHBOURHOOD, now.span / factor)) }))
  const move = (x: number, y: number) =>
    setRegion((now) => ({ ...now, latitude: now.latitude + y / scale, longitude: now.longitude - x / scale / SQUEEZE }))
  const fingers = Gesture.Simultaneous(
    Gesture.Pan()
      .runOnJS(true)
      .onChange(({ changeX, changeY }) => move(changeX, changeY)),
    Gesture.Pinch()
      .runOnJS(true)
      .onChange(({ scaleChange }) => zoom(scaleChange)),
  )

  return (
    <>
      <GestureDetector gesture={fingers}>
        <View style={styles.map} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
          <Svg width={width} height={height}>
            <G transform={`translate(${origin.x} ${origin.y}) scale(${scale})`}>
              <Path d={coast} fill={groundColours.land} />
            </G>
          </Svg>
          {/* In an SVG, Android doesn't join Arabic letters. */}
          {namesWithin(region.span).map((place) => (
            <Text
              key={place.name}
              aria-hidden
              variant="paragraph5"
              align="center"
              color={groundColours.name}
              style={[styles.name, { start: at(place).x, top: at(place).y }]}
            >
              {place.name}
            </Text>
          ))}
          {user && <View style={[styles.user, { start: at(user).x, top: at(user).y }]} />}
          {markers.map((marker) => (
            <PlacePin
              key={marker.id}
              {...{ marker, selectedId, onSelect }}
              style={[styles.pin, { start: at(marker).x, top: at(marker).y }]}
            />
          ))}
        </View>
      </GestureDetector>
      <ZoomButtons
        limit={region.span <= NEIGHBOURHOOD ? 1 : region.span >= WIDEST ? -1 : 0}
        onZoom={(step) => zoom(2 ** step)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  // West stays on the left in Arabic.
  map: { position: 'absolute', inset: 0, direction: 'ltr', backgroundColor: groundColours.sea },
  name: { position: 'absolute', width: 160, marginStart: -80, marginTop: -NAME_LIFT - 14 },
  user: {
    position: 'absolute',
    width: 20,
    height: 20,
    margin: -10,
    borderRadius: 10,
    borderWidth: 3,
    borderColor: '#ffffff',
    backgroundColor: groundColours.user,
  },
  pin: { position: 'absolute', margin: -TOUCH_TARGET / 2 },
})
