import { type ComponentType, type ReactNode, useEffect, useState } from 'react'
import { recordFailure } from '@/core/analytics/providers/firebase'
import { featuresJoined } from '@/core/state/joining'

const Nothing = () => null

/**
 * A component whose code is loaded when it is first drawn, or ahead of time by `preload`. `Meanwhile` stands in its
 * place until then, `Failed` when the code can't be had. It may read any slice: it waits for the features to join.
 */
export const lazyComponent: typeof lazyFrameComponent = (load, ...standIns) =>
  lazyFrameComponent(
    async () => {
      const loaded = await load()
      await featuresJoined()
      return loaded
    },
    ...standIns,
  )

/** The same for a part of a first screen, which reads no feature's slice and so doesn't wait for them. */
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
    // Once loaded it is drawn at once, without passing through its stand-in again.
    const [Loaded, setLoaded] = useState(() => loaded)
    const [failed, setFailed] = useState(false)

    useEffect(() => {
      if (Loaded || failed) return
      preload().then(
        () => setLoaded(() => loaded),
        (error) => {
          // A file that throws when it is run looks like a lost connection to the customer; we have to know better.
          recordFailure(`Code could not be loaded: ${error}`).catch(() => undefined)
          setFailed(true)
        },
      )
    }, [Loaded, failed])

    if (Loaded) return <Loaded {...props} />
    return failed ? <Failed onRetry={() => setFailed(false)} /> : <Meanwhile />
  }
  return Object.assign(Later, { preload })
}
