import { type ReactNode, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { SvgUri } from 'react-native-svg'
import { useUserSegment } from '@/core/components/logos/useUserSegment'
import { radius } from '@/core/components/scales'
import { pictureUrl } from '@/core/utils/pictureUrl'

type Props = {
  /** Among the bank's pictures, with "{segment}" for the segment's code. */
  path: string
  height?: number
  /** A photograph, cut to fill the whole width. */
  fills?: boolean
  /** Takes the place of a picture that can't be loaded. */
  fallback?: ReactNode
}

/** The picture that the bank's editors have made for the customer's segment. It keeps its room while it loads. */
export function SegmentPicture({ path, height = 180, fills = false, fallback }: Props) {
  const uri = pictureUrl(path.replace('{segment}', useUserSegment().userSegments))
  const [failed, setFailed] = useState('')
  const onError = () => setFailed(uri)
  const picture = /\.svg(\?|$)/.test(path) ? (
    <SvgUri uri={uri} width="100%" height={height} onError={onError} />
  ) : (
    <Image
      alt=""
      source={{ uri }}
      resizeMode={fills ? 'cover' : 'contain'}
      onError={onError}
      style={StyleSheet.absoluteFill}
    />
  )
  return (
    <View aria-hidden style={[styles.room, fills && styles.rounded, { height }]}>
      {failed === uri ? fallback : picture}
    </View>
  )
}

const styles = StyleSheet.create({
  room: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  rounded: { overflow: 'hidden', borderRadius: radius.md },
})
