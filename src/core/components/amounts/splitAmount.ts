const number = /-?\d+(?:,\d+)*(?:\.\d+)*/g

/** The whole part with its thousands commas and the decimals of the one number in a text, or nothing. */
export function splitAmount(text: string, places = 2) {
  const [run, ...others] = text.match(number) ?? []
  const value = Number(run?.replaceAll(',', ''))
  if (!run || others.length || Number.isNaN(value)) return undefined
  const [whole = '', decimals = ''] = value.toFixed(places).split('.')
  return { whole: whole.replace(/\B(?=(\d{3})+$)/g, ','), decimals }
}
