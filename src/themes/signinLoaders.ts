import { segmentThemes } from './selectTheme'
import { type Segment, THEMES } from './segments'

/** The animation during the sign-in, as Lottie data: circles that spread over the segment's darkest colour. */
const frames = 90
const width = 390
const height = 844

const still = (value: number | number[]) => ({ a: 0, k: value })

/** Animates from one value to another between two frames, with easing. */
const moving = (from: number[], to: number[], [start, end]: [number, number]) => ({
  a: 1,
  k: [
    { t: start, s: from, i: { x: [0.4], y: [1] }, o: { x: [0.2], y: [0] } },
    { t: end, s: to },
  ],
})

const colorOf = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255)

const placed = { p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) }

const circle = (name: string, color: string, motion: object) => ({
  ty: 4,
  nm: name,
  ip: 0,
  op: frames,
  st: 0,
  ks: { ...placed, p: still([width / 2, height / 2]), ...motion },
  shapes: [
    {
      ty: 'gr',
      it: [
        { ty: 'el', p: still([0, 0]), s: still([340, 340]) },
        { ty: 'fl', c: still(colorOf(color)), o: still(100), r: 1 },
        { ty: 'tr', ...placed },
      ],
    },
  ],
})

const spreading = (start: number) => ({
  s: moving([16, 16], [100, 100], [start, start + 60]),
  o: moving([60], [0], [start, start + 60]),
})

function spreadingCircles(ground: string, light: string) {
  const layers = [
    circle('heart', '#ffffff', { s: still([14, 14]) }),
    ...[0, 15, 30].map((start) => circle(`wave ${start}`, light, spreading(start))),
    { ty: 1, nm: 'ground', ip: 0, op: frames, st: 0, ks: placed, sw: width, sh: height, sc: ground },
  ]
  return {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    assets: [],
    layers: layers.map((layer, index) => ({ ...layer, ind: index + 1 })),
  }
}

/** The regular segments show the bank's logo instead. */
const withoutLoader: string[] = [THEMES.CONVENTIONAL, THEMES.ISLAMIC]

/** The sign-in animation of a segment, if it has one. */
export function getLoaderInfo(segment: string) {
  const theme = segmentThemes[segment as Segment]
  if (!theme || withoutLoader.includes(segment)) return undefined
  const shades = theme.colors.primaryPalette
  return spreadingCircles(shades[900] ?? theme.colors.primary, shades[200] ?? theme.colors.onPrimary)
}
