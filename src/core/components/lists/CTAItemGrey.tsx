import type { ReactNode } from 'react'
import { ChevronForwardIcon, InfoIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { useTheme } from '@/core/theme/theme'
import { InfoRow, type InfoRowProps } from './InfoRow'

type Props = Omit<InfoRowProps, 'middleVariant' | 'middleColor' | 'descVariant'> & { leftIcon?: ReactNode }

/** A grey row for a remark, such as a rate or a balance. */
export function CTAItemGrey({ leftIcon, ...row }: Props) {
  const theme = useTheme()
  // Only a row that can be pressed has an arrow.
  const end = (
    <Icon size={15} colour="#545454">
      {row.onSelect ? <ChevronForwardIcon /> : <InfoIcon />}
    </Icon>
  )
  return <InfoRow left={leftIcon} right={end} backgroundColor={theme.get('neutral.GrayishGray', 0.18)} {...row} />
}
