import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react'
import type { ViewInstance } from 'react-native'

const FooterContext = createContext<((footer: ReactNode) => void) | undefined>(undefined)

/** Draws a page with the footer that one of its children has handed up. */
export function FooterHost({ children }: { children: (handed: ReactNode) => ReactNode }) {
  const [handed, setHanded] = useState<ReactNode>()
  return <FooterContext value={setHanded}>{children(handed)}</FooterContext>
}

/** Draws its content at the foot of the page that it stands in; outside a page, in its own place. */
export function AtFoot({ children }: { children: ReactNode }) {
  const hand = useContext(FooterContext)
  useLayoutEffect(() => {
    hand?.(children)
    return () => hand?.(undefined)
  }, [hand, children])
  return hand ? null : children
}

/** Scrolls the page or sheet until the view is in sight. */
export const RevealContext = createContext<(view: ViewInstance) => void>(() => {})
