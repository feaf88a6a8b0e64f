import { type ComponentType, type ReactNode, useEffect, useState } from 'react'
import { recordFailure } from '@/core/analytics/providers/firebase'
import { featuresJoined } from '@/core/state/joining'

const Nothing = () => null

/**
 * A component whose code is loaded when it is first rendered, or earlier by `preload`. Until then `Meanwhile` is
 * rendered, and `Failed` if the code can't be loaded. It may read any slice, because it waits for the features'
 * reducers.
 */
export const lazyComponent: typeof lazyFrameComponent = (load, ...placeholders) =>
  lazyFrameComponent(
    async () => {
      const loaded = await load()
      await featuresJoined()
      return loaded
    },
    ...placeholders,
  )

/** The same for a part of the first screens. It doesn't wait for the features, so it must not read their slices. */
export function lazyFrameComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Meanwhile: (props: object) => ReactNode = Nothing,
  Failed: (props: { onRetry: () => void }) => ReactNode = Meanwhile,
) {
  let loaded: ComponentType<Props> | undefined
  const preload = async () => {
    loaded = await load()
  }

  function Later(props: Props) {
    // Once loaded, it is rendered at once, without its placeholder.
    const [Loaded, setLoaded] = useState(() => loaded)
    const [failed, setFailed] = useState(false)

    useEffect(() => {
      if (Loaded || failed) return
      preload().then(
        () => setLoaded(() => loaded),
        (error) => {
          // To the customer, a file that throws while it is loaded looks like a lost connection. The report shows the
          // cause.
          recordFailure(error, 'Code could not be loaded').catch(() => undefined)
          setFailed(true)
        },
      )
    }, [Loaded, failed])

    if (Loaded) return <Loaded {...props} />
    return failed ? <Failed onRetry={() => setFailed(false)} /> : <Meanwhile />
  }
  return Object.assign(Later, { preload })
}
