import type { ComponentType } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { Icon } from '@/core/components/icons/Icon'

/** The grey icon of a list option. */
export const ChoiceIcon = ({ drawing: Drawing }: { drawing: ComponentType<DrawingProps> }) => (
  <Icon themeVariant="neutral.BlueishGray">
    <Drawing />
  </Icon>
)
