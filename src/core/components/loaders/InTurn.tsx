import { createContext, isValidElement, type ReactNode, useContext, useLayoutEffect, useState } from 'react'
import { View } from 'react-native'

/** Notes that a part of the page is awaited, until what it gives is called. */
type Wait = () => () => void
const WaitContext = createContext<Wait | undefined>(undefined)

/** So long, in milliseconds, an awaited part holds back those beneath it. */
const PATIENCE = 8000

/** Stands where something may come of which nobody knows yet whether it does. Each `Skeleton` brings one along. */
export function Awaited({ patience = PATIENCE }: { patience?: number }) {
  const wait = useContext(WaitContext)
  useLayoutEffect(() => {
    const end = wait?.()
    if (!end) return
    const timer = setTimeout(end, patience)
    return () => {
      clearTimeout(timer)
      end()
    }
  }, [wait, patience])
  return null
}

/** The children with a key each. `Children.toArray` makes new ones, which would all be drawn again each time. */
const partsOf = (children: ReactNode) =>
  [children]
    .flat()
    .flatMap((child, at) =>
      [child].flat().flatMap((part) => (isValidElement(part) ? { key: `${at} ${part.key}`, part } : [])),
    )

type Waiting = { part: string }

/**
 * Shows its children from the top down, each once it is known, and all above it are. So a page may ask for everything
 * at once, and yet nothing moves that somebody reads or is about to press. What was shown stays, also while it is asked
 * for again. `meanwhile` stands beneath it until all is there.
 */
export function InTurn({ children, meanwhile }: { children: ReactNode; meanwhile?: ReactNode }) {
  const parts = partsOf(children)
  const [drawn, setDrawn] = useState<string[]>([])
  const [waits, setWaits] = useState<Waiting[]>([])
  const [shown, setShown] = useState<string[]>([])

  const isAwaited = ({ key }: { key: string }) => !drawn.includes(key) || waits.some(({ part }) => part === key)
  const awaited = parts.findIndex(isAwaited)
  const due = parts.slice(0, awaited < 0 ? undefined : awaited).filter(({ key }) => !shown.includes(key))
  if (due.length > 0) setShown([...shown, ...due.map(({ key }) => key)])

  return (
    <>
      {parts.map(({ key, part }) => (
        <Part key={key} name={key} isShown={shown.includes(key)} setDrawn={setDrawn} setWaits={setWaits}>
          {part}
        </Part>
      ))}
      {parts.some(({ key }) => !shown.includes(key)) && meanwhile}
    </>
  )
}

type PartProps = {
  name: string
  isShown: boolean
  setDrawn: (change: (names: string[]) => string[]) => void
  setWaits: (change: (waits: Waiting[]) => Waiting[]) => void
  children: ReactNode
}

function Part({ name, isShown, setDrawn, setWaits, children }: PartProps) {
  const [wait] = useState<Wait>(() => () => {
    const own = { part: name }
    setWaits((waits) => [...waits, own])
    return () => setWaits((waits) => waits.filter((one) => one !== own))
  })
  // Runs after the same of what is in it, which by now has said whether it is awaited.
  useLayoutEffect(() => setDrawn((names) => (names.includes(name) ? names : [...names, name])), [name, setDrawn])
  return (
    <View style={!isShown && { display: 'none' }}>
      <WaitContext value={wait}>{children}</WaitContext>
    </View>
  )
}
