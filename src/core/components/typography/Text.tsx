import { createContext, useContext } from 'react'
import { Text as NativeText, type TextProps as NativeTextProps, Platform } from 'react-native'
import { SmallDecimalAmount } from '@/core/components/amounts/SmallDecimalAmount'
import { isRightToLeft } from '@/core/i18n/texts'
import { useTheme } from '@/core/theme/theme'
import { Announcement, liveRegion } from './Announcement'
import { fitText } from './fitText'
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
    style,
  ]
  const shown = direction === 'rtl' ? keepOrder(children) : children
  const fit = fitText(textStyle, { isEven, isArabic: direction === 'rtl' && !inside, lines: rest.numberOfLines })
  return (
    // Browsers need the direction as an attribute. Otherwise amounts and Latin names are on the left in Arabic.
    <NativeText {...{ dir: direction }} {...(live && liveRegion)} {...rest} {...fit}>
      {(live || rest.role === 'alert') && <Announcement isNews={rest.role === 'alert'}>{children}</Announcement>}
      <InsideText value={true}>
        {Platform.OS === 'android' && !inside && directionMark(children, direction)}
        {currency ? <SmallDecimalAmount style={textStyle}>{children}</SmallDecimalAmount> : shown}
      </InsideText>
    </NativeText>
  )
}
