import type { ReactNode } from 'react'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { ActionItem, type ActionItemProps } from '@/core/components/lists/ActionItem'
import { Text } from '@/core/components/typography/Text'

type Props = ActionItemProps & {
  label?: string
  /** What was chosen; the row shows `placeholder` until then. */
  value?: string
  placeholder?: string
  showLabel?: boolean
  arrowRight?: boolean
  left?: ReactNode
}

/** A form's row that opens a list to choose from. */
export const PickerRow = ({ label = '', value, placeholder, showLabel, arrowRight = true, ...row }: Props) => (
  <ActionItem
    grey
    curved
    paddingHorizontal
    alignRight="center"
    accessibilityLabel={[label || placeholder, value].filter(Boolean).join(', ')}
    size={value && showLabel ? 'xs' : 'md'}
    middle={
      value ? (
        <>
          {showLabel && (
            <Text grey variant="caption2">
              {label}
            </Text>
          )}
          <Text variant="subtitle3">{value}</Text>
        </>
      ) : (
        <Text grey variant="paragraph4">
          {placeholder}
        </Text>
      )
    }
    right={
      arrowRight && (
        <Icon size={ICON_SIZE.M}>
          <ChevronForwardIcon />
        </Icon>
      )
    }
    {...row}
  />
)
