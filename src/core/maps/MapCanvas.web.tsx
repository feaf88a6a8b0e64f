import * as Leaflet from 'leaflet'
import { type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import { Text } from '@/core/components/typography/Text'
import { buildConfig } from '@/core/config/buildConfig'
import { groundColours, land, NAME_LIFT, namesWithin } from './ground'
import { ZoomButtons } from './MapButton'
import type { MapCanvasProps, Position, Region } from './mapTypes'
import { PlacePin } from './Pin'

const tiles = buildConfig.MAP_TILES_URL

/** The styles of the map's layers. A separate style sheet would be loaded with the app's first page. */
const layout = `
.leaflet-container { overflow: hidden; touch-action: none; cursor: grab; user-select: none }
.leaflet-pane, .leaflet-pane > svg, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon {
  position: absolute; left: 0; top: 0 }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s ease-out }
.leaflet-tile:not(.leaflet-tile-loaded) { visibility: hidden }
.leaflet-tile-pane { z-index: 200 } .leaflet-overlay-pane { z-index: 400 } .leaflet-marker-pane { z-index: 600 }`

const boundsOf = ({ latitude, longitude, span }: Region): Leaflet.LatLngBoundsLiteral => [
  [latitude - span / 2, longitude - span / 2],
  [latitude + span / 2, longitude + span / 2],
]

function makeMap(element: HTMLElement, region: Region) {
  const map = Leaflet.map(element, {
    zoomControl: false,
    attributionControl: false,
    zoomSnap: 0.25,
    minZoom: 6,
    // At a higher zoom, a map without streets is empty.
    maxZoom: tiles ? 18 : 12.5,
  }).fitBounds(boundsOf(region))
  // A press focuses the map. By default the browser would then scroll it into view, and move the pin away from the
  // finger.
  element.addEventListener('pointerdown', () => element.focus({ preventScroll: true }))
  // Below the tiles, so that it is visible wherever they don't load.
  map.createPane('ground').style.zIndex = '100'
  const look = { color: groundColours.coast, weight: 1, fillColor: groundColours.land, fillOpacity: 1 }
  const shapes = land.map((ring) => [ring])
  Leaflet.polygon(shapes, { ...look, pane: 'ground', interactive: false }).addTo(map)
  if (tiles) Leaflet.tileLayer(tiles).addTo(map)
  return map
}

type SpotProps = Position & { map: Leaflet.Map; pane?: string; isOnTop?: boolean; children: ReactNode }

/** Renders its children on the map, centred on a position. */
function Spot({ map, latitude, longitude, pane = 'markerPane', isOnTop, children }: SpotProps) {
  const [html] = useState(() => document.createElement('div'))
  useEffect(() => {
    const marker = Leaflet.marker([latitude, longitude], {
      icon: Leaflet.divIcon({ html, className: '', iconSize: [0, 0] }),
      pane,
      keyboard: false,
      zIndexOffset: isOnTop ? 1000 : 0,
    }).addTo(map)
    return () => void marker.remove()
  }, [map, html, latitude, longitude, pane, isOnTop])
  return createPortal(<div style={{ width: 'max-content', transform: 'translate(-50%, -50%)' }}>{children}</div>, html)
}

export default function MapCanvas({ ref, initialRegion, markers, selectedId, user, onSelect }: MapCanvasProps) {
  const element = useRef<HTMLDivElement>(null)
  const [map, setMap] = useState<Leaflet.Map>()
  const [span, setSpan] = useState(initialRegion.span)
  const [limit, setLimit] = useState(0)
  useImperativeHandle(ref, () => ({ show: (region) => void map?.fitBounds(boundsOf(region)) }))

  const make = useEffectEvent(() => makeMap(element.current!, initialRegion))
  useEffect(() => {
    const made = make()
    const measure = () => {
      setSpan(made.getBounds().getEast() - made.getBounds().getWest())
      setLimit(made.getZoom() >= made.getMaxZoom() ? 1 : made.getZoom() <= made.getMinZoom() ? -1 : 0)
    }
    const resizing = new ResizeObserver(() => made.invalidateSize())
    resizing.observe(made.getContainer())
    made.on('zoomend resize', measure)
    measure()
    made.whenReady(() => setMap(made))
    return () => {
      resizing.disconnect()
      made.remove()
    }
  }, [])

  return (
    <>
      <style>{layout}</style>
      <div
        ref={element}
        dir="ltr"
        style={{ position: 'absolute', inset: 0, zIndex: 0, background: groundColours.sea }}
      />
      {map &&
        namesWithin(span).map(({ name, ...position }) => (
          <Spot key={name} map={map} pane="ground" isOnTop {...position}>
            <Text variant="paragraph5" color={groundColours.name} style={{ bottom: NAME_LIFT }}>
              {name}
            </Text>
          </Spot>
        ))}
      {map &&
        markers.map((marker) => (
          <Spot
            key={marker.id}
            map={map}
            latitude={marker.latitude}
            longitude={marker.longitude}
            isOnTop={marker.id === selectedId}
          >
            <PlacePin {...{ marker, selectedId, onSelect }} />
          </Spot>
        ))}
      {map && user && (
        <Spot map={map} pane="overlayPane" {...user}>
          <div style={{ padding: 7, border: '3px solid #fff', borderRadius: '50%', background: groundColours.user }} />
        </Spot>
      )}
      <ZoomButtons limit={limit} onZoom={(step) => map?.setZoom(map.getZoom() + step)} />
    </>
  )
}
