import { THEMES } from './segments'

const colors: Record<string, string> = {
  [THEMES.CONVENTIONAL]: '#ffab71',
  [THEMES.ISLAMIC]: '#98C2BF',
  [THEMES.CONVENTIONALGOLD]: '#DCD2BB',
  [THEMES.ISLAMICGOLD]: '#DCD2BB',
  [THEMES.CONVENTIONALPRIVATE]: '#CBCCCD',
  [THEMES.ISLAMICPRIVATE]: '#CBCCCD',
  [THEMES.OZA]: '#8BBAE8',
  [THEMES.OZA_BUDGET]: '#8BBAE8',
}

/** The colour of the current slide's dot. */
export const getDotBacgroundColor = (segment: string) => colors[segment] ?? ''
