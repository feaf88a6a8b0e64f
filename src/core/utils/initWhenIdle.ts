import { startTransition, useEffect, useState } from 'react'
import { isScrolled } from '@/core/platform/pictures'
import { whenIdle } from './whenIdle'

/**
 * Starts a slow library step by step, each while the app is idle, so that scrolling stays smooth. The hook returns
 * whether the library is ready to be rendered.
 */
export function initWhenIdle(...steps: (() => unknown)[]) {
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
