/*
 * Turns swipes on a drawn pitch into penalty shots and reports the end of the game. A swipe
 * becomes a swing, the swing an outcome, and the outcome a flight, which starts the animation and
 * two timers. When the flight's time is up, goOn either ends the game or clears the state for the
 * next try. The misses prop of the parent survives a visit, while the local count drives the
 * display.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { PageFooter, Text } from '@/core/components'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { Confetti } from '@/core/components/motion/Confetti'
import { useRun } from '@/core/components/motion/runs'
import type { GameRules } from '../state'
import { PITCH, Stadium } from './drawings'
import { FLIGHT_TIME, Flying, Waiting } from './players'
import {
  FLING_GESTURE_SUCCESS_STATE,
  type Flight,
  GAME_STATUS,
  getGoalAnimation,
  MAX_THRESHOLD,
  MIN_THRESHOLD,
  NO_OF_ATTEMPTS,
  outcomeOf,
  type Swing,
  swingOf,
} from './shots'

/** How long the result of a shot is shown, in milliseconds. */
const CHEERING = 1500
/** A weaker shot is considered accidental and doesn't use up a try. */
const SLIP = 5

type Props = GameRules & {
  /** The number of shots missed on earlier visits. */
  missed: number
  /**
   * Called as soon as a missed shot starts, before its animation has been shown.
   */
  onMiss: () => void
  /**
   * Called after the last shot has been shown, or on opening when no tries are left.
   */
  onEnd: (result: { gameStatus: keyof typeof GAME_STATUS }) => void
  isBusy?: boolean
}

/** A penalty game. The first goal wins. If all tries are missed, the game is lost. */
export function FootballGame(props: Props) {
  const {
    minThreshold = MIN_THRESHOLD,
    maxThreshold = MAX_THRESHOLD,
    noOfTries = NO_OF_ATTEMPTS,
    missed,
    onMiss,
    onEnd,
    isBusy,
  } = props
  const text = useTexts('codes.oza.footballFever.game')
  const screen = useWindowDimensions()
  // The pitch fits both the width, capped at 430, and 60% of the height. On a screen 700 high, the
  // height allows 420 / 420, a scale of 1.
  const scale = Math.min((Math.min(screen.width, 430) - 2 * GUTTER) / PITCH.width, (screen.height * 0.6) / PITCH.height)
  const size = { width: PITCH.width * scale, height: PITCH.height * scale }
  // Starts from the parent's count, then goes up only after a shot has been shown. The try number
  // thus stays the same during a flight, although missed has already grown.
  const [misses, setMisses] = useState(missed)
  const [power, setPower] = useState(0)
  const [flight, setFlight] = useState<Flight>()
  const [hasLanded, setHasLanded] = useState(false)
  const isGoal = flight?.verdict === 'goal'

  // As an effect event it reads the current misses and props, so the timers needn't restart when
  // these change.
  const goOn = useEffectEvent(() => {
    // The flight stays set when the game ends. That keeps further shots blocked and isOver false,
    // so the end isn't reported a second time.
    if (isGoal || misses + 1 >= noOfTries)
      return onEnd({ gameStatus: isGoal ? GAME_STATUS.GOAL_SCORED : GAME_STATUS.GOAL_NOT_SCORED })
    setMisses(misses + 1)
    setFlight(undefined)
    setHasLanded(false)
    setPower(0)
  })
  useEffect(() => {
    if (!flight) return
    // The result appears after 600 ms, shortly before the ball stops, and the game goes on after
    // 2250 ms.
    const timers = [
      setTimeout(() => setHasLanded(true), FLIGHT_TIME * 0.8),
      setTimeout(() => goOn(), FLIGHT_TIME + CHEERING),
    ]
    // Leaving the screen stops both timers, so an abandoned shot doesn't end the game later.
    return () => timers.forEach(clearTimeout)
  }, [flight])

  // The last miss raises missed during its own flight. Without the check of flight, the game would
  // end before the shot was seen.
  const isOver = missed >= noOfTries && !flight
  const endMissed = useEffectEvent(() => onEnd({ gameStatus: GAME_STATUS.GOAL_NOT_SCORED }))
  // The customer left during the last shot, so the game is already over.
  useEffect(() => {
    if (isOver) endMissed()
  }, [isOver])

  // Shared by the swipe and the button. A miss is reported at once, so leaving during the flight
  // doesn't give the try back.
  const shoot = (swing: Swing) => {
    setPower(swing.power)
    if (flight) return
    const next = getGoalAnimation(outcomeOf(swing, minThreshold, maxThreshold))
    setFlight(next)
    if (next.verdict !== 'goal') onMiss()
  }
  // The power can fall outside the scoring range on both sides. With 25 and 60 it lies between
  // 14.5 and 70.5, which scores in about 62% of cases. The angle stays within 40 degrees, so it
  // alone doesn't cause a miss.
  const shootByLuck = () =>
    shoot({
      power: minThreshold + (Math.random() * 1.6 - 0.3) * (maxThreshold - minThreshold),
      angle: Math.random() * 80 - 40,
    })
  const fling = Gesture.Pan()
    .runOnJS(true)
    .enabled(!flight)
    .onUpdate(({ translationX, translationY }) => setPower(swingOf(translationX, translationY, size.height).power))
    .onEnd(({ state, translationX, translationY }) => {
      // Power is relative to the scaled height, so the same share of the pitch counts alike on
      // each screen size.
      const swing = swingOf(translationX, translationY, size.height)
      // On a pitch 420 high, a swipe must be longer than 21. A cancelled, short or downward one
      // only resets the needle.
      if (state === FLING_GESTURE_SUCCESS_STATE && swing.power > SLIP) shoot(swing)
      else setPower(0)
    })

  return (
    <View style={styles.game}>
      <Text variant="subtitle2">{text('try', { number: Math.min(misses + 1, noOfTries), total: noOfTries })}</Text>
      <GestureDetector gesture={fling}>
        <View testID="pitch" role="img" aria-label={text('pitch')} collapsable={false} style={[styles.frame, size]}>
          <View style={[styles.pitch, { transform: [{ scale }] }]}>
            <Stadium />
            {flight ? <Flying flight={flight} /> : <Waiting />}
            <PowerMeter power={power} from={minThreshold} to={maxThreshold} />
            {flight && hasLanded && <Shout text={text(`shout.${flight.verdict}`)} />}
            {hasLanded && isGoal && <Confetti />}
          </View>
        </View>
      </GestureDetector>
      <Text aria-live="polite" grey align="center">
        {text(flight && hasLanded ? `verdict.${flight.verdict}` : 'how')}
      </Text>
      <PageFooter
        action={{ label: text('shoot'), transparent: true, disabled: !!flight, loading: isBusy, onPress: shootByLuck }}
      />
    </View>
  )
}

/** The needle follows the finger. In the bright section the shot scores. */
const PowerMeter = ({ power, from, to }: { power: number; from: number; to: number }) => (
  <View style={styles.meter}>
    <View style={[styles.good, { bottom: `${from}%`, height: `${to - from}%` }]} />
    <View style={[styles.needle, { bottom: `${Math.min(power, 98)}%` }]} />
  </View>
)

function Shout({ text }: { text: string }) {
  // The easing overshoots before it settles, which makes the words spring into place.
  const scale = useRun(350, { easing: Easing.out(Easing.back(3)) })
  return (
    <Animated.View style={[styles.shout, { transform: [{ scale }, { rotate: '-4deg' }] }]}>
      <Text variant="heading3" color="#0f1f52" allowFontScaling={false}>
        {text}
      </Text>
    </Animated.View>
  )
}

/**
 * The frame has the scaled size because a transform doesn't change the layout of the pitch inside
 * it. The pitch ignores touches, leaving them to the frame. In the meter, 146 high, thresholds of
 * 25 and 60 put the bright section between 36.5 and 87.6 from the bottom.
 */
const styles = StyleSheet.create({
  game: { alignItems: 'center', gap: spacing.sm },
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: radius.xl },
  pitch: { ...PITCH, alignItems: 'center', pointerEvents: 'none' },
  meter: {
    position: 'absolute',
    end: 16,
    top: 240,
    width: 12,
    height: 146,
    borderRadius: 6,
    backgroundColor: '#0b3d22',
  },
  good: { position: 'absolute', width: 12, backgroundColor: '#ffd166' },
  needle: { position: 'absolute', start: -5, width: 22, height: 5, borderRadius: 3, backgroundColor: '#fff' },
  shout: {
    position: 'absolute',
    top: 232,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
    borderRadius: radius.md,
    backgroundColor: '#ffd166',
  },
})
