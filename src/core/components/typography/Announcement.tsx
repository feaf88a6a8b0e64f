import { isValidElement, type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { Platform, View, type ViewProps } from 'react-native'
import { announce } from '@/core/platform/screenReader'

/** For the view around an `Announcement`: browsers announce changes in it themselves. */
export const liveRegion = Platform.select<{ 'aria-live'?: 'polite' }>({ web: { 'aria-live': 'polite' }, default: {} })

/**
 * The delay of an announcement, in milliseconds. A screen reader first reads the focused element, and while an amount
 * is typed only the last one matters.
 */
const DELAY = 700

const wordsOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(wordsOf).filter(Boolean).join(' ')
  if (isValidElement<{ children?: ReactNode }>(node)) return wordsOf(node.props.children)
  return typeof node === 'string' || typeof node === 'number' ? String(node) : ''
}

type Props = {
  children: ReactNode
  /** Announces the text when it is mounted, and not only when it changes. */
  isNews?: boolean
  /** Called right before the announcement. Returns true if it isn't needed any more. */
  isKnown?: () => boolean
}

/** Makes phones read out a text that appears or changes anywhere on the page. It renders nothing. */
export function Announcement({ children, isNews = false, isKnown }: Props) {
  const words = wordsOf(children).trim()
  const announced = useRef(isNews ? '' : words)
  const announceWords = useEffectEvent(() => {
    announced.current = words
    if (words && !isKnown?.()) announce?.(words)
  })
  useEffect(() => {
    if (!announce || words === announced.current) return
    const timer = setTimeout(() => announceWords(), DELAY)
    return () => clearTimeout(timer)
  }, [words])
  return null
}

type LiveProps = ViewProps & {
  /** The view's text in reading order. Phones need it for the announcement. */
  words: ReactNode
}

/** A view that is read out whenever its text changes, such as the sum below an input. */
export const LiveView = ({ words, children, ...view }: LiveProps) => (
  <View {...liveRegion} {...view}>
    {children}
    <Announcement>{words}</Announcement>
  </View>
)
