import { createContext, type ReactNode, useContext, useEffect, useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'

type Layer = { id: string; content: ReactNode; loader?: boolean }

type Host = {
  show: (id: string, content: ReactNode, loader?: boolean) => void
  /** Lets the host of a sheet on top show the messages, until the returned function is called. */
  lend: () => () => void
  message?: Layer
}

const OverlayContext = createContext<Host | undefined>(undefined)

/**
 * Renders messages over its content. There is one host around the whole app and one in each sheet, which takes over the
 * messages of the page that it covers. The newest message is shown, above the loaders, which block the page.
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

/** Renders its content over the page instead of in place. */
export function Overlay({ children, loader = false }: { children: ReactNode; loader?: boolean }) {
  const show = useContext(OverlayContext)?.show
  const id = useId()
  useEffect(() => show?.(id, children, loader), [show, id, children, loader])
  useEffect(() => () => show?.(id, null), [show, id])
  return show ? null : children
}
