import { useId } from 'react'
import { View } from 'react-native'
import { Defs, G, LinearGradient, Path, Stop, Svg } from 'react-native-svg'
import { leaves, ring, words } from './outlines'

export type LogoProps = {
  width?: number
  height?: number
  scale?: number
  testID?: string
  /** For a bar: shows the symbol in the given size, with the name beside it. */
  nameBeside?: boolean
}

type Colours = readonly [string, string, string]
type Design = {
  name: string
  colours: Colours
  /** Shows the digital brand's ring instead of the bank's leaves. */
  digital?: boolean
  /** The word below the brand's name. */
  line?: keyof typeof words
}

export const sunrise: Colours = ['#E85236', '#F49E30', '#EFE300']

// The gradients of the left and the right leaves: upwards from the middle to their own side.
const directions = [
  { x1: '1', y1: '1', x2: '0', y2: '0' },
  { x1: '0', y1: '1', x2: '1', y2: '0' },
]

/** The leaves without any words, each with its own gradient of the three colours. */
export function Leaves({ shapes, colours }: { shapes: string[]; colours: Colours }) {
  const id = useId()
  return (
    <>
      <Defs>
        {directions.map((direction, side) => (
          <LinearGradient key={direction.x1} id={`${id}${side}`} {...direction}>
            <Stop offset="0" stopColor={colours[0]} />
            <Stop offset="0.482" stopColor={colours[1]} />
            <Stop offset="1" stopColor={colours[2]} />
          </LinearGradient>
        ))}
      </Defs>
      {shapes.map((shape, at) => (
        <Path key={shape} d={shape} fill={`url(#${id}${at % 2})`} />
      ))}
    </>
  )
}

/** Below this width the words are unreadable, and left out. */
const MARK_ONLY = 48

/** Creates a logo: the leaves, the brand's name and the segment's name below it. */
export const logo = ({ name, colours, digital = false, line }: Design) =>
  function Logo({ width = 96, height = 96, scale = 1, testID, nameBeside }: LogoProps) {
    const [markWidth, markHeight] = digital ? [96, 76] : [91, 44]
    const wordsHeight = (digital ? 26 : 30) + (line ? 17 : 0)
    const withWords = width >= MARK_ONLY
    // Without words, the leaves are stretched vertically. Otherwise they would be hard to see.
    const stretch = withWords || digital ? 1 : 1.6
    const writing = (
      <>
        <Path d={words[digital ? 'oza' : 'velmora']} fill="#313131" />
        {line && <Path d={words[line]} fill="#313131" />}
      </>
    )
    const drawing = (
      <Svg
        width={width * scale}
        height={height * scale}
        viewBox={withWords ? `0 0 96 ${markHeight + wordsHeight}` : `0 0 ${markWidth} ${markHeight * stretch}`}
        testID={testID}
        role="img"
        aria-label={name}
      >
        <G transform={`translate(${withWords ? (96 - markWidth) / 2 : 0} 0) scale(1 ${stretch})`}>
          <Leaves shapes={digital ? ring : leaves} colours={colours} />
        </G>
        {withWords && writing}
      </Svg>
    )
    if (!nameBeside) return drawing
    // The short name has empty space on both sides.
    const blank = digital ? 18 : 0
    return (
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
        {drawing}
        <Svg
          aria-hidden
          width={96 - 2 * blank}
          height={wordsHeight}
          viewBox={`${blank} ${markHeight + 3} ${96 - 2 * blank} ${wordsHeight}`}
        >
          {writing}
        </Svg>
      </View>
    )
  }
