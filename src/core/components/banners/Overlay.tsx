import { createContext, type ReactNode, useContext, useEffect, useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'

type Layer = { id: string; content: ReactNode; loader?: boolean }

type Host = {
  show: (id: string, content: ReactNode, loader?: boolean) => void
  /** Leaves the messages to a host further up until the returned function is called. */
  lend: () => () => void
  message?: Layer
}

const OverlayContext = createContext<Host | undefined>(undefined)

/**
 * Where messages over the page are drawn: once around the whole app, and once in each sheet, which takes over the
 * messages of the page under it. Of several messages the newest shows, over the loaders, which hold the page until they
 * go.
 */
export function OverlayHost({ children }: { children: ReactNode }) {
  const below = useContext(OverlayContext)
  const [layers, setLayers] = useState<Layer[]>([])
  const [lent, setLent] = useState(0)

  const [{ show, lend }] = useState<Omit<Host, 'message'>>(() => ({
    show: (id, content, loader) =>
      setLayers((before) => {
        const others = before.filter((layer) => layer.id !== id)
        if (!content) return others
        return before.length > others.length
          ? before.map((layer) => (layer.id === id ? { id, content, loader } : layer))
          : [...others, { id, content, loader }]
      }),
    lend: () => {
      setLent((count) => count + 1)
      return () => setLent((count) => count - 1)
    },
  }))

  const lendFromBelow = below?.lend
  useEffect(() => lendFromBelow?.(), [lendFromBelow])

  const message = layers.findLast((layer) => !layer.loader) ?? below?.message
  const shown = [...layers.filter((layer) => layer.loader), ...(message && !lent ? [message] : [])]

  return (
    <OverlayContext value={{ show, lend, message }}>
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
  const show = useContext(OverlayContext)?.show
  const id = useId()
  useEffect(() => show?.(id, children, loader), [show, id, children, loader])
  useEffect(() => () => show?.(id, null), [show, id])
  return show ? null : children
}
