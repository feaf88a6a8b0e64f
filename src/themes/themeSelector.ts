import type { AppTheme } from './individual/shared/getTheme'

type Themed = { theme?: Partial<Pick<AppTheme, 'custom'>> & { colors?: Partial<AppTheme['colors']> } }

const getPrimaryColor = ({ theme }: Themed) => theme?.colors?.primary ?? ''

/** Reads colours from any record with a `theme`. A missing colour is an empty text. */
export const ThemeSelector = {
  getCustom: ({ theme }: Themed) => theme?.custom ?? {},
  getPrimaryColor,
  getOnPrimaryColor: ({ theme }: Themed) => theme?.colors?.onPrimary ?? '',
  /** A dark theme keeps its segment's primary colour. */
  getPrimaryWithDarkModeFallback: getPrimaryColor,
}
