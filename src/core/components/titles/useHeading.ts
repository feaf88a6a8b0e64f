import { type Ref, useRef } from 'react'
import type { TextInstance } from 'react-native'
import { useWhileInFront } from '@/core/navigation/useIsInFront'
import { startReadingAt } from '@/core/platform/screenReader'
import { isWindowOpen } from '@/core/platform/windows'

type Heading = { view: TextInstance | null; isMinor: boolean }

/** How long a page is on its way, in milliseconds. */
const COMES = 500

let headings: Heading[] = []

function start() {
  const there = headings.filter(({ view }) => view)
  headings = []
  const { view } = there.find(({ isMinor }) => !isMinor) ?? there[0] ?? {}
  if (view && !isWindowOpen()) startReadingAt(view)
}

/**
 * For the heading of a page: whoever hears the app begins there when the page has come to the front. The name in the
 * header is a minor one, for pages that have no other. `other` is the text's own reference, such as a `fitLine` has in a
 * browser.
 */
export function useHeading(words: unknown, isMinor = false, other?: Ref<TextInstance>) {
  const heading = useRef<TextInstance>(null)
  // The next step of a journey may stand on the same page.
  const step = typeof words === 'string' ? words : ''
  useWhileInFront(() => {
    if (!headings.length) setTimeout(start, COMES)
    const own = { view: heading.current, isMinor }
    headings.push(own)
    return () => {
      own.view = null
    }
  }, step)
  const ref = (view: TextInstance | null) => {
    heading.current = view
    if (typeof other === 'function') other(view)
  }
  return { ref, accessible: true }
}
