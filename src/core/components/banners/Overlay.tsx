import { createContext, type ReactNode, useContext, useEffect, useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'

type Layer = { id: string; content: ReactNode }
type Show = (id: string, content: ReactNode) => void

const OverlayContext = createContext<Show | undefined>(undefined)

/**
 * Where messages over the page are drawn: once around the whole app, and once in each sheet, so that a message is
 * never hidden behind one. Of several messages the newest shows.
 */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<Layer[]>([])
  const [show] = useState<Show>(() => (id: string, content: ReactNode) => {
    setLayers((before) => {
      const others = before.filter((layer) => layer.id !== id)
      if (!content) return others
      return before.length > others.length
        ? before.map((layer) => (layer.id === id ? { id, content } : layer))
        : [...others, { id, content }]
    })
  })
  const newest = layers.at(-1)

  return (
    <OverlayContext value={show}>
      {children}
      <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
        {newest && (
          <View key={newest.id} style={StyleSheet.absoluteFill} pointerEvents="box-none">
            {newest.content}
          </View>
        )}
      </View>
    </OverlayContext>
  )
}

/** Draws its content over the page instead of in its own place. */
export function Overlay({ children }: { children: ReactNode }) {
  const show = useContext(OverlayContext)
  const id = useId()
  useEffect(() => show?.(id, children), [show, id, children])
  useEffect(() => () => show?.(id, null), [show, id])
  return show ? null : children
}
