import { useTheme } from '@/core/theme/theme'

/** The two brand colours: a dark one for backgrounds of white text, and a bright one for shapes on it. */
export function useBrandColors() {
  const theme = useTheme()
  const ground = theme.get('action')
  const primary = theme.get('primary')
  return { ground, shapes: primary === ground ? theme.get('accent') : primary }
}
