import { Animated, Easing, StyleSheet, View } from 'react-native'
import { through, useRun } from './runs'

const colours = ['#ff5e00', '#ffc53d', '#e64980', '#3f8efc', '#35bd87', '#9775fa']

/** Spread by the golden angle, which is even without random numbers. */
const pieces = Array.from({ length: 42 }, (_, at) => {
  const reach = 50 + ((at * 37) % 120)
  return { x: Math.cos(at * 2.4) * reach, y: Math.sin(at * 2.4) * reach * 0.7 - 40, turns: (at % 5) - 2.5 }
})

/** A single burst from the middle of its parent. */
export function Confetti() {
  const time = useRun(2000, { easing: Easing.linear })
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.room]}>
      {pieces.map(({ x, y, turns }, at) => (
        <Animated.View
          key={at}
          style={[
            at % 3 ? styles.strip : styles.dot,
            {
              backgroundColor: colours[at % colours.length],
              opacity: through(time, [1, 1, 1, 1, 0]),
              transform: [
                { translateX: through(time, [0, x * 0.75, x * 0.9, x * 0.96, x, x]) },
                { translateY: through(time, [0, y * 0.85, y + 5, y + 35, y + 85, y + 150]) },
                { rotate: through(time, ['0deg', `${turns * 360}deg`]) },
              ],
            },
          ]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  room: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  strip: { position: 'absolute', width: 7, height: 13, borderRadius: 2 },
  dot: { position: 'absolute', width: 9, height: 9, borderRadius: 5 },
})
