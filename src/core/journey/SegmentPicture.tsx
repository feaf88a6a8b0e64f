import { type ReactNode, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { SvgUri } from 'react-native-svg'
import { useUserSegment } from '@/core/components/logos/useUserSegment'
import { radius } from '@/core/components/scales'
import { pictureUrl } from '@/core/utils/pictureUrl'

type Props = {
  /** Relative to the bank's pictures. "{segment}" is replaced with the segment's code. */
  path: string
  height?: number
  /** Crops a photograph to fill the width. */
  fills?: boolean
  /** Shown if the picture can't be loaded. */
  fallback?: ReactNode
}

/** A picture by the bank's editors for the customer's segment. Its space is reserved while it loads. */
export function SegmentPicture({ path, height = 180, fills = false, fallback }: Props) {
  const uri = pictureUrl(path.replace('{segment}', useUserSegment().userSegments))
  const [failed, setFailed] = useState('')
  const onError = () => setFailed(uri)
  const picture = /\.svg(\?|$)/.test(path) ? (
    <SvgUri uri={uri} width="100%" height={height} onError={onError} />
  ) : (
    <Image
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
