/** The state of a gesture that was completed, not cancelled. */
export const FLING_GESTURE_SUCCESS_STATE = 5
/** The maximum angle of a straight shot, in degrees to either side. */
export const STRAIGHT_HIT_THRESHOLD = 15
/** From this angle on, the ball misses the goal. */
const WIDE = 50

// The power of a shot is the length of the swipe, in per cent of the pitch's height.
export const MIN_THRESHOLD = 25
export const MAX_THRESHOLD = 60
export const NO_OF_ATTEMPTS = 3

export const GAME_STATUS = { GOAL_SCORED: 'GOAL_SCORED', GOAL_NOT_SCORED: 'GOAL_NOT_SCORED' } as const

export const GOAL_STATUSES = {
  STRAIGHT: 'STRAIGHT',
  HIGH_STRAIGHT: 'HIGH_STRAIGHT',
  LOW_STRAIGHT: 'LOW_STRAIGHT',
  TOP_LEFT: 'TOP_LEFT',
  TOP_RIGHT: 'TOP_RIGHT',
  HIGH_LEFT: 'HIGH_LEFT',
  LOW_LEFT: 'LOW_LEFT',
  HIGH_RIGHT: 'HIGH_RIGHT',
  LOW_RIGHT: 'LOW_RIGHT',
} as const
type GoalStatus = keyof typeof GOAL_STATUSES
export type Swing = { power: number; angle: number }

export const swingOf = (x: number, y: number, pitchHeight: number): Swing => ({
  power: y < 0 ? (Math.hypot(x, y) / pitchHeight) * 100 : 0,
  angle: (Math.atan2(x, -y) * 180) / Math.PI,
})

export function outcomeOf({ power, angle }: Swing, minThreshold: number, maxThreshold: number): GoalStatus {
  const side = Math.abs(angle) <= STRAIGHT_HIT_THRESHOLD ? 'STRAIGHT' : angle < 0 ? 'LEFT' : 'RIGHT'
  if (power < minThreshold) return `LOW_${side}`
  if (power > maxThreshold || Math.abs(angle) > WIDE) return `HIGH_${side}`
  return side === 'STRAIGHT' ? side : `TOP_${side}`
}

/** Where the ball ends, relative to the centre of the pitch's top edge, and to which side the keeper dives. */
const flights = {
  goalStraight: { x: 0, y: 104, dive: 1, verdict: 'goal' },
  goalTopLeft: { x: -78, y: 98, dive: 1, verdict: 'goal' },
  goalTopRight: { x: 78, y: 98, dive: -1, verdict: 'goal' },
  noGoalTopLeft: { x: -132, y: 40, dive: -1, verdict: 'wide' },
  noGoalTopRight: { x: 132, y: 40, dive: 1, verdict: 'wide' },
  noGoalHighStraight: { x: 0, y: 24, dive: 0, verdict: 'high' },
  noGoalWeakShot: { x: 0, y: 166, dive: 0, verdict: 'weak' },
} as const
export type Flight = (typeof flights)[keyof typeof flights]

const flightOf: Record<string, Flight> = {
  [GOAL_STATUSES.STRAIGHT]: flights.goalStraight,
  [GOAL_STATUSES.TOP_LEFT]: flights.goalTopLeft,
  [GOAL_STATUSES.TOP_RIGHT]: flights.goalTopRight,
  [GOAL_STATUSES.HIGH_LEFT]: flights.noGoalTopLeft,
  [GOAL_STATUSES.HIGH_RIGHT]: flights.noGoalTopRight,
  [GOAL_STATUSES.HIGH_STRAIGHT]: flights.noGoalHighStraight,
}

export const getGoalAnimation = (outcome: string) => flightOf[outcome] ?? flights.noGoalWeakShot
