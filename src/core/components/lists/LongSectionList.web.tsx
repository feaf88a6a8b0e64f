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

/** Rows are drawn, and more are asked for, this long before they come into sight. */
const AHEAD = '250%'
/** These fill the first screen and are drawn at once; later ones wait for a moment when the finger is not held up. */
const FIRST_SECTIONS = 10
/** About the height of a row, until it is drawn. */
const ROW = 64

type Scroller = RefObject<ScrollViewInstance | null>

/** Tells whenever the element comes close to the customer's sight or leaves it far behind. */
function useNearness(scroller: Scroller, report: (entry: IntersectionObserverEntry) => void, content?: unknown) {
  const element = useRef<ViewInstance>(null)
  const tell = useEffectEvent(report)
  useEffect(() => {
    const root = scroller.current?.getScrollableNode() as unknown as HTMLElement
    const observer = new IntersectionObserver((entries) => entries.forEach((entry) => tell(entry)), {
      root,
      rootMargin: `${AHEAD} 0%`,
    })
    observer.observe(element.current as unknown as HTMLElement)
    return () => observer.disconnect()
  }, [scroller, content])
  return element
}

const byPlace = (_item: unknown, index: number) => String(index)

/** Thousands of rows under their headings; only those close to the customer's sight are drawn. */
export function LongSectionList<Item, Section>({
  sections,
  keyExtractor = byPlace,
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
      {sections.map((section, place) => (
        <Nearby
          key={section.key ?? place}
          scroller={scroller}
          space={place < FIRST_SECTIONS ? undefined : ROW * section.data.length}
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

/** Leaves an empty space while it is far from sight. */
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
