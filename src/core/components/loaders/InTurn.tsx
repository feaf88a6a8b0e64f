import { createContext, isValidElement, type ReactNode, useContext, useLayoutEffect, useState } from 'react'
import { View } from 'react-native'

/** Registers that a part of the page is pending. The returned function ends that. */
type Wait = () => () => void
const WaitContext = createContext<Wait | undefined>(undefined)

/** The maximum time that a pending part delays the parts below it, in milliseconds. */
const MAX_DELAY = 8000

/** Marks a part of the page that is pending, and may turn out to be empty. Each `Skeleton` contains one. */
export function Awaited({ patience = MAX_DELAY }: { patience?: number }) {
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

/** The children with a key each. `Children.toArray` would clone them, and so render all of them again each time. */
const partsOf = (children: ReactNode) =>
  [children]
    .flat()
    .flatMap((child, at) =>
      [child].flat().flatMap((part) => (isValidElement(part) ? { key: `${at} ${part.key}`, part } : [])),
    )

type Waiting = { part: string }

/**
 * Shows its children from top to bottom, each once it and all above it are ready. So a page can send all its requests
 * at once, and nothing moves that the customer reads or is about to press. What was shown stays visible, also during a
 * refetch. `meanwhile` is shown at the end until all children are ready.
 */
export function InTurn({ children, meanwhile }: { children: ReactNode; meanwhile?: ReactNode }) {
  const parts = partsOf(children)
  const [rendered, setRendered] = useState<string[]>([])
  const [waits, setWaits] = useState<Waiting[]>([])
  const [shown, setShown] = useState<string[]>([])

  const isPending = ({ key }: { key: string }) => !rendered.includes(key) || waits.some(({ part }) => part === key)
  const firstPending = parts.findIndex(isPending)
  const ready = parts.slice(0, firstPending < 0 ? undefined : firstPending).filter(({ key }) => !shown.includes(key))
  if (ready.length > 0) setShown([...shown, ...ready.map(({ key }) => key)])

  return (
    <>
      {parts.map(({ key, part }) => (
        <Part key={key} name={key} isShown={shown.includes(key)} setRendered={setRendered} setWaits={setWaits}>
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
  setRendered: (change: (names: string[]) => string[]) => void
  setWaits: (change: (waits: Waiting[]) => Waiting[]) => void
  children: ReactNode
}

function Part({ name, isShown, setRendered, setWaits, children }: PartProps) {
  const [wait] = useState<Wait>(() => () => {
    const own = { part: name }
    setWaits((waits) => [...waits, own])
    return () => setWaits((waits) => waits.filter((one) => one !== own))
  })
  // Runs after the layout effects of the children, which have registered by now whether they are pending.
  useLayoutEffect(() => setRendered((names) => (names.includes(name) ? names : [...names, name])), [name, setRendered])
  return (
    <View style={!isShown && { display: 'none' }}>
      <WaitContext value={wait}>{children}</WaitContext>
    </View>
  )
}
