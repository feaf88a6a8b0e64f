/** Waits until the app is idle. In browsers that don't report that, it waits for half a second. */
export const whenIdle = () =>
  new Promise<void>((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve())
    else setTimeout(resolve, 500)
  })
