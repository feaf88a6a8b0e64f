import type { FontTable } from '@/themes/individual/shared/getTheme'

/** The names of the text variants. Three values start with a capital H. */
export const TypographyTypes = {
  heading1: 'heading1',
  heading1Light: 'Heading1Light',
  heading2: 'heading2',
  heading2Light: 'Heading2Light',
  heading3: 'heading3',
  heading3Bold: 'Heading3Bold',
  heading3Light: 'heading3Light',
  heading4: 'heading4',
  heading4Bold: 'heading4Bold',
  heading4Slanted: 'heading4Slanted',
  heading4Light: 'heading4Light',
  heading5: 'heading5',
  heading5Bold: 'heading5Bold',
  heading5Light: 'heading5Light',
  subtitle1: 'subtitle1',
  subtitle1Bold: 'subtitle1Bold',
  subtitle2: 'subtitle2',
  subtitle2Bold: 'subtitle2Bold',
  subtitle3: 'subtitle3',
  subtitle3Bold: 'subtitle3Bold',
  paragraph1: 'paragraph1',
  paragraph1Light: 'paragraph1Light',
  paragraph2: 'paragraph2',
  paragraph2Light: 'paragraph2Light',
  paragraph3: 'paragraph3',
  paragraph3Light: 'paragraph3Light',
  paragraph4: 'paragraph4',
  paragraph4Light: 'paragraph4Light',
  paragraph5: 'paragraph5',
  paragraph5Light: 'paragraph5Light',
  paragraph6: 'paragraph6',
  caption1: 'caption1',
  caption2: 'caption2',
  caption3: 'caption3',
  buttonLink1: 'buttonLink1',
  buttonLink2: 'buttonLink2',
  buttonLink3: 'buttonLink3',
  buttonLink4: 'buttonLink4',
  button: 'button',
} as const

type TypographyType = (typeof TypographyTypes)[keyof typeof TypographyTypes]

export const TextInputType = { ERROR: 'error' } as const

type Look = { size: number; line: number; weight: keyof FontTable; slanted?: boolean }

/** The size, line height and weight of each variant. The line heights leave space for Arabic letters. */
const looks: Record<TypographyType, Look> = {
  heading1: { size: 40, line: 52, weight: 'semibold' },
  Heading1Light: { size: 40, line: 52, weight: 'light' },
  heading2: { size: 32, line: 42, weight: 'semibold' },
  Heading2Light: { size: 32, line: 42, weight: 'light' },
  heading3: { size: 28, line: 38, weight: 'semibold' },
  Heading3Bold: { size: 28, line: 38, weight: 'bold' },
  heading3Light: { size: 28, line: 38, weight: 'light' },
  heading4: { size: 24, line: 34, weight: 'semibold' },
  heading4Bold: { size: 24, line: 34, weight: 'bold' },
  heading4Slanted: { size: 24, line: 34, weight: 'regular', slanted: true },
  heading4Light: { size: 24, line: 34, weight: 'light' },
  heading5: { size: 20, line: 30, weight: 'semibold' },
  heading5Bold: { size: 20, line: 30, weight: 'bold' },
  heading5Light: { size: 20, line: 30, weight: 'light' },
  subtitle1: { size: 18, line: 26, weight: 'medium' },
  subtitle1Bold: { size: 18, line: 26, weight: 'bold' },
  subtitle2: { size: 16, line: 24, weight: 'medium' },
  subtitle2Bold: { size: 16, line: 24, weight: 'bold' },
  subtitle3: { size: 14, line: 22, weight: 'medium' },
  subtitle3Bold: { size: 14, line: 22, weight: 'bold' },
  paragraph1: { size: 20, line: 32, weight: 'regular' },
  paragraph1Light: { size: 20, line: 32, weight: 'light' },
  paragraph2: { size: 18, line: 28, weight: 'regular' },
  paragraph2Light: { size: 18, line: 28, weight: 'light' },
  paragraph3: { size: 16, line: 26, weight: 'regular' },
  paragraph3Light: { size: 16, line: 26, weight: 'light' },
  paragraph4: { size: 14, line: 22, weight: 'regular' },
  paragraph4Light: { size: 14, line: 22, weight: 'light' },
  paragraph5: { size: 12, line: 20, weight: 'regular' },
  paragraph5Light: { size: 12, line: 20, weight: 'light' },
  paragraph6: { size: 11, line: 18, weight: 'regular' },
  caption1: { size: 14, line: 22, weight: 'semibold' },
  caption2: { size: 12, line: 20, weight: 'semibold' },
  caption3: { size: 11, line: 18, weight: 'semibold' },
  buttonLink1: { size: 16, line: 24, weight: 'semibold' },
  buttonLink2: { size: 14, line: 22, weight: 'semibold' },
  buttonLink3: { size: 12, line: 20, weight: 'semibold' },
  buttonLink4: { size: 11, line: 18, weight: 'semibold' },
  button: { size: 14, line: 22, weight: 'semibold' },
}

/** Other names that screens use, too. */
const otherNames: Record<string, TypographyType> = {
  heading6: 'subtitle1Bold',
  heading7: 'subtitle2Bold',
  subtitle4: 'subtitle3',
  body1: 'paragraph1',
  body2: 'paragraph2',
  body3: 'paragraph3',
  body4: 'paragraph4',
  body5: 'paragraph5',
  bodytext: 'paragraph4',
  bodytext1: 'paragraph3',
  buttonmini: 'buttonLink4',
}

const byLowerCase = Object.fromEntries(
  [
    ...Object.entries(looks),
    ...Object.entries(otherNames).map(([name, variant]) => [name, looks[variant]] as const),
  ].map(([name, look]) => [name.toLowerCase(), look]),
)

/** The look of a variant. Upper and lower case don't matter, and unknown names get the look of running text. */
export const lookOf = (variant = ''): Look => byLowerCase[variant.toLowerCase()] ?? looks.paragraph4
