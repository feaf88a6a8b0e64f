import {
  Fragment,
  type ReactNode,
  type RefObject,
  startTransition,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native'
import type { LongSectionListProps } from './LongSectionList'

/** Rows are rendered, and more are loaded, this far outside the visible area. */
const AHEAD = '250%'
/**
 * These fill the first screen and are rendered at once. Later ones are rendered in transitions, which don't block
 * scrolling.
 */
const FIRST_SECTIONS = 10
/** The estimated height of a row that isn't rendered yet. */
const ROW = 64

type Scroller = RefObject<ScrollViewInstance | null>

/** Calls `report` whenever the element comes near the visible area, or is far from it again. */
function useNearness(scroller: Scroller, report: (entry: IntersectionObserverEntry) => void, content?: unknown) {
  const element = useRef<ViewInstance>(null)
  const notify = useEffectEvent(report)
  useEffect(() => {
    const root = scroller.current?.getScrollableNode() as unknown as HTMLElement
    const observer = new IntersectionObserver((entries) => entries.forEach((entry) => notify(entry)), {
      root,
      rootMargin: `${AHEAD} 0%`,
    })
    observer.observe(element.current as unknown as HTMLElement)
    return () => observer.disconnect()
  }, [scroller, content])
  return element
}

const byIndex = (_item: unknown, index: number) => String(index)

/** Thousands of rows in sections. Only those near the visible area are rendered. */
export function LongSectionList<Item, Section>({
  sections,
  keyExtractor = byIndex,
  renderItem,
  renderSectionHeader,
  header,
  footer,
  empty,
  onEndReached,
  ...list
}: LongSectionListProps<Item, Section>) {
  const scroller = useRef<ScrollViewInstance>(null)
  const end = useNearness(scroller, ({ isIntersecting }) => isIntersecting && onEndReached(), sections)
  return (
    <ScrollView scrollEventThrottle={50} {...list} ref={scroller}>
      {header}
      {sections.map((section, at) => (
        <Nearby
          key={section.key ?? at}
          scroller={scroller}
          space={at < FIRST_SECTIONS ? undefined : ROW * section.data.length}
        >
          {() => (
            <>
              <View style={styles.heading}>{renderSectionHeader(section)}</View>
              {section.data.map((item, index) => (
                <Fragment key={keyExtractor(item, index)}>{renderItem(item)}</Fragment>
              ))}
            </>
          )}
        </Nearby>
      ))}
      {!sections.length && empty}
      <View ref={end} />
      {footer}
    </ScrollView>
  )
}

type NearbyProps = { scroller: Scroller; space?: number; children: () => ReactNode }

/** Renders an empty space while it is far from the visible area. */
function Nearby({ scroller, space, children }: NearbyProps) {
  const [height, setHeight] = useState(space)
  const element = useNearness(scroller, ({ isIntersecting, boundingClientRect }) =>
    startTransition(() => setHeight(isIntersecting ? undefined : boundingClientRect.height)),
  )
  return (
    <View ref={element} style={{ height }}>
      {height === undefined && children()}
    </View>
  )
}

const styles = StyleSheet.create({ heading: { position: 'sticky', top: 0, zIndex: 1 } as unknown as ViewStyle })
