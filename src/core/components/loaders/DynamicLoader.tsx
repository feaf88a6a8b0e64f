import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Overlay } from '@/core/components/banners/Overlay'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useIsInFront } from '@/core/navigation/useIsInFront'
import { useAppSelector } from '@/core/state/useAppSelector'
import { lazyFrameComponent } from '@/core/utils/lazyComponent'
import { LogoLoader, LogoLoaderOpacity } from './LogoLoader'

const Logo = (props: { unseen?: boolean }) => (
  <LogoLoader backgroundOpacity={LogoLoaderOpacity.MEDIUM_OPACITY} {...props} />
)
const Lottie = lazyFrameComponent(() => import('@/core/components/media/Lottie').then((module) => module.default), Logo)

/** A sign-in that takes longer than this shows an explanation, in milliseconds. */
const TEXT_DELAY = 5000

type Props = {
  normalLoading?: boolean
  loadingText?: string
  textColor?: string
  /** The page has a spinner already, which the logo would cover, so the logo is hidden. */
  pageSpins?: boolean
}
type Animation = { v: string; layers: unknown[] } & Record<string, unknown>

/** The segment's own animation during the sign-in, or the bank's logo if it has none. */
export function DynamicLoader({ normalLoading = false, loadingText = '', textColor = '#fff', pageSpins }: Props) {
  const animation = useAppSelector((state) => state.app.setup.lottieLoader) as Animation | null
  const [isTextVisible, setIsTextVisible] = useState(false)
  const isInFront = useIsInFront()

  useEffect(() => {
    const timer = setTimeout(() => setIsTextVisible(true), TEXT_DELAY)
    return () => clearTimeout(timer)
  }, [])

  if (!animation || normalLoading) return <Logo unseen={pageSpins} />
  return isInFront ? (
    <Overlay loader>
      <View style={styles.page} role="progressbar" aria-busy aria-label={loadingText}>
        <Lottie
          source={animation as never}
          autoPlay
          loop
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
          webStyle={{ width: '100%', height: '100%' }}
        />
        {isTextVisible && (
          <Text align="center" color={textColor} style={styles.text}>
            {loadingText}
          </Text>
        )}
      </View>
    </Overlay>
  ) : null
}
DynamicLoader.displayName = 'DynamicLoader'

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
  text: { position: 'absolute', bottom: 80, marginHorizontal: spacing.lg },
})
