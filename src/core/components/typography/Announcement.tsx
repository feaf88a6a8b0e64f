import { isValidElement, type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { Platform, View, type ViewProps } from 'react-native'
import { announce } from '@/core/platform/screenReader'

/** For the view around an `Announcement`: browsers read out what changes in it by themselves. */
export const liveRegion = Platform.select<{ 'aria-live'?: 'polite' }>({ web: { 'aria-live': 'polite' }, default: {} })

/** A reader tells first where it has come to, and of an amount that is being typed only the last one counts. */
const REST = 700

const wordsOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(wordsOf).filter(Boolean).join(' ')
  if (isValidElement<{ children?: ReactNode }>(node)) return wordsOf(node.props.children)
  return typeof node === 'string' || typeof node === 'number' ? String(node) : ''
}

type Props = {
  children: ReactNode
  /** Read out as soon as it is there, and not only once it changes. */
  isNews?: boolean
  /** Asked at the last moment: whether it needs no telling any more. */
  isKnown?: () => boolean
}

/** Has phones read out a text that comes or changes somewhere on the page. It shows nothing. */
export function Announcement({ children, isNews = false, isKnown }: Props) {
  const words = wordsOf(children).trim()
  const told = useRef(isNews ? '' : words)
  const tell = useEffectEvent(() => {
    told.current = words
    if (words && !isKnown?.()) announce?.(words)
  })
  useEffect(() => {
    if (!announce || words === told.current) return
    const timer = setTimeout(() => tell(), REST)
    return () => clearTimeout(timer)
  }, [words])
  return null
}

type LiveProps = ViewProps & {
  /** What it says, in its order: phones have to be told. */
  words: ReactNode
}

/** A view that is read out whenever it says something else, such as the sum under what is being typed. */
export const LiveView = ({ words, children, ...view }: LiveProps) => (
  <View {...liveRegion} {...view}>
    {children}
    <Announcement>{words}</Announcement>
  </View>
)
