const number = /-?\d+(?:,\d+)*(?:\.\d+)*/g

/**
 * Returns the whole part, with separators, and the decimals of the only number in a text. Undefined for any other text.
 */
export function splitAmount(text: string, places = 2) {
  const [run, ...others] = text.match(number) ?? []
  const value = Number(run?.replaceAll(',', ''))
  if (!run || others.length || Number.isNaN(value)) return undefined
  const [whole = '', decimals = ''] = value.toFixed(places).split('.')
  return { whole: whole.replace(/\B(?=(\d{3})+$)/g, ','), decimals }
}
