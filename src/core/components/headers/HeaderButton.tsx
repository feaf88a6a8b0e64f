import type { ReactElement } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { Icon } from '@/core/components/icons/Icon'

type Props = { label: string; onPress: () => void; disabled?: boolean; children: ReactElement<DrawingProps> }

/** An icon button at the end of a header, for a page's `headerRight`. */
export const HeaderButton = ({ label, ...icon }: Props) => (
  <Icon touchable aria-label={label} themeVariant="neutral.900" {...icon} />
)
