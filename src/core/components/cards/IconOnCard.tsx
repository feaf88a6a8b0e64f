import type { ComponentType } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { SparklesIcon } from '@/core/components/icons/drawings'
import { Icon, type IconProps } from '@/core/components/icons/Icon'

type Props = { component?: ComponentType<DrawingProps>; iconProps?: Partial<Omit<IconProps, 'children'>> }

/** A drawing at the size that cards use. */
export const IconOnCard = ({ component: Drawing = SparklesIcon, iconProps }: Props) => (
  <Icon size={15} {...iconProps}>
    <Drawing />
  </Icon>
)
