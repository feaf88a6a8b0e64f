import { leaves, ring, words } from '@/core/components/logos/outlines'
import { type Segment, THEMES } from '@/themes/segments'

/** The three colours of the background gradient, and that of the brand's leaves. */
type Colours = readonly [dark: string, middle: string, light: string, leaf: string]

const bySegment: Record<Segment, Colours> = {
  [THEMES.CONVENTIONAL]: ['#6e1b05', '#b83a06', '#f4691c', '#ffc48a'],
  [THEMES.CONVENTIONALGOLD]: ['#3d2f17', '#7a6233', '#c3a55b', '#fbe9b4'],
  [THEMES.CONVENTIONALPRIVATE]: ['#0d0c0b', '#2b2927', '#5f5a54', '#d9cfc0'],
  [THEMES.ISLAMIC]: ['#02302d', '#04614f', '#1b9a80', '#a9e6d3'],
  [THEMES.ISLAMICGOLD]: ['#33270b', '#80651c', '#cda53c', '#fff1bd'],
  [THEMES.ISLAMICPRIVATE]: ['#0a100f', '#1d2b28', '#46625b', '#c3d9d0'],
  [THEMES.OZA]: ['#0b1d4d', '#173a8a', '#2f6fd0', '#ff9650'],
  [THEMES.OZA_BUDGET]: ['#0b1d4d', '#173a8a', '#2f6fd0', '#ff9650'],
  [THEMES.OZA_SIMPLE]: ['#33093f', '#6b1c79', '#a7489f', '#a5dcc2'],
  [THEMES.OZA_PIM]: ['#4a1050', '#86287c', '#c06cab', '#f9ea70'],
}

const WIDTH = 856
const HEIGHT = 542

const lines = (count: number, line: (at: number, share: number) => string) =>
  Array.from({ length: count }, (_, at) => line(at, at / (count - 1))).join('')

const between = (from: number, to: number, share: number) => Math.round(from + (to - from) * share)

/** Fine engraved lines, each card product with its own. */
const engravings = {
  /** rings that grow like those of a pearl */
  pearl: lines(
    26,
    (at) =>
      `<circle cx="${640 + at * 3}" cy="${420 - at * 5}" r="${30 + at * 21}" stroke-opacity="${0.34 - at * 0.009}"/>`,
  ),
  /** the wind's marks on sand */
  dune: lines(34, (_, share) => {
    const [start, one, other, end] = [
      between(150, 640, share),
      between(-90, 520, share),
      between(520, 560, share),
      between(40, 470, share),
    ]
    return `<path d="M-20 ${start}C230 ${one} 520 ${other} 880 ${end}" stroke-opacity=".24"/>`
  }),
}

const chip = `<g transform="translate(58 196)"><rect width="92" height="70" rx="13" fill="url(#chip)"/>
  <path d="M0 24h30M0 46h30M62 24h30M62 46h30M30 0v14a10 10 0 0 0 32 0V0M30 70V56a10 10 0 0 1 32 0v14M30 14v42M62 14v42" fill="none" stroke="#7d6430" stroke-width="2" stroke-opacity=".75"/></g>`

const stripe = `<rect y="64" width="${WIDTH}" height="98" fill="#0b0b0b"/><rect x="58" y="212" width="540" height="70" rx="6" fill="#f3f1ec"/>
  <path d="M74 262c24-34 38 14 60-12s34 20 58-10s30 16 62-4" fill="none" stroke="#4b4b55" stroke-width="3" stroke-linecap="round"/>`

type Art = { segment?: string; engraving?: keyof typeof engravings; back?: boolean }

/**
 * The bank's own drawing of a card in the segment's colours, as the text of an SVG picture. Its lower left corner is
 * dark enough for white letters.
 */
export function cardArt({ segment = '', engraving = 'pearl', back = false }: Art): string {
  const [dark, middle, light, leaf] = bySegment[segment as Segment] ?? bySegment[THEMES.CONVENTIONAL]
  const isDigital = segment.startsWith('OZA')
  const mark = isDigital
    ? { shapes: ring, place: 'translate(452 -40) scale(4.3)' }
    : { shapes: leaves, place: 'translate(404 -30) scale(5.6 7)' }
  const name = isDigital
    ? `<path d="${words.oza}" transform="translate(-4 -130) scale(2.5)" fill="#fff"/>`
    : `<path d="${words.velmora}" transform="translate(56 -74) scale(2.5)" fill="#fff"/>`
  const shapes = mark.shapes.map((shape, at) => `<path d="${shape}" fill-opacity="${at % 2 ? 0.3 : 0.2}"/>`).join('')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${WIDTH * 1.5}" height="${HEIGHT * 1.5}">
    <defs>
      <linearGradient id="ground" x1="0" y1="1" x2="1" y2="0"><stop offset="0" stop-color="${dark}"/><stop offset=".55" stop-color="${middle}"/><stop offset="1" stop-color="${light}"/></linearGradient>
      <linearGradient id="chip" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#f7e8bd"/><stop offset=".5" stop-color="#d4b56c"/><stop offset="1" stop-color="#f0dca4"/></linearGradient>
    </defs>
    <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#ground)"/>
    <g fill="${leaf}" transform="${mark.place}">${shapes}</g>
    <g fill="none" stroke="${leaf}" stroke-width="1.4">${engravings[engraving]}</g>
    ${back ? stripe : name + chip}
  </svg>`
}
