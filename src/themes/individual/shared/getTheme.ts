import type { ImageSourcePropType, TextStyle, ViewStyle } from 'react-native'
import { toRgba } from '@/core/utils/toRgba'
import { category, neutralPalettes, type Palette, primary, secondary, semanticColors } from './palettes'

/** The named colours that a segment starts from. */
type BaseColors = Record<
  | 'PRIMARY'
  | 'ACCENT'
  | 'ACTION'
  | 'BACKGROUND'
  | 'SURFACE'
  | 'ERROR'
  | 'TEXT'
  | 'ONBACKGROUND'
  | 'ONSURFACE'
  | 'DISABLED'
  | 'PLACEHOLDER'
  | 'BACKDROP'
  | 'NOTIFICATION'
  | 'SECONDARY_TEXT'
  | 'WHITE',
  string
>

export type FontTable = Record<
  'thin' | 'light' | 'regular' | 'medium' | 'semibold' | 'bold',
  { fontFamily: string; fontWeight: TextStyle['fontWeight'] }
>

type ButtonProps = {
  style?: ViewStyle & { transparentBackgroundColor?: string }
  labelStyle?: TextStyle
}

const sharedColors = {
  BACKGROUND: '#ffffff',
  SURFACE: '#ffebee',
  ERROR: '#b00020',
  TEXT: '#313131',
  ONBACKGROUND: '#ffebee',
  ONSURFACE: '#ffebee',
  DISABLED: '#ffebee',
  PLACEHOLDER: '#ADB8BF',
  BACKDROP: '#1b1818',
  NOTIFICATION: '#ffebee',
  SECONDARY_TEXT: '#adb8bf',
  WHITE: '#ffffff',
}

/** A segment's base colours: its three own colours over those that all segments share. */
export const baseColors = (
  own: Pick<BaseColors, 'PRIMARY' | 'ACCENT' | 'ACTION'> & Partial<BaseColors>,
): BaseColors => ({ ...sharedColors, ...own })

type Palettes = { primary: Palette; accent: Palette; action: Palette }

export function getTheme(
  base: BaseColors,
  palettes: Palettes,
  appIcon: string,
  imageBg?: ImageSourcePropType,
  buttonProps: ButtonProps = {},
) {
  return {
    dark: false,
    roundness: 4,
    colors: {
      primary: base.PRIMARY,
      onPrimary: base.WHITE,
      action: base.ACTION,
      accent: base.ACCENT,
      background: base.BACKGROUND,
      surface: base.WHITE,
      error: base.ERROR,
      text: base.TEXT,
      secondaryText: base.SECONDARY_TEXT,
      onBackground: base.BACKGROUND,
      onSurface: base.ONSURFACE,
      navigator: base.DISABLED,
      placeholder: base.PLACEHOLDER,
      backdrop: base.BACKDROP,
      notification: base.NOTIFICATION,
      primaryPalette: { ...palettes.primary },
      accentPalette: { ...palettes.accent },
      neutralPalette: { ...neutralPalettes },
      actionPalette: { ...palettes.action },
      category: { ...category },
      semantic: { ...semanticColors },
      orange: { primary, secondary },
    },
    get(path = '', opacity = -1): string {
      return getColor(this, path, opacity)
    },
    fonts: {} as FontTable,
    animation: { scale: 1 },
    appIcon,
    imageBg,
    buttonProps,
    /** Extra values of a segment; may be missing. */
    custom: undefined as Record<string, unknown> | undefined,
  }
}

export type AppTheme = ReturnType<typeof getTheme>

/**
 * The colour at a dotted path of the theme's colours ("primary", "primary.50", "neutral.GrayishGray",
 * "semantic.success"), with an opacity as an rgba text. Empty if the path doesn't exist.
 */
export function getColor(theme: Pick<AppTheme, 'colors'>, path = '', opacity = -1): string {
  const steps = path
    .replaceAll('primary.', 'primaryPalette.')
    .replaceAll('accent.', 'accentPalette.')
    .replaceAll('neutral.', 'neutralPalette.')
    .replaceAll('action.', 'actionPalette.')
    .split('.')
  let value: unknown = theme.colors
  for (const step of steps) value = (value as Record<string, unknown> | undefined)?.[step]
  const color = typeof value === 'string' ? value : ''
  return opacity === -1 ? color : toRgba(color, opacity)
}
