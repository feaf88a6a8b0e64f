import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react'
import {
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewProps,
} from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { RevealContext } from './pageParts'

type Measures = { offset: number; room: number; content: number }

/** Whether something is scrolled out of sight at either end. A unit or two come from rounding. */
export const hiddenEnds = ({ offset, room, content }: Measures) => ({
  above: offset > 2,
  below: room > 0 && content - room - offset > 2,
})

type Listeners = Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange'>
type Follower = (change: Partial<Measures>) => void

/** Follows a scrolling view or list: `listeners` go to it, `edges` is the ref of the `Edges` around it. */
export function useScrollEdges(own: Listeners = {}) {
  const edges = useRef<Follower>(null)
  const listeners: Listeners = {
    onScroll: (event) => {
      edges.current?.({ offset: event.nativeEvent.contentOffset.y })
      own.onScroll?.(event)
    },
    onLayout: (event) => {
      edges.current?.({ room: event.nativeEvent.layout.height })
      own.onLayout?.(event)
    },
    onContentSizeChange: (width, height) => {
      edges.current?.({ content: height })
      own.onContentSizeChange?.(width, height)
    },
  }
  return { listeners, edges }
}

type EdgesProps = {
  ref: Ref<Follower>
  /** Which ends have something standing beyond them. */
  above?: boolean
  below?: boolean
  style?: ViewProps['style']
  children: ReactNode
}

/** Draws an edge where content passes under a header or a footer. Alone: a list isn't drawn anew for it. */
export function Edges({ ref, above = true, below = true, style, children }: EdgesProps) {
  const measures = useRef<Measures>({ offset: 0, room: 0, content: 0 })
  const [isAbove, setIsAbove] = useState(false)
  const [isBelow, setIsBelow] = useState(false)
  useImperativeHandle(
    ref,
    () => (change) => {
      measures.current = { ...measures.current, ...change }
      const ends = hiddenEnds(measures.current)
      setIsAbove(ends.above)
      setIsBelow(ends.below)
    },
    [],
  )
  return (
    <View style={[styles.room, style]}>
      {children}
      {above && isAbove && <View style={[styles.edge, styles.top]} />}
      {below && isBelow && <View style={[styles.edge, styles.bottom]} />}
    </View>
  )
}

type Props = ScrollViewProps & {
  ref?: Ref<ScrollViewInstance>
  /** Which ends have something standing beyond them. */
  edgeAbove?: boolean
  edgeBelow?: boolean
  roomStyle?: ViewProps['style']
}

/** The scrolling part of a page or a sheet, which shows by an edge that there is more. */
export function EdgedScroll({ edgeAbove = true, edgeBelow = true, roomStyle, ref, ...scroll }: Props) {
  const { listeners, edges } = useScrollEdges(scroll)
  const view = useRef<ScrollViewInstance>(null)
  useImperativeHandle(ref, () => view.current!)
  const reveal = (part: ViewInstance) => {
    const content = view.current?.getInnerViewRef()
    // After the errors above it have taken their room.
    if (content)
      requestAnimationFrame(() => part.measureLayout(content, (_x, y) => view.current?.scrollTo({ y: y - spacing.lg })))
  }
  return (
    <Edges ref={edges} above={edgeAbove} below={edgeBelow} style={roomStyle}>
      <RevealContext value={reveal}>
        <ScrollView
          ref={view}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={50}
          {...scroll}
          {...listeners}
        />
      </RevealContext>
    </Edges>
  )
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  // The strip itself lies outside the room: only its line and its shadow fall on the content.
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
