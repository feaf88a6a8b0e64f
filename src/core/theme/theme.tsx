import { createContext, type ReactNode, useContext } from 'react'
import type { AppTheme } from '@/themes/individual/shared/getTheme'

const ThemeContext = createContext<AppTheme | null>(null)

export function ThemeProvider({ theme, children }: { theme: AppTheme; children: ReactNode }) {
  return <ThemeContext.Provider value={theme}>{children}</ThemeContext.Provider>
}

/** The theme of the customer's segment. */
export function useTheme(): AppTheme {
  const theme = useContext(ThemeContext)
  if (!theme) throw new Error('useTheme needs a ThemeProvider above it')
  return theme
}

/**
 * Creates a hook for styles that depend on the theme. The styles are created once for each theme.
 *
 *   const useStyles = makeStyles((theme) => StyleSheet.create({ … }))
 */
export function makeStyles<Styles>(create: (theme: AppTheme) => Styles) {
  const sheets = new WeakMap<AppTheme, Styles>()
  return function useStyles(): Styles {
    const theme = useTheme()
    let styles = sheets.get(theme)
    if (!styles) sheets.set(theme, (styles = create(theme)))
    return styles
  }
}
