import { CheckIcon } from '@/core/components/icons/drawings'
import { IconChip } from '@/core/components/icons/IconChip'
import { type SpacerSize, spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'

type Props = {
  selected?: boolean
  size?: SpacerSize
  /** The theme palette of its colours: "neutral", "primary" or "accent". */
  themeVariant?: string
  customBgColor?: { selected?: string; unSelected?: string }
}

/** The mark of a radio option. Screen readers get the state from the row around it. */
export function Radio({ selected = true, size = 'md', themeVariant = 'accent', customBgColor }: Props) {
  const theme = useTheme()
  const radius = spacing[size] ?? 30
  const own = selected ? customBgColor?.selected : customBgColor?.unSelected
  const side = 2 * radius - 10
  // Even a pale filled circle looks chosen, so the other state is an empty ring.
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
