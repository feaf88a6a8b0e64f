/*
 * Animates the keeper and the ball, either idling before a shot or following a chosen flight.
 * FootballGame swaps one component for the other, which starts the shot's run afresh on mounting.
 * Positions are offsets from the resting places in the styles.
 */
import { Animated, StyleSheet } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { through, useLoop, useRun } from '@/core/components/motion/runs'
import { BALL, Ball, Keeper, KEEPER } from './drawings'
import type { Flight } from './shots'

/** The centre of the ball on the penalty spot. */
const SPOT = 348
/**
 * FootballGame derives its timers from this, so the result stays in step with the ball.
 */
export const FLIGHT_TIME = 750

/** Before a shot: the keeper moves on the line, and arrows show how to shoot. */
export function Waiting() {
  const dance = useLoop(2400)
  const hint = useLoop(1200)
  // Both lists start and end at 0, so the loop repeats without a jump.
  const steps = [
    { translateX: through(dance, [0, 26, 34, 26, 0, -26, -34, -26, 0]) },
    { translateY: through(dance, [0, -4, 0, -4, 0, -4, 0, -4, 0]) },
  ]
  const rising = { opacity: through(hint, [0.3, 1, 0]), transform: [{ translateY: through(hint, [0, -36]) }] }
  return (
    <>
      <Animated.View style={[styles.keeper, { transform: steps }]}>
        <Keeper />
      </Animated.View>
      <Animated.View style={[styles.hint, rising]}>
        <Svg width={32} height={32}>
          <Path d="M4 15L16 4l12 11M4 28l12-11l12 11" fill="none" stroke="#fff" strokeWidth={4} strokeLinecap="round" />
        </Svg>
      </Animated.View>
      <Animated.View style={styles.ball}>
        <Ball />
      </Animated.View>
    </>
  )
}

/** During a shot: the ball flies, and the keeper dives. */
export function Flying({ flight: { x, y, dive, verdict } }: { flight: Flight }) {
  const time = useRun(FLIGHT_TIME)
  // Negative, as the ball goes up: a straight goal at y 104 gives 104 - 348 = -244.
  const rise = y - SPOT
  // The sign of dive mirrors the leap: 1 ends 56 to the right, turned by 72 degrees. With 0 the
  // keeper stays in the middle and jumps only for a high ball.
  const leap = [
    { translateX: through(time, [0, dive * 8, dive * 56]) },
    { translateY: through(time, dive ? [0, -4, -16, 12] : [0, 0, verdict === 'high' ? -20 : 0, 0]) },
    { rotate: through(time, ['0deg', `${dive * 12}deg`, `${dive * 72}deg`]) },
  ]
  // The moves come before scale and rotate, so the path is neither shrunk nor turned along with
  // the ball.
  const curve = [
    { translateX: through(time, [0, x * 0.2, x * 0.55, x]) },
    { translateY: through(time, [0, rise * 0.5, rise * 0.86, rise]) },
    { scale: through(time, [1, 0.66, verdict === 'weak' ? 0.42 : 0.36]) },
    { rotate: through(time, ['0deg', x < 0 ? '-720deg' : '720deg']) },
  ]
  return (
    <>
      <Animated.View style={[styles.keeper, { transform: leap }]}>
        <Keeper />
      </Animated.View>
      <Animated.View style={[styles.ball, { transform: curve }]}>
        <Ball />
      </Animated.View>
    </>
  )
}

/**
 * The keeper's feet rest at 176 and the ball is centred on SPOT, with its top at 348 - 26 = 322.
 */
const styles = StyleSheet.create({
  keeper: { position: 'absolute', top: 176 - KEEPER.height },
  ball: { position: 'absolute', top: SPOT - BALL / 2 },
  hint: { position: 'absolute', top: SPOT - 68 },
})
