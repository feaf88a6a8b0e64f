/*
 * Draws the stadium, the keeper and the ball as plain vector pictures without state. Their
 * exported sizes are shared with the game, which scales the pitch as a whole and places the moving
 * figures on it. A change of size or of the goal's position must therefore be matched in the
 * animation.
 */
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg'

/**
 * The unscaled coordinate system of the pitch. The flights and the figures use the same units.
 */
export const PITCH = { width: 300, height: 420 }

const fans = ['#ff8a3d', '#ffd166', '#f3efff', '#6ea8ff', '#f06595']
/**
 * Five rows of 26 fans, with each odd row shifted by 6. Number 27 is in row 1 at x 18 and y 75,
 * and (27 * 27 + 1) % 5 is 0, which gives the first colour.
 */
const crowd = Array.from({ length: 130 }, (_, at) => {
  const row = Math.floor(at / 26)
  return { x: (at % 26) * 12 + (row % 2) * 6, y: 62 + row * 13, fill: fans[(at * at + row) % fans.length] }
})
/**
 * The posts stand at x 50 and 250 and the bar at y 80. Between them run 19 vertical lines from x
 * 60 to 240 and 8 horizontal ones from y 90 to 160.
 */
const net = [
  ...Array.from({ length: 19 }, (_, at) => `M${60 + at * 10} 80v80`),
  ...Array.from({ length: 8 }, (_, at) => `M50 ${90 + at * 10}h200`),
].join('')
/**
 * Pairs of top edge and height, growing towards the viewer. The last one ends at 358 + 62, the
 * pitch's lower edge. The top edge is also the React key, so it must be unique.
 */
const stripes = [
  [164, 18],
  [204, 28],
  [266, 42],
  [358, 62],
]

/**
 * Later shapes cover earlier ones, so the goal has to come after the crowd and the grass.
 */
export const Stadium = () => (
  <Svg {...PITCH}>
    <Rect {...PITCH} fill="#0f1f52" />
    <Path d="M18 14L150 150H30ZM282 14L150 150h120Z" fill="#fff" opacity={0.08} />
    {[18, 282].map((x) => (
      <G key={x}>
        <Circle cx={x} cy={14} r={22} fill="#fff" opacity={0.14} />
        <Rect x={x - 11} y={8} width={22} height={12} rx={4} fill="#fff8dc" />
      </G>
    ))}
    <Rect y={52} width={300} height={76} fill="#1b2f73" />
    {crowd.map(({ x, y, fill }, at) => (
      <Circle key={at} cx={x} cy={y} r={3.5} fill={fill} opacity={0.5} />
    ))}
    <Rect y={126} width={300} height={20} fill="#e85500" />
    <Rect y={146} width={300} height={274} fill="#1f9552" />
    {stripes.map(([y, height]) => (
      <Rect key={y} y={y} width={300} height={height} fill="#27a75e" />
    ))}
    <Path d="M0 172h300M34 172L8 222h284l-26-50M0 398h300" fill="none" stroke="#fff" strokeWidth={2} opacity={0.7} />
    <Ellipse cx={150} cy={372} rx={18} ry={5} fill="#fff" opacity={0.8} />
    <Path d="M50 172V80h200v92l-12-12H62Z" fill="#0b1740" opacity={0.6} />
    <Path d={net} stroke="#fff" strokeWidth={0.7} opacity={0.5} />
    <Path d="M50 172V80h200v92" fill="none" stroke="#fff" strokeWidth={5} strokeLinejoin="round" />
  </Svg>
)

/**
 * The feet almost touch the lower edge, so the height can be used to stand the keeper on the line.
 */
export const KEEPER = { width: 64, height: 72 }

export const Keeper = () => (
  <Svg {...KEEPER}>
    <Path d="M27 48l-5 20M37 48l5 20" stroke="#d9a273" strokeWidth={6} strokeLinecap="round" />
    <Path d="M16 69h8M40 69h8" stroke="#1d1d1f" strokeWidth={5} strokeLinecap="round" />
    <Path d="M24 25L12 29L7 17M40 25l12 4l5-12" fill="none" stroke="#ffc53d" strokeWidth={6} strokeLinejoin="round" />
    <Rect x={22} y={42} width={20} height={12} rx={3} fill="#1d1d1f" />
    <Rect x={22} y={20} width={20} height={25} rx={6} fill="#ffc53d" />
    <Circle cx={6} cy={14} r={5} fill="#fff" />
    <Circle cx={58} cy={14} r={5} fill="#fff" />
    <Circle cx={32} cy={11} r={8} fill="#d9a273" />
    <Path d="M24 10a8 8 0 0 1 16 0q-8-5-16 0Z" fill="#2a1a17" />
  </Svg>
)

export const BALL = 52

/**
 * The view box puts 0,0 in the ball's centre, so one dark patch can be turned in steps of 72
 * degrees to make all five.
 */
export const Ball = () => (
  <Svg width={BALL} height={BALL} viewBox="-26 -26 52 52">
    <Circle r={25} fill="#fff" stroke="#c9ced8" />
    <Path d="M0-9L8.600-2.800L5.300 7.300H-5.300L-8.600-2.800Z" fill="#1d1d1f" />
    {[0, 72, 144, 216, 288].map((turn) => (
      <Path
        key={turn}
        transform={`rotate(${turn})`}
        d="M0-9V-17M0-17L-8-22.500Q0-26 8-22.500Z"
        fill="#1d1d1f"
        stroke="#1d1d1f"
        strokeWidth={1.2}
      />
    ))}
  </Svg>
)
