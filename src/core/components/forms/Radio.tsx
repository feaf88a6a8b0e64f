import { IconChip } from '@/core/components/icons/IconChip'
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
  const color = own ?? theme.get(`${themeVariant}.${selected ? 900 : 400}`)
  return (
    <IconChip size={2 * radius - 10} color={color} style={{ marginVertical: 10 }}>
      <IconChip size={8} color={theme.get(`${themeVariant}.50`)} />
    </IconChip>
  )
}
