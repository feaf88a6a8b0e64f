import { useState } from 'react'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { type Source, sourceId, type WhyNot } from './sources'

type Options<Item> = {
  suggested?: Source | null
  whyNot?: WhyNot<Item>
  /** Needed on a step with two sources, to tell them apart. */
  name?: string
}

/**
 * Returns the chosen source with its data from the latest list. Until the customer chooses, it is the suggested source
 * or the only one. Once shown it counts as chosen, even if the bank suggests another one later. The choice is kept
 * while the customer corrects earlier steps. If it leaves the list or can't be used any more, no other replaces it.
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
