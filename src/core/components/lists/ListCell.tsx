import { memo, type ReactNode } from 'react'

type Props<Info> = Info & { render?: ((info: Info) => ReactNode) | null; extraData?: unknown }

const Cell = <Info extends object>({ render, extraData: _extraData, ...info }: Props<Info>) => render?.(info as Info)

// Lists make `separators` anew each time, to the same effect.
const isSame = (before: object, after: object) =>
  Object.entries(after).every(
    ([name, value]) => name === 'separators' || (before as Record<string, unknown>)[name] === value,
  )

/**
 * A row as a component of its own: it may be drawn by a component with hooks, and it is drawn anew only when something
 * of it changed. A long list asks for all its rows again whenever it adds a few.
 */
export const ListCell = memo(Cell, isSame) as typeof Cell
