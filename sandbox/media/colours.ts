/** From dark to light. */
export type Colours = readonly [string, string, string, string]

const bySegment: [RegExp, Colours][] = [
  // All segments share these pictures, whatever their folder's name.
  [/signatureCapture/, ['#1f2328', '#4a5058', '#8f959c', '#e9eaec']],
  [/private/i, ['#1f2328', '#4a5058', '#8f959c', '#e9eaec']],
  [/gold/i, ['#5c4a2c', '#aa9157', '#e0c77d', '#fdf6e0']],
  [/simple/i, ['#501569', '#8b278a', '#cc91c6', '#f6ecf5']],
  [/oza|pim|boost/i, ['#01386b', '#0277bd', '#4fc3f7', '#e5f6fe']],
  [/isl/i, ['#034c46', '#008883', '#80cacb', '#e3f4f4']],
]
export const ORANGE: Colours = ['#7a1f0e', '#e65000', '#ffad8b', '#fff0e8']
const others: Colours[] = [
  ORANGE,
  ['#173b72', '#2670c9', '#91c6f5', '#e8f3fd'],
  ['#5b2a17', '#c1622d', '#f3b27a', '#fdf1e5'],
  ['#143f3a', '#2f8f7a', '#9ad5c3', '#e9f6f2'],
]

/** The colours for a file: those of the segment in its path, else a fixed choice for each path. */
export const coloursOf = (path: string): Colours =>
  bySegment.find(([name]) => name.test(path))?.[1] ??
  others[[...path].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % others.length]!
