import { Animated, StyleSheet, View } from 'react-native'
import Svg, { Circle, Defs, Ellipse, Path, RadialGradient, Rect, Stop } from 'react-native-svg'
import { Confetti } from '@/core/components/motion/Confetti'
import { through, useLoop, useRun } from '@/core/components/motion/runs'

const SIZE = 260
/** The distance from the top to the end of the wick. */
const WICK = 84

const sprinkles = [
  [78, 152, '#ffc53d'],
  [98, 160, '#3f8efc'],
  [112, 146, '#35bd87'],
  [150, 159, '#ff5e00'],
  [163, 147, '#9775fa'],
  [184, 154, '#3f8efc'],
] as const

/** A cake with one candle, which flickers until it is blown out, and then smokes. */
export const Candle = ({ isBlown }: { isBlown: boolean }) => (
  <View style={styles.scene}>
    {!isBlown && <Glow />}
    <View>
      <Svg width={SIZE} height={SIZE}>
        <Ellipse cx={130} cy={238} rx={118} ry={18} fill="#cfc4f5" />
        <Ellipse cx={130} cy={234} rx={118} ry={17} fill="#f3efff" />
        <Path d="M44 154v66c0 26 172 26 172 0v-66Z" fill="#f06595" />
        <Path d="M44 196c0 26 172 26 172 0v10c0 26-172 26-172 0Z" fill="#ffe3ec" />
        <Path
          d="M44 154v18c0 14 18 16 20 4c2 22 26 24 28 6c2 14 22 16 24 3c2 26 28 26 30 0c2 13 22 11 24-3c2 18 24 14 26-6c2 12 20 10 20-4v-18Z"
          fill="#fff4e0"
        />
        <Ellipse cx={130} cy={154} rx={86} ry={19} fill="#fffdf8" />
        {sprinkles.map(([x, y, fill]) => (
          <Circle key={x} cx={x} cy={y} r={3} fill={fill} />
        ))}
        <Rect x={122} y={WICK + 8} width={16} height={64} rx={5} fill="#3f8efc" />
        <Path d="M122 110l16-8v7l-16 8ZM122 128l16-8v7l-16 8ZM122 146l16-8v7l-16 8Z" fill="#fff" />
        <Path d={`M130 ${WICK - 2}v10`} stroke="#a89f9b" strokeWidth={3} strokeLinecap="round" />
      </Svg>
    </View>
    {isBlown ? <Smoke /> : <Flame />}
    {isBlown && <Confetti />}
  </View>
)

function Glow() {
  const time = useLoop(2200)
  return (
    <Animated.View style={[styles.glow, { transform: [{ scale: through(time, [1, 1.08, 0.96, 1.05, 1]) }] }]}>
      <Svg width={200} height={200}>
        <Defs>
          <RadialGradient id="glow">
            <Stop offset={0} stopColor="#ffc53d" stopOpacity={0.7} />
            <Stop offset={1} stopColor="#ff8a3d" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={100} cy={100} r={100} fill="url(#glow)" />
      </Svg>
    </Animated.View>
  )
}

function Flame() {
  const time = useLoop(1300)
  const transform = [
    { rotate: through(time, ['0deg', '5deg', '-3deg', '2deg', '-6deg', '0deg']) },
    { scaleY: through(time, [1, 1.1, 0.94, 1.06, 0.97, 1.08, 1]) },
  ]
  return (
    <Animated.View style={[styles.flame, { transform }]}>
      <Svg width={36} height={56}>
        <Path d="M18 0c4 14 16 24 16 38a16 17 0 0 1-32 0C2 24 14 14 18 0Z" fill="#ff8a3d" />
        <Path d="M18 16c3 9 10 15 10 25a10 12 0 0 1-20 0c0-10 7-16 10-25Z" fill="#ffd166" />
        <Ellipse cx={18} cy={46} rx={4.5} ry={7} fill="#fffdf0" />
      </Svg>
    </Animated.View>
  )
}

function Smoke() {
  const time = useLoop(2600)
  const start = useRun(400)
  const transform = [{ translateY: through(time, [0, -24]) }, { scaleX: through(time, [0.6, 1.1, 1.5]) }]
  return (
    <Animated.View style={[styles.flame, { opacity: start }]}>
      <Animated.View style={{ opacity: through(time, [0.5, 0.9, 0.6, 0]), transform }}>
        <Svg width={36} height={56}>
          <Path
            d="M18 52c-10-10 10-16 0-26S24 10 18 3"
            fill="none"
            stroke="#ddd6f3"
            strokeWidth={4}
            strokeLinecap="round"
          />
        </Svg>
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  scene: { width: SIZE, height: SIZE, alignItems: 'center' },
  glow: { position: 'absolute', top: WICK - 120 },
  flame: { position: 'absolute', top: WICK - 54, transformOrigin: 'bottom' },
})
