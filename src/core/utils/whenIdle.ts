/** Waits until the app is idle. Browsers that don't report that wait for half a second. */
export const whenIdle = () =>
  new Promise<void>((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve())
    else setTimeout(resolve, 500)
  })
