type Section<Item> = { sectionLabel: string | undefined; data: Item[] }

type SortBy<Item> = { iteratees?: (keyof Item & string)[]; orders?: ('asc' | 'desc')[] }

/** Groups a list by a field, in order of first appearance. Whole numbers come first, in ascending order. */
function groupBy<Item extends object>(list: readonly Item[] | null | undefined, field: string): [string, Item[]][] {
  const groups: Record<string, Item[]> = {}
  // That is the order of an object's keys.
  for (const item of list ?? []) (groups[String((item as Record<string, unknown>)[field])] ??= []).push({ ...item })
  return Object.entries(groups)
}

function compare(first: unknown, second: unknown): number {
  if (typeof first === 'number' && typeof second === 'number') return first - second
  const [one, other] = [String(first ?? ''), String(second ?? '')]
  return one < other ? -1 : one > other ? 1 : 0
}

/** Splits a list into sections by the value of a field. Items without the field share one section. */
export function getSectionData<Item extends object>(
  list: readonly Item[] | null | undefined,
  field = 'group',
  { groupListParams: { iteratees, orders } = {} }: { groupListParams?: SortBy<Item> } = {},
): Section<Item>[] {
  return groupBy(list, field).map(([label, data]) => {
    if (iteratees && orders)
      data.sort((first, second) => {
        for (const [at, key] of iteratees.entries()) {
          const order = compare(first[key], second[key])
          if (order) return orders[at] === 'desc' ? -order : order
        }
        return 0
      })
    return { sectionLabel: label === 'undefined' ? undefined : label, data }
  })
}

/** The same grouping with the field names of transfer lists. */
export const getSectionedList = <Item extends object>(list: readonly Item[] | null | undefined, field: string) =>
  groupBy(list, field).map(([section, data]) => ({ section, data }))
