/** Waits until the app has nothing better to do. Not every browser tells: there a short while has to do. */
export const whenIdle = () =>
  new Promise<void>((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve())
    else setTimeout(resolve, 500)
  })
