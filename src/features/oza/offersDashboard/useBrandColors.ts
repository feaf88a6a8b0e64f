import { useTheme } from '@/core/theme/theme'

/** The two colours that make the brand: a deep one, on which white texts can be read, and the one that glows on it. */
export function useBrandColors() {
  const theme = useTheme()
  const ground = theme.get('action')
  const primary = theme.get('primary')
  return { ground, shapes: primary === ground ? theme.get('accent') : primary }
}
