import type { ComponentProps } from 'react'
import { StickyFooterButtons } from '@/core/components/buttons/StickyFooterButtons'

type Props = Omit<ComponentProps<typeof StickyFooterButtons>, 'transparent'> & { isPrimaryButtonTrasparent?: boolean }

/** The footer of a form, with its main button and a second one above it. */
export const BottomButtonBar = ({ isPrimaryButtonTrasparent = false, ...buttons }: Props) => (
  <StickyFooterButtons {...buttons} transparent={isPrimaryButtonTrasparent} />
)
