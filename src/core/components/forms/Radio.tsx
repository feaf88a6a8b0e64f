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
  const side = 2 * radius - 10
  // A filled circle with a dot reads as chosen, however pale it is: what is not chosen is an empty ring.
  if (!selected)
    return (
      <IconChip
        size={side}
        color="transparent"
        style={{ marginVertical: 10, borderWidth: 1.5, borderColor: own ?? theme.get('neutral.BlueishGray') }}
      />
    )
  return (
    <IconChip size={side} color={own ?? theme.get(`${themeVariant}.900`)} style={{ marginVertical: 10 }}>
      <IconChip size={8} color={theme.get(`${themeVariant}.50`)} />
    </IconChip>
  )
}
