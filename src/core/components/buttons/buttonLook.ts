import type { TextStyle, ViewStyle } from 'react-native'
import { groundFor, looksLikeText, onPage } from '@/core/theme/readableOn'
import type { AppTheme } from '@/themes/individual/shared/getTheme'

type ButtonMode = 'contained' | 'outlined' | 'text'

export type ButtonSettings = {
  transparent?: boolean
  link?: boolean
  /** Colour paths of the theme. */
  themeContained?: string
  themeLink?: string
  themeTransparent?: string
  labelColorType?: string
  /** "xs" makes the label small. Other sizes have no effect. */
  size?: string
  small?: boolean
  fontSize?: number
  padding?: number
  paddingTopArabic?: number
  isRounded?: boolean
  /** These two override the result of the settings above. */
  mode?: ButtonMode
  color?: string
}

type Look = { mode: ButtonMode; color: string; style: ViewStyle; labelStyle: TextStyle }

/** The mode, colour, frame and label of a button. The segment's own button style overrides them. */
export function buttonLook(settings: ButtonSettings, theme: AppTheme, platform: string): Look {
  const { transparent, link, fontSize = 14, padding = 8, paddingTopArabic = padding + 4 } = settings
  const font: TextStyle =
    settings.size === 'xs'
      ? { fontSize: 14, paddingTop: 3, paddingBottom: 0, ...theme.fonts.regular }
      : {
          fontSize,
          paddingTop: platform === 'ios' ? paddingTopArabic : padding,
          paddingBottom: padding,
          ...theme.fonts.semibold,
        }

  const [mode, path] = transparent
    ? (['outlined', settings.themeTransparent ?? 'action'] as const)
    : link
      ? (['text', settings.themeLink ?? 'action'] as const)
      : (['contained', settings.themeContained ?? 'primary'] as const)
  const wanted = settings.color ?? theme.get(path)
  const onFill = String(theme.buttonProps?.labelStyle?.color ?? theme.get(settings.labelColorType ?? 'onPrimary'))
  const color = mode === 'contained' ? groundFor(onFill, wanted) : onPage(wanted)
  const labelStyle: TextStyle = {
    ...font,
    ...(link && !transparent && settings.small && { fontSize: 14 }),
    color: mode === 'contained' ? onFill : color,
    ...(mode === 'text' && looksLikeText(theme, color) && { textDecorationLine: 'underline' }),
  }

  const { transparentBackgroundColor, ...segmentStyle } = theme.buttonProps?.style ?? {}
  return {
    mode: settings.mode ?? mode,
    color,
    style: {
      ...(transparent && { borderColor: color, borderWidth: 1.5 }),
      ...(settings.isRounded && { borderRadius: 50 }),
      ...segmentStyle,
      ...(transparent && transparentBackgroundColor && { backgroundColor: transparentBackgroundColor }),
    },
    labelStyle: { ...labelStyle, ...theme.buttonProps?.labelStyle },
  }
}
