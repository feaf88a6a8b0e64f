import type { ComponentProps } from 'react'
import { StickyFooterButtons } from '@/core/components/buttons/StickyFooterButtons'

type Props = Omit<ComponentProps<typeof StickyFooterButtons>, 'transparent'> & { isPrimaryButtonTrasparent?: boolean }

/** The foot of a form: its main button and, above it, a second one. */
export const BottomButtonBar = ({ isPrimaryButtonTrasparent = false, ...buttons }: Props) => (
  <StickyFooterButtons {...buttons} transparent={isPrimaryButtonTrasparent} />
)
