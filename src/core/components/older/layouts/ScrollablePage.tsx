import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import type { ScrollViewInstance } from 'react-native'
import { Scrollable, type ScrollableProps } from '@/core/components/layouts/Scrollable'

export type ScrollablePageHandle = {
  scrollToEnd: () => void
  /** To a distance from the top. */
  scrollTo: (y: number) => void
  setScrollEnabled: (enabled: boolean) => void
}

type Props = Omit<ScrollableProps, 'scrollRef' | 'scrollEnabled'> & {
  ref?: Ref<ScrollablePageHandle>
  scroll?: unknown
}

/** A scrolling page whose screen moves it: to a field with a mistake, say. */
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
