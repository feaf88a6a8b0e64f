import { createContext, useContext } from 'react'
import { Text as NativeText, type TextProps as NativeTextProps, Platform } from 'react-native'
import { SmallDecimalAmount } from '@/core/components/amounts/SmallDecimalAmount'
import { isRightToLeft } from '@/core/i18n/texts'
import { useTheme } from '@/core/theme/theme'
import { Announcement, liveRegion } from './Announcement'
import { arabic, keepOrder } from './keepOrder'
import { type Align, textAlign } from './textAlign'
import { lookOf, TextInputType } from './types'

export type TextProps = NativeTextProps & {
  /** A name of `TypographyTypes`. */
  variant?: string
  color?: string
  /** The secondary grey. */
  grey?: boolean
  bold?: boolean
  align?: Align
  textAlign?: Align
  opacity?: number
  /** Inside a row: wrap where the row ends. */
  wrap?: boolean
  wrapText?: boolean
  /** The child is an amount; its decimals are drawn small. */
  currency?: boolean
  /** `TextInputType.ERROR`: the line under a field that tells what is wrong. */
  type?: string
  lineHeight?: number
  /** Running text, its lines as far apart as the variant says; otherwise they stand closer. */
  heighted?: boolean
}

/** A text of capped lines is clipped at its box, and Arabic dots and marks reach out of that. */
function roomForDots(lines: number | undefined, size: number) {
  if (!lines) return undefined
  // Around several lines the room would show the beginning of the next one.
  if (lines > 1) return { lineHeight: Math.round(size * 1.75) }
  const room = Math.ceil(size * 0.4)
  return { paddingVertical: room, marginVertical: -room }
}

/** No text leaves its last word alone; headings and centred ones break into lines of about the same length. */
const lineBreaks = (isEven: boolean): object =>
  Platform.select({
    ios: { lineBreakStrategyIOS: 'push-out' },
    android: { textBreakStrategy: isEven ? 'balanced' : 'highQuality' },
    default: {},
  })
const lineBreaksOfBrowser = (isEven: boolean): object | false =>
  Platform.OS === 'web' && { textWrapStyle: isEven ? 'balance' : 'pretty' }

const InsideText = createContext(false)

/** Text of the app in one of its variants. Inside another `Text` it goes on in the same line and colour. */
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
  // A browser cuts a long line where its direction ends: of a Latin name in an Arabic page that is its beginning.
  const isLatinLine =
    Platform.OS === 'web' && Boolean(rest.numberOfLines) && typeof children === 'string' && !arabic.test(children)
  const direction = isMirrored && !isLatinLine ? 'rtl' : 'ltr'
  const inside = useContext(InsideText)
  const colorPath = type === TextInputType.ERROR ? 'error' : grey ? 'category.gray.700' : inside ? '' : 'text'
  const ink = color || theme.get(colorPath)
  // Phones set a Latin text in an Arabic page to the left unless told otherwise.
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
  const shown = direction === 'rtl' ? keepOrder(children) : children
  return (
    // Browsers need the direction as an attribute, or amounts and Latin names stand on the left in Arabic.
    <NativeText {...{ dir: direction }} {...lineBreaks(isEven)} {...(live && liveRegion)} {...rest} style={textStyle}>
      {(live || rest.role === 'alert') && <Announcement isNews={rest.role === 'alert'}>{children}</Announcement>}
      <InsideText value={true}>
        {currency ? <SmallDecimalAmount style={textStyle}>{children}</SmallDecimalAmount> : shown}
      </InsideText>
    </NativeText>
  )
}
