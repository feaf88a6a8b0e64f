import { memo, type ReactNode } from 'react'

type Props<Info> = Info & { render?: ((info: Info) => ReactNode) | null; extraData?: unknown }

const Cell = <Info extends object>({ render, extraData: _extraData, ...info }: Props<Info>) => render?.(info as Info)

// Lists create new `separators` for each render, but those work the same.
const isSame = (before: object, after: object) =>
  Object.entries(after).every(
    ([name, value]) => name === 'separators' || (before as Record<string, unknown>)[name] === value,
  )

/**
 * A row as a component of its own, so that `render` can use hooks, and the row is only rendered again after a change. A
 * long list calls `renderItem` for all its rows whenever it adds a few.
 */
export const ListCell = memo(Cell, isSame) as typeof Cell
