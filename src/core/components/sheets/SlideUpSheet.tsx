import type { ReactNode } from 'react'
import { Sheet } from './Sheet'

type Props = { show?: boolean; onDismiss?: () => void; title?: string; children?: ReactNode }

export const SlideUpSheet = ({ show = false, onDismiss, title, children }: Props) => (
  <Sheet visible={show} onDismiss={onDismiss} title={title}>
    {children}
  </Sheet>
)
