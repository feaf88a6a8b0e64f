import { useKept } from '@/core/navigation/answers'
import { type Source, sourceId, type WhyNot } from './sources'

type Options<Item> = {
  suggested?: Source | null
  whyNot?: WhyNot<Item>
  /** For a step that asks for two of them. */
  name?: string
}

/**
 * The chosen source, always as the newest list has it. Until the customer chooses it is the suggested one, or the only
 * one there is, and the choice is kept while earlier steps are corrected. One that has left the list, or can no longer be used, gives way to no other.
 */
export function useSource<Item extends Source>(
  sources: readonly Item[] | null | undefined,
  { suggested, whyNot, name = 'source' }: Options<Item> = {},
) {
  const [chosen, choose] = useKept<Item>(name)
  const usable = (sources ?? []).filter((source) => !whyNot?.(source))
  const find = (wanted: Source) => usable.find((source) => sourceId(source) === sourceId(wanted))
  const first = (suggested && find(suggested)) || (usable.length === 1 ? usable[0] : undefined)
  return [chosen ? find(chosen) : first, choose] as const
}
