import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react'
import type { ViewInstance } from 'react-native'

const FooterContext = createContext<((footer: ReactNode) => void) | undefined>(undefined)

/** Renders a page with the footer that one of its children sets with `AtFoot`. */
export function FooterHost({ children }: { children: (footer: ReactNode) => ReactNode }) {
  const [footer, setFooter] = useState<ReactNode>()
  return <FooterContext value={setFooter}>{children(footer)}</FooterContext>
}

/** Renders its content as the footer of its page, or in place if there is no page. */
export function AtFoot({ children }: { children: ReactNode }) {
  const setFooter = useContext(FooterContext)
  useLayoutEffect(() => {
    setFooter?.(children)
    return () => setFooter?.(undefined)
  }, [setFooter, children])
  return setFooter ? null : children
}

/** Scrolls the page or sheet to the view. */
export const RevealContext = createContext<(view: ViewInstance) => void>(() => {})
