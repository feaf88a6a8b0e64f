import type { ReactNode } from 'react'
import { ActionItem, type ActionItemProps } from '@/core/components/lists/ActionItem'

type Props = Pick<ActionItemProps, 'desc' | 'descSpaceSize' | 'descTextProps'> & {
  label?: string
  value?: ReactNode
  border?: boolean
  borderTop?: boolean
  /** Shown at the end of the row. */
  actionButton?: ReactNode
  curved?: boolean
}

/** A label with its value below it, as a row of a details page. */
export const DetailAttribute = ({
  label,
  value,
  border,
  borderTop,
  actionButton,
  curved = !border && !borderTop,
  ...desc
}: Props) => (
  <ActionItem
    testID={label}
    reverseGrey
    paddingHorizontal
    minHeight={70}
    alignRight="center"
    middleText={label}
    descText={typeof value === 'string' ? value : undefined}
    middle={typeof value === 'string' ? undefined : value}
    right={actionButton}
    parentBorderBottom={border}
    parentBorderTop={borderTop}
    curved={curved}
    {...desc}
  />
)
