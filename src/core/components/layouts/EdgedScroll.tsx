import { type ReactNode, type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react'
import {
  PixelRatio,
  Platform,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
  View,
  type ViewInstance,
  type ViewProps,
} from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { useIsCovered } from '@/core/platform/windows'
import { RevealContext } from './pageParts'

type Measures = { offset: number; room: number; content: number }

/** Whether content is scrolled out of view at either end. Differences of up to two units come from rounding. */
export const hiddenEnds = ({ offset, room, content }: Measures) => ({
  above: offset > 2,
  below: room > 0 && content - room - offset > 2,
})

type Listeners = Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange'>

/** Tracks a scroll view or list: pass `listeners` to it, and `edges` as the ref of the `Edges` around it. */
export function useScrollEdges(own: Listeners = {}) {
  const edges = useRef<(measures: Measures) => void>(null)
  const measures = useRef<Measures>({ offset: 0, room: 0, content: 0 })
  const update = (change: Partial<Measures>) => {
    Object.assign(measures.current, change)
    edges.current?.(measures.current)
  }
  const listeners: Listeners = {
    onScroll: (event) => {
      update({ offset: event.nativeEvent.contentOffset.y })
      own.onScroll?.(event)
    },
    onLayout: (event) => {
      update({ room: event.nativeEvent.layout.height })
      own.onLayout?.(event)
    },
    onContentSizeChange: (width, height) => {
      update({ content: height })
      own.onContentSizeChange?.(width, height)
    },
  }
  return { listeners, edges, measures }
}

type EdgesProps = {
  ref: Ref<(measures: Measures) => void>
  /** Whether there is a header above, or a footer below. */
  above?: boolean
  below?: boolean
  style?: ViewProps['style']
  children: ReactNode
}

/**
 * Draws a line where content scrolls under a header or a footer. It has its own state, so that a list isn't rendered
 * again for it.
 */
export function Edges({ ref, above = true, below = true, style, children }: EdgesProps) {
  const [isAbove, setIsAbove] = useState(false)
  const [isBelow, setIsBelow] = useState(false)
  useImperativeHandle(ref, () => (measures) => {
    const ends = hiddenEnds(measures)
    setIsAbove(ends.above)
    setIsBelow(ends.below)
  })
  return (
    <View style={[styles.room, style]}>
      {children}
      {above && isAbove && <View style={[styles.edge, styles.top]} />}
      {below && isBelow && <View style={[styles.edge, styles.bottom]} />}
    </View>
  )
}

/** The height of the line under a field, which may show an error in two lines. */
const NOTE_HEIGHT = 48

/** Until the keyboard has opened, an iPhone's page can't scroll to its new end. This takes 250 milliseconds. */
const KEYBOARD_TIME = 400

/**
 * Keeps the input in which the customer types visible, together with the line under it. Phones only scroll to the input
 * itself, and an iPhone not even to that if it has several lines.
 */
function useTypingInSight(view: RefObject<ScrollViewInstance | null>, measures: RefObject<Measures>) {
  const input = useRef<unknown>(null)
  const isCovered = useIsCovered()
  const show = () => {
    const content = view.current?.getInnerViewRef()
    const focused = TextInput.State.currentlyFocusedInput()
    // The events of a sheet also bubble to the page that opened it.
    if (!content || focused !== input.current || isCovered()) return
    focused?.measureLayout(content, (_x, y, _width, height) => {
      const { offset, room } = measures.current
      // With large text there may be no space for the line: then the input's own lower edge comes first.
      const below = Math.min(NOTE_HEIGHT * PixelRatio.getFontScale(), Math.max(0, room - height))
      const target = y + height + below - room
      if (target > offset) view.current?.scrollTo({ y: target })
    })
  }
  const showSoon = () => {
    if (input.current) setTimeout(show, KEYBOARD_TIME)
  }
  const follow = ({ target }: { target: unknown }) => {
    input.current = target
    showSoon()
  }
  /** An input keeps the focus while the customer scrolls to another part of the page and uses that. */
  const leave = () => {
    input.current = null
  }
  return {
    showSoon,
    leave,
    // These events bubble. The input may grow with each change.
    listeners: Platform.OS !== 'web' && { onFocus: follow, onChange: follow, onScrollBeginDrag: leave },
  }
}

type Props = ScrollViewProps & {
  ref?: Ref<ScrollViewInstance>
  /** Whether there is a header above, or a footer below. */
  edgeAbove?: boolean
  edgeBelow?: boolean
  roomStyle?: ViewProps['style']
}

/** The scroll view of a page or a sheet. It draws a line where more content is hidden. */
export function EdgedScroll({ edgeAbove = true, edgeBelow = true, roomStyle, ref, ...scroll }: Props) {
  const { listeners, edges, measures } = useScrollEdges(scroll)
  const view = useRef<ScrollViewInstance>(null)
  useImperativeHandle(ref, () => view.current!)
  const typing = useTypingInSight(view, measures)
  const reveal = (part: ViewInstance) => {
    typing.leave()
    const content = view.current?.getInnerViewRef()
    const show = (_x: number, y: number, _width: number, height: number) => {
      const { offset, room } = measures.current
      const isInSight = y >= offset && y + height + NOTE_HEIGHT <= offset + room
      if (!isInSight) view.current?.scrollTo({ y: y - spacing.lg })
    }
    // After the layout of the errors above it.
    if (content) requestAnimationFrame(() => part.measureLayout(content, show))
  }
  return (
    <Edges ref={edges} above={edgeAbove} below={edgeBelow} style={roomStyle}>
      <RevealContext value={reveal}>
        <ScrollView
          ref={view}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={50}
          {...typing.listeners}
          {...scroll}
          {...listeners}
          onLayout={(event) => {
            listeners.onLayout?.(event)
            typing.showSoon()
          }}
        />
      </RevealContext>
    </Edges>
  )
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  // The strip itself is outside the view: only its line and its shadow fall on the content.
  edge: {
    position: 'absolute',
    start: -16,
    end: -16,
    height: 16,
    pointerEvents: 'none',
    boxShadow: '0 0 0 1px rgba(27, 24, 24, 0.08), 0 0 10px 1px rgba(27, 24, 24, 0.14)',
  },
  top: { top: -16 },
  bottom: { bottom: -16 },
})
