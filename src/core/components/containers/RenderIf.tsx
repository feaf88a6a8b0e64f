import type { ReactNode } from 'react'

/** Its children when the condition holds. */
export const RenderIf = ({ ifThis, children }: { ifThis?: unknown; children?: ReactNode }) => (ifThis ? children : null)
