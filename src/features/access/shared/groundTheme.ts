import type { AppTheme } from '@/themes/individual/shared/getTheme'
import { goldPalette } from '@/themes/individual/shared/palettes'

const white = (opacity: number) => `rgba(255, 255, 255, ${opacity})`
const made = new WeakMap<AppTheme, AppTheme>()

/** The darkest gold looks grey-brown, so gold segments use bronze as background. */
const BRONZE = '#85530C'

export const groundOf = (theme: AppTheme) =>
  theme.get('action.900') === goldPalette[900] ? BRONZE : theme.get('action.900')

/** The segment's theme on its dark background, where the kit's components are white. */
export function groundTheme(theme: AppTheme): AppTheme {
  let onGround = made.get(theme)
  if (!onGround) made.set(theme, (onGround = drawWhite(theme)))
  return onGround
}

function drawWhite(theme: AppTheme): AppTheme {
  const { colors } = theme
  const deep = groundOf(theme)
  return {
    ...theme,
    dark: true,
    colors: {
      ...colors,
      text: '#ffffff',
      action: '#ffffff',
      accent: '#ffffff',
      primary: '#ffffff',
      onPrimary: deep,
      error: '#FFC9C2',
      neutralPalette: {
        ...colors.neutralPalette,
        200: white(0.06),
        300: white(0.8),
        400: white(0.4),
        700: white(0.75),
        900: '#ffffff',
        BlueishGray: white(0.8),
        Field: white(0.1),
      },
      category: { ...colors.category, gray: { ...colors.category.gray, 600: white(0.8), 700: white(0.85) } },
    },
    buttonProps: {
      style: { ...theme.buttonProps.style, transparentBackgroundColor: undefined },
      labelStyle: {},
    },
  }
}
