import type { ReactNode } from 'react'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { isRightToLeft } from '@/core/i18n/texts'
import { OptionRow } from '@/core/components/forms/OptionRow'

type Props<Id> = {
  id?: Id
  onPress?: (id: Id) => void
  isSelected?: boolean
  children?: ReactNode
  /** Renders the content instead of the children. */
  render?: () => ReactNode
  actionIcon?: boolean
  fullWidth?: boolean
  dense?: boolean
  standardFittedHeight?: boolean
  testID?: string
}

/** A box with one option. */
export function SelectableBox<Id>({
  id,
  onPress,
  isSelected = false,
  children,
  render,
  actionIcon = false,
  fullWidth = true,
  dense = false,
  standardFittedHeight = true,
  testID = 'selectableBox',
}: Props<Id>) {
  const minHeight = dense && !isRightToLeft() ? 48 : standardFittedHeight ? 72 : undefined
  return (
    <OptionRow
      testID={`${testID}Button`}
      chosen={isSelected}
      outline="#DDE0E9"
      onPress={() => onPress?.(id as Id)}
      style={[
        { paddingVertical: 12, paddingHorizontal: 36, marginVertical: spacing.sm, minHeight },
        fullWidth && { width: '100%' },
      ]}
      right={
        actionIcon && (
          <Icon size={ICON_SIZE.XS} themeVariant="neutral.700">
            <ChevronForwardIcon />
          </Icon>
        )
      }
    >
      {render ? render() : <Text testID={`${testID}Label`}>{children}</Text>}
    </OptionRow>
  )
}
