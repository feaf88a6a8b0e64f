import type { AnimationObject, LottieViewProps } from 'lottie-react-native'
import { lazy, type ReactNode, Suspense, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Flex, type FlexProps } from '@/core/components/containers/Flex'
import { Loader } from '@/core/components/loaders/Loader'

const Lottie = lazy(() => import('./Lottie'))

type Props = Partial<Omit<LottieViewProps, 'source'>> & {
  /** The URL of the animation file, which is fetched once. */
  url?: string
  loader?: ReactNode
  /** Called with true once the file has loaded, or with false if it can't be loaded. */
  onDataFinishLoading?: (isThere: boolean) => void
  containerProps?: FlexProps
}

async function fetchAnimation(url: string): Promise<AnimationObject | undefined> {
  try {
    const file = await (await fetch(url)).json()
    return Array.isArray(file?.layers) ? file : undefined
  } catch {
    return undefined
  }
}

/** An animation from a URL, with a loader until it has loaded. */
export function LottieUrlView({
  url = '',
  loader = <Loader color="#fff" />,
  onDataFinishLoading,
  style,
  loop = true,
  autoPlay = true,
  speed = 1,
  containerProps,
  ...rest
}: Props) {
  const [animation, setAnimation] = useState<AnimationObject>()
  const finish = useEffectEvent((file: AnimationObject | undefined) => {
    setAnimation(file)
    onDataFinishLoading?.(file !== undefined)
  })
  const [address] = useState(url)
  useEffect(() => {
    if (address) fetchAnimation(address).then(finish)
  }, [address])
  return (
    // As high as the animation: phones would stretch a growing box over the whole page, and push the content below it out
    // of reach.
    <Flex
      flexGrow={0}
      height={StyleSheet.flatten(style)?.height}
      alignItems="center"
      justifyContent="center"
      {...containerProps}
    >
      {animation ? (
        <Suspense fallback={loader}>
          <Lottie
            {...rest}
            source={animation}
            loop={loop}
            autoPlay={autoPlay}
            speed={speed}
            style={[{ width: '100%', alignItems: 'center', justifyContent: 'center' }, style]}
          />
        </Suspense>
      ) : (
        loader
      )}
    </Flex>
  )
}
