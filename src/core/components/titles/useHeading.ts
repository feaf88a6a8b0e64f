import { type Ref, useRef } from 'react'
import type { TextInstance } from 'react-native'
import { useWhileInFront } from '@/core/navigation/useIsInFront'
import { startReadingAt } from '@/core/platform/screenReader'
import { isWindowOpen } from '@/core/platform/windows'

type Heading = { view: TextInstance | null; isMinor: boolean }

/** How long the transition to a page takes, in milliseconds. */
const TRANSITION = 500

let headings: Heading[] = []

function startReading() {
  const mounted = headings.filter(({ view }) => view)
  headings = []
  const { view } = mounted.find(({ isMinor }) => !isMinor) ?? mounted[0] ?? {}
  if (view && !isWindowOpen()) startReadingAt(view)
}

/**
 * For the heading of a page: screen readers start there once the page is focused. The title in the header is a minor
 * heading, for pages without another one. `other` is a second ref for the text, such as that of `fitLine` in a browser.
 */
export function useHeading(words: unknown, isMinor = false, other?: Ref<TextInstance>) {
  const heading = useRef<TextInstance>(null)
  // The next step of a journey may use the same page.
  const step = typeof words === 'string' ? words : ''
  useWhileInFront(() => {
    if (!headings.length) setTimeout(startReading, TRANSITION)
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
