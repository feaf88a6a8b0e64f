import { StyleSheet, View } from 'react-native'
import { MotionView } from '@/core/components/motion/MotionView'
import { Path, Svg } from 'react-native-svg'
import { leaves } from '@/core/components/logos/outlines'
import { prefersReducedMotion } from '@/core/components/motion/reducedMotion'

const breathe = { '0%': { opacity: 0.15 }, '40%': { opacity: 1 }, '70%': { opacity: 1 }, '100%': { opacity: 0.15 } }

/** The leaves of the bank's logo in one colour, animated from the inside out. */
export const LogoAnimation = ({ color, width = 136 }: { color: string; width?: number }) => (
  <View style={{ width, height: (width * 44) / 91 }}>
    {leaves.map((leaf, at) => (
      <MotionView
        key={leaf}
        testID={`petal ${at + 1}`}
        style={[
          StyleSheet.absoluteFill,
          !prefersReducedMotion() && {
            animationName: breathe,
            animationDuration: 1600,
            // One pair after the other. The outermost pair is first in the list.
            animationDelay: (2 - Math.floor(at / 2)) * 160,
            animationIterationCount: 'infinite',
            animationTimingFunction: 'ease-in-out',
          },
        ]}
      >
        <Svg width="100%" height="100%" viewBox="0 0 91 44">
          <Path d={leaf} fill={color} />
        </Svg>
      </MotionView>
    ))}
  </View>
)
