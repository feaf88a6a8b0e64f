import type { ReactElement } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { Icon } from '@/core/components/icons/Icon'

type Props = { label: string; onPress: () => void; disabled?: boolean; children: ReactElement<DrawingProps> }

/** A drawing to press at the end of a header: a page's `headerRight`. */
export const HeaderButton = ({ label, ...icon }: Props) => (
  <Icon touchable aria-label={label} themeVariant="neutral.900" {...icon} />
)
