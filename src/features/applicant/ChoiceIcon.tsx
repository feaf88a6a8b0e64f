import type { ComponentType } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { Icon } from '@/core/components/icons/Icon'

/** The quiet drawing before an entry of a list to choose from. */
export const ChoiceIcon = ({ drawing: Drawing }: { drawing: ComponentType<DrawingProps> }) => (
  <Icon themeVariant="neutral.BlueishGray">
    <Drawing />
  </Icon>
)
