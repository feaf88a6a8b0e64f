import { createContext, type ReactNode, useContext, useEffect, useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'

type Layer = { id: string; content: ReactNode; loader?: boolean }
type Show = (id: string, content: ReactNode, loader?: boolean) => void

const OverlayContext = createContext<Show | undefined>(undefined)

/**
 * Where messages over the page are drawn: once around the whole app, and once in each sheet, so that a message is
 * never hidden behind one. Of several messages the newest shows, over the loaders, which hold the page until they go.
 */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<Layer[]>([])
  const [show] = useState<Show>(() => (id: string, content: ReactNode, loader?: boolean) => {
    setLayers((before) => {
      const others = before.filter((layer) => layer.id !== id)
      if (!content) return others
      return before.length > others.length
        ? before.map((layer) => (layer.id === id ? { id, content, loader } : layer))
        : [...others, { id, content, loader }]
    })
  })
  const newest = layers.findLast((layer) => !layer.loader)
  const shown = [...layers.filter((layer) => layer.loader), ...(newest ? [newest] : [])]

  return (
    <OverlayContext value={show}>
      {children}
      {shown.map(({ id, content }) => (
        <View key={id} style={StyleSheet.absoluteFill} pointerEvents="box-none">
          {content}
        </View>
      ))}
    </OverlayContext>
  )
}

/** Draws its content over the page instead of in its own place. */
export function Overlay({ children, loader = false }: { children: ReactNode; loader?: boolean }) {
  const show = useContext(OverlayContext)
  const id = useId()
  useEffect(() => show?.(id, children, loader), [show, id, children, loader])
  useEffect(() => () => show?.(id, null), [show, id])
  return show ? null : children
}
