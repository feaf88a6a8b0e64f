import type { AppTheme } from '@/themes/individual/shared/getTheme'

const dark = '#1F1D1B'

/** Red, green and blue of a "#rrggbb" colour. */
const partsOf = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16))

const colorOf = (parts: number[]) => `#${parts.map((part) => Math.round(part).toString(16).padStart(2, '0')).join('')}`

/** How bright a colour looks, from 0 for black to 1 for white. */
function luminance(color: string) {
  const [red = 0, green = 0, blue = 0] = partsOf(color)
    .map((part) => part / 255)
    .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4))
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

/** The contrast of two colours: 1 for the same, 21 for black on white. */
export function contrast(one: string, other: string) {
  const [darker = 0, lighter = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b)
  return (lighter + 0.05) / (darker + 0.05)
}

/**
 * The colour for text on a coloured surface: the wanted one, or a dark one if the contrast is too low. Icons and large
 * figures need only 3 to 1.
 */
export const readableOn = (background: string, wanted = '#ffffff', needed = 4.5) =>
  contrast(background, wanted) >= needed || contrast(background, dark) < contrast(background, wanted) ? wanted : dark

/** A cache, because all labels need the same few colours, and finding one takes up to fifty tries. */
const readableGrounds = new Map<string, string>()

/** The colour as a background for this text, darkened until the text is readable. */
export function groundFor(text: string, color: string) {
  const key = text + color
  if (!readableGrounds.has(key)) readableGrounds.set(key, darkenFor(text, color))
  return readableGrounds.get(key)!
}

function darkenFor(text: string, color: string) {
  const [red = 0, green = 0, blue = 0] = partsOf(color)
  // A darkened yellow would look olive. It loses its green faster instead, and looks bronze.
  const isYellow = red >= green && green - blue > (red - blue) * 0.6 && red - blue > 60
  for (let share = 1; share > 0; share -= 0.02) {
    const ground = colorOf([red * share, green * share ** (isYellow ? 5 : 1), blue * share])
    if (contrast(ground, text) >= 4.5) return ground
  }
  return color
}

/** The reverse: the colour for text on a light background, darkened until it is readable. */
export const inkOn = (ground: string, color: string) => groundFor(ground, color)

/** The colour at 10 % opacity on white: the background of tags and selected chips. */
export const tintOf = (color: string) => colorOf(partsOf(color).map((part) => 229.5 + part / 10))

/** The darkest of the light greys that pages use as a background. */
const greyPage = '#f3f3f3'

/** The colour for text on a page, darkened if necessary. A very light one is for dark pages, and stays. */
export const onPage = (color: string) => (contrast('#ffffff', color) < 1.8 ? color : inkOn(greyPage, color))

/** Whether a link in this colour looks like normal text, and so needs an underline. */
export const looksLikeText = (theme: AppTheme, color: string) =>
  partsOf(color).every((part, at) => Math.abs(part - partsOf(theme.get('text'))[at]!) < 32)

/** A colour family of the theme as text on a page or on the family's own light tints. */
export function inkOf(theme: AppTheme, family = 'primary') {
  const color = theme.get(family)
  const grounds = [greyPage, tintOf(color), theme.get(`${family}.50`)]
  return grounds.reduce((ink, ground) => inkOn(ground, ink), color)
}
