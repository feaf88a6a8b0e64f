import { startTransition, useEffect, useState } from 'react'
import { isScrolled } from '@/core/platform/pictures'
import { whenIdle } from './whenIdle'

/**
 * For libraries that take long to start: runs them a step at a time, each when the app is idle, so that a page that is
 * being scrolled doesn't halt. The hook tells whether what needs them can be drawn.
 */
export function startedWhenIdle(...steps: (() => unknown)[]) {
  let isStarted = false
  const start = async () => {
    for (const step of steps) {
      do await whenIdle()
      while (isScrolled())
      step()
    }
    isStarted = true
  }

  return function useStarted() {
    const [isReady, setReady] = useState(() => isStarted)
    useEffect(() => {
      if (!isReady) start().then(() => startTransition(() => setReady(true)))
    }, [isReady])
    return isReady
  }
}
