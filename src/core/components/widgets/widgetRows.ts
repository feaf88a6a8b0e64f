/** Whether a widget of the home is fixed, chosen by the customer, or available to add. */
export const CustomizeWidgetTypes = { FIXED: 'FIXED', PERSONALIZED: 'PERSONALIZED', AVAILABLE: 'AVAILABLE' } as const
type WidgetType = keyof typeof CustomizeWidgetTypes

export type WidgetRow = { label: string; type: WidgetType }

const rowsOf = (labels: readonly string[], type: WidgetType): WidgetRow[] => labels.map((label) => ({ label, type }))

/** The fixed widgets, then the customer's own, then those that they can add. */
export const consolidate = (initial: { fixed: string[]; available: string[] }, personalized: string[]): WidgetRow[] => [
  ...rowsOf(initial.fixed, 'FIXED'),
  ...rowsOf(personalized, 'PERSONALIZED'),
  ...rowsOf(
    initial.available.filter((label) => !personalized.includes(label)),
    'AVAILABLE',
  ),
]

/** Returns the customer's own list after a press on a row, or undefined if nothing changes. */
export function listAfterPress({ label, type }: WidgetRow, personalized: string[]): string[] | undefined {
  if (type === 'AVAILABLE') return [...personalized, label]
  if (type === 'PERSONALIZED') return personalized.filter((one) => one !== label)
  return undefined
}

/**
 * Returns the customer's own list after a row was dropped, or undefined if nothing moved, or a row was moved out of
 * that list. `order` contains the former indexes of the rows.
 */
export function listAfterDrop(rows: WidgetRow[], order: number[]): string[] | undefined {
  const moved = order.flatMap((former, place) => (former === place ? [] : [place]))
  const isOwn = (place: number | undefined) => rows[place ?? -1]?.type === 'PERSONALIZED'
  if (!isOwn(moved[0]) || !isOwn(moved.at(-1))) return undefined
  return order.flatMap((former, place) => (isOwn(place) ? [rows[former]?.label ?? ''] : []))
}
