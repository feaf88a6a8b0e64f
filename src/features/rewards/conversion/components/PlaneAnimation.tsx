import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE } from '@/core/components'
import { PlaneIcon } from '@/core/components/icons/drawings'
import { MotionView } from '@/core/components/motion/MotionView'
import { prefersReducedMotion } from '@/core/components/motion/reducedMotion'
import { radius } from '@/core/components/scales'

const SKY = 160

/** The clouds move against the plane, whose nose points to the upper right in every language. */
const drift = {
  from: { opacity: 0, transform: [{ translateX: 70 }, { translateY: -70 }] },
  '50%': { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }] },
  to: { opacity: 0, transform: [{ translateX: -70 }, { translateY: 70 }] },
}

const clouds = [
  { top: 40, left: 24, width: 44, duration: 1800 },
  { top: 108, left: 88, width: 56, duration: 2400 },
  { top: 76, left: 64, width: 32, duration: 1300 },
]

/** A plane that stays in place while clouds pass by. */
export function PlaneAnimation({ colour }: { colour: string }) {
  return (
    <View aria-hidden style={styles.sky}>
      {clouds.map(({ duration, ...place }) => (
        <MotionView
          key={duration}
          style={[
            styles.cloud,
            place,
            !prefersReducedMotion() && {
              animationName: drift,
              animationDuration: duration,
              animationIterationCount: 'infinite',
              animationTimingFunction: 'linear',
            },
          ]}
        />
      ))}
      <View>
        <Icon size={ICON_SIZE.XXL} colour={colour}>
          <PlaneIcon />
        </Icon>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  sky: {
    width: SKY,
    height: SKY,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: '#DCE8FA',
    overflow: 'hidden',
  },
  cloud: { position: 'absolute', height: 14, borderRadius: radius.round, backgroundColor: '#FFFFFF' },
})
