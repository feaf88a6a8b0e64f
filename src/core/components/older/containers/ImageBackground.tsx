import {
  type ImageBackgroundProps,
  type ImageSourcePropType,
  ImageBackground as NativeImageBackground,
  View,
} from 'react-native'

type Props = Omit<ImageBackgroundProps, 'source'> & {
  source?: ImageSourcePropType
  /** One of these is chosen at random. */
  sources?: ImageSourcePropType[]
}

const pickOne = (sources: ImageSourcePropType[]) => sources[Math.floor(Math.random() * sources.length)]

export function ImageBackground({
  source,
  sources,
  style = { width: '100%', height: '100%', flexGrow: 1 },
  resizeMode = 'cover',
  ...rest
}: Props) {
  const picture = Array.isArray(sources) ? pickOne(sources) : source
  return (
    <View style={{ flexGrow: 1 }}>
      <NativeImageBackground {...rest} source={picture} style={style} resizeMode={resizeMode} />
    </View>
  )
}
