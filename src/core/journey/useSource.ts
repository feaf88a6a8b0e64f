import { useState } from 'react'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { type Source, sourceId, type WhyNot } from './sources'

type Options<Item> = {
  suggested?: Source | null
  whyNot?: WhyNot<Item>
  /** For a step that asks for two of them. */
  name?: string
}

/**
 * The chosen source, always as the newest list has it. Until the customer chooses it is the suggested one, or the only one
 * there is; once it was shown it counts as chosen, whatever the bank suggests later. The choice is kept while earlier steps
 * are corrected. One that has left the list, or can no longer be used, gives way to no other.
 */
export function useSource<Item extends Source>(
  sources: readonly Item[] | null | undefined,
  { suggested, whyNot, name = 'source' }: Options<Item> = {},
) {
  const [chosen, choose] = useKept<Item>(CUSTOMER, name)
  const [shown, setShown] = useState<Item>()
  const usable = (sources ?? []).filter((source) => !whyNot?.(source))
  const find = (wanted: Source) => usable.find((source) => sourceId(source) === sourceId(wanted))
  const first = (suggested && find(suggested)) || (usable.length === 1 ? usable[0] : undefined)
  if (!shown && first) setShown(first)
  const own = chosen ?? shown
  return [own ? find(own) : first, choose] as const
}
