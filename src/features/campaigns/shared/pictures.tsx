import { Image, StyleSheet, View } from 'react-native'
import { SvgUri } from 'react-native-svg'
import { LottieUrlView } from '@/core/components/media/LottieUrlView'
import { radius } from '@/core/components/scales'
import { pictureUrl } from '@/core/utils/pictureUrl'

export const campaignUrl = (path: string) => pictureUrl(`oza/AE/mobile/${path}`)

type Size = { width?: number | '100%'; height: number }

/** A drawing from the content system. Its space stays reserved while it is loading and after a failure. */
export const Drawing = ({ uri, width = '100%', height }: Size & { uri: string }) => (
  <View aria-hidden style={{ width, height }}>
    {!!uri && <SvgUri uri={uri} width={width} height={height} onError={() => undefined} />}
  </View>
)

export const WidePicture = ({ uri, aspectRatio = 2 }: { uri: string; aspectRatio?: number }) => (
  <Image source={{ uri }} style={[styles.wide, { aspectRatio }]} />
)

export const Film = ({ url, loop, width = '100%', height }: Size & { url: string; loop?: boolean }) => (
  <View aria-hidden style={[styles.film, { width, height }]}>
    <LottieUrlView url={url} loop={loop} loader={null} style={{ width, height }} />
  </View>
)

const styles = StyleSheet.create({
  wide: { width: '100%', borderRadius: radius.lg },
  film: { alignSelf: 'center', overflow: 'hidden' },
})
