import type { ComponentType } from 'react'
import type { SvgProps } from 'react-native-svg'
import { isRightToLeft } from '@/core/i18n/texts'

/** The properties of every drawing. `fill` is the colour of its lines. */
export type DrawingProps = {
  width?: number
  height?: number
  fill?: string
  /** Also fills the inside, for the chosen state of a star or heart. */
  solid?: boolean
  strokeWidth?: number
  scale?: number
  testID?: string
}

type Options = {
  /** Mirrors the drawing on right-to-left pages: arrows, and whatever points or moves sideways. */
  mirrored?: boolean
}

/** Wraps a line drawing of the icon library. Its code is loaded when it is first rendered. */
export function drawing(load: () => { default: ComponentType<SvgProps> }, { mirrored = false }: Options = {}) {
  return function Drawing({
    width = 24,
    height = 24,
    fill = '#313131',
    solid,
    strokeWidth = 1.75,
    scale = 1,
    testID,
  }: DrawingProps) {
    const Lines = load().default
    return (
      <Lines
        testID={testID}
        width={width * scale}
        height={height * scale}
        color={fill}
        fill={solid ? fill : 'none'}
        strokeWidth={strokeWidth}
        // In a browser, a long text beside it would shrink it.
        style={{ flexShrink: 0, transform: mirrored && isRightToLeft() ? [{ scaleX: -1 }] : undefined }}
      />
    )
  }
}
