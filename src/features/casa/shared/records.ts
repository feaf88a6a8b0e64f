/**
 * Returns a new array without the listed ids; false entries match nothing.
 */
export const removeValuesByIds = <Item extends { id: number }>({
  arr,
  values,
}: {
  arr: readonly Item[]
  values: readonly (number | false)[]
}) => arr.filter(({ id }) => !values.includes(id))
