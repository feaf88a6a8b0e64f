import type { ReactNode } from 'react'
import { InfoIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { TitledCard, type TitledCardProps } from './TitledCard'

type Props = Omit<TitledCardProps, 'end' | 'onPress' | 'children'> & {
  left?: ReactNode
  onCardClicked?: () => void
  /** Passed by callers, but ignored. */
  info?: unknown
  right?: unknown
  onClose?: unknown
}

const infoIcon = (
  <Icon>
    <InfoIcon />
  </Icon>
)

/** A card with a title and an element at its end. */
export const ActionInfo = ({
  left = infoIcon,
  onCardClicked,
  info: _info,
  right: _right,
  onClose: _onClose,
  style,
  ...card
}: Props) => <TitledCard {...card} onPress={onCardClicked} end={left} style={[{ minHeight: 78 }, style]} />
