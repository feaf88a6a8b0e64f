import { createContext, useContext } from 'react'
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  PixelRatio,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native'
import { SmallDecimalAmount } from '@/core/components/amounts/SmallDecimalAmount'
import { isRightToLeft } from '@/core/i18n/texts'
import { useTheme } from '@/core/theme/theme'
import { Announcement, liveRegion } from './Announcement'
import { arabic, directionMark, keepOrder } from './keepOrder'
import { type Align, textAlign } from './textAlign'
import { lookOf, TextInputType } from './types'

export type TextProps = NativeTextProps & {
  /** A name from `TypographyTypes`. */
  variant?: string
  color?: string
  /** The secondary grey. */
  grey?: boolean
  bold?: boolean
  align?: Align
  textAlign?: Align
  opacity?: number
  /** Within a row: wraps at the end of the row. */
  wrap?: boolean
  wrapText?: boolean
  /** The child is an amount, whose decimals are shown smaller. */
  currency?: boolean
  /** `TextInputType.ERROR` for the error below a field. */
  type?: string
  lineHeight?: number
  /** Running text, with the variant's full line height. Otherwise the lines are closer together. */
  heighted?: boolean
}

/**
 * Arabic dots and tails extend below their line. Phones clip every text at its box, browsers only a text with a line
 * limit.
 */
function roomForDots(lines: number | undefined, size: number): TextStyle | undefined {
  if (Platform.OS === 'android') return { overflow: 'visible' }
  if (Platform.OS === 'ios' || !lines) return undefined
  // With several lines, the padding would show the top of the next line.
  if (lines > 1) return { lineHeight: Math.round(size * 1.75) }
  const room = Math.ceil(size * 0.4)
  return { paddingVertical: room, marginVertical: -room }
}

/** The same for iPhones, in addition to the text's own padding and margin. */
function roomBelow(style: StyleProp<TextStyle>): TextStyle {
  const { fontSize = 0, ...own } = StyleSheet.flatten(style) ?? {}
  const padding = own.paddingBottom ?? own.paddingVertical ?? own.padding ?? 0
  const margin = own.marginBottom ?? own.marginVertical ?? own.margin ?? 0
  // Only below: phones ignore a padding above when they align texts by their baseline.
  const room = Math.ceil(fontSize * PixelRatio.getFontScale() * 0.25)
  return { paddingBottom: Number(padding) + room, marginBottom: Number(margin) - room }
}

/** Avoids a single word on the last line. Headings and centred texts get lines of similar length. */
const lineBreaks = (isEven: boolean): object =>
  Platform.select({
    ios: { lineBreakStrategyIOS: 'push-out' },
    android: { textBreakStrategy: isEven ? 'balanced' : 'highQuality' },
    default: {},
  })
const lineBreaksOfBrowser = (isEven: boolean): object | false =>
  Platform.OS === 'web' && { textWrapStyle: isEven ? 'balance' : 'pretty' }

const InsideText = createContext(false)

/** A text in one of the app's variants. Within another `Text` it continues in the same line and colour. */
export function Text({
  variant,
  color,
  grey,
  bold,
  align,
  textAlign: ownAlign = align,
  opacity,
  wrap,
  wrapText = wrap,
  currency,
  type,
  lineHeight,
  heighted,
  style,
  children,
  'aria-live': live,
  ...rest
}: TextProps) {
  const theme = useTheme()
  const look = lookOf(variant)
  const isMirrored = isRightToLeft()
  // A browser truncates a line where its direction ends. For a Latin name on an Arabic page, that would be its start.
  const isLatinLine =
    Platform.OS === 'web' && Boolean(rest.numberOfLines) && typeof children === 'string' && !arabic.test(children)
  const direction = isMirrored && !isLatinLine ? 'rtl' : 'ltr'
  const inside = useContext(InsideText)
  const colorPath = type === TextInputType.ERROR ? 'error' : grey ? 'category.gray.700' : inside ? '' : 'text'
  const ink = color || theme.get(colorPath)
  // Phones align Latin text on an Arabic page to the left by default.
  const alignment = ownAlign ?? (isMirrored && !inside ? (isLatinLine ? 'end' : 'start') : undefined)
  const isEven = alignment === 'center' || Boolean(variant?.startsWith('heading'))
  const textStyle = [
    theme.fonts[bold ? 'bold' : look.weight],
    {
      fontSize: look.size,
      lineHeight: lineHeight ?? (heighted ? look.line : Math.min(look.line, Math.round(look.size * 1.4))),
      writingDirection: direction,
    } as const,
    ink ? { color: ink } : undefined,
    look.slanted && ({ fontStyle: 'italic' } as const),
    alignment && { textAlign: textAlign(alignment) },
    opacity !== undefined && { opacity },
    wrapText && { flexShrink: 1 },
    isMirrored && !isLatinLine && roomForDots(rest.numberOfLines, look.size),
    lineBreaksOfBrowser(isEven),
    style,
  ]
  const ownStyle = Platform.OS === 'ios' && isMirrored && !inside ? [textStyle, roomBelow(textStyle)] : textStyle
  const shown = direction === 'rtl' ? keepOrder(children) : children
  return (
    // Browsers need the direction as an attribute. Otherwise amounts and Latin names are on the left in Arabic.
    <NativeText {...{ dir: direction }} {...lineBreaks(isEven)} {...(live && liveRegion)} {...rest} style={ownStyle}>
      {(live || rest.role === 'alert') && <Announcement isNews={rest.role === 'alert'}>{children}</Announcement>}
      <InsideText value={true}>
        {Platform.OS === 'android' && !inside && directionMark(children, direction)}
        {currency ? <SmallDecimalAmount style={textStyle}>{children}</SmallDecimalAmount> : shown}
      </InsideText>
    </NativeText>
  )
}
