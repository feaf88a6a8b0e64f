import { CheckIcon } from '@/core/components/icons/drawings'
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
  // A filled circle reads as chosen, however pale it is: what is not chosen is an empty ring.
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
      <CheckIcon width={14} height={14} strokeWidth={3} fill={theme.get(`${themeVariant}.50`)} />
    </IconChip>
  )
}
