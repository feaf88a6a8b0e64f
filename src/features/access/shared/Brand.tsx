import { StyleSheet, View } from 'react-native'
import { G, Path, Svg } from 'react-native-svg'
import { leaves, ring, words } from '@/core/components/logos/outlines'
import { useUserSegment } from '@/core/components/logos/useUserSegment'

const useIsDigital = () => useUserSegment().userSegments.startsWith('OZA')

/** The brand's logo and name in one line, in white. */
export function BrandLine() {
  const isDigital = useIsDigital()
  return (
    <Svg
      width={isDigital ? 92 : 136}
      height={28}
      viewBox={isDigital ? '0 0 92 28' : '0 0 136 28'}
      role="img"
      aria-label={isDigital ? 'Oza' : 'Velmora'}
    >
      <G scale={isDigital ? 0.36 : 0.44} y={isDigital ? 0.5 : 4}>
        {(isDigital ? ring : leaves).map((shape) => (
          <Path key={shape} d={shape} fill="#fff" />
        ))}
      </G>
      <G scale={0.9} x={isDigital ? 19 : 46} y={isDigital ? -67.5 : -42.5}>
        <Path d={words[isDigital ? 'oza' : 'velmora']} fill="#fff" />
      </G>
    </Svg>
  )
}

/** The logo, large and faint, as a page background. */
export function BrandShadow() {
  const isDigital = useIsDigital()
  return (
    <View style={styles.shadow} aria-hidden>
      <Svg width={560} height={isDigital ? 443 : 271} viewBox={isDigital ? '0 0 96 76' : '0 0 91 44'}>
        {(isDigital ? ring : leaves).map((shape) => (
          <Path key={shape} d={shape} fill="#fff" fillOpacity={0.06} />
        ))}
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({ shadow: { position: 'absolute', top: 24, end: -200, pointerEvents: 'none' } })
