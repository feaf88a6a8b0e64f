import { View } from 'react-native'
import { type SpacerSize, spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'

type Props = {
  selected?: boolean
  size?: SpacerSize
  /** "neutral", "primary" or "accent": the theme's palette whose shades it takes. */
  themeVariant?: string
  customBgColor?: { selected?: string; unSelected?: string }
}

/** The mark of a single choice. The row that it stands in tells screen readers whether it is chosen. */
export function Radio({ selected = true, size = 'md', themeVariant = 'accent', customBgColor }: Props) {
  const theme = useTheme()
  const radius = spacing[size] ?? 30
  const own = selected ? customBgColor?.selected : customBgColor?.unSelected
  const circle = {
    width: 2 * radius - 10,
    height: 2 * radius - 10,
    borderRadius: radius,
    marginVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: own ?? theme.get(`${themeVariant}.${selected ? 900 : 400}`),
  } as const
  return (
    <View style={circle}>
      <View style={{ width: 8, height: 8, borderRadius: 17, backgroundColor: theme.get(`${themeVariant}.50`) }} />
    </View>
  )
}
