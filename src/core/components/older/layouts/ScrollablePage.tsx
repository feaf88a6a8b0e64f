import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import type { ScrollViewInstance } from 'react-native'
import { Scrollable, type ScrollableProps } from '@/core/components/layouts/Scrollable'

export type ScrollablePageHandle = {
  scrollToEnd: () => void
  /** Scrolls to a distance from the top. */
  scrollTo: (y: number) => void
  setScrollEnabled: (enabled: boolean) => void
}

type Props = Omit<ScrollableProps, 'scrollRef' | 'scrollEnabled'> & {
  ref?: Ref<ScrollablePageHandle>
  scroll?: unknown
}

/** A page that its screen can scroll, e.g. to an invalid field. */
export function ScrollablePage({ ref, exludeHeaderFromScroll = false, scroll: _scroll, ...rest }: Props) {
  const view = useRef<ScrollViewInstance>(null)
  const [scrollEnabled, setScrollEnabled] = useState(true)

  useImperativeHandle(ref, () => ({
    scrollToEnd: () => view.current?.scrollToEnd({ animated: true }),
    scrollTo: (y) => view.current?.scrollTo({ x: 0, y, animated: true }),
    setScrollEnabled,
  }))

  return (
    <Scrollable
      {...rest}
      exludeHeaderFromScroll={exludeHeaderFromScroll}
      scrollRef={view}
      scrollEnabled={scrollEnabled}
    />
  )
}
