/*
 * Produces the animation data for a path in one of two ways. illustration composes a still SVG,
 * turns it into a PNG and hands it to celebration, while coins writes the layers and keyframes
 * itself. Both take their colours from coloursOf.
 */
import { celebration } from './celebration'
import { coloursOf } from './colours'
import { toPng } from './drawings'
import { motifOf } from './motifs'
import { at, circle, line } from './shapes'

/**
 * Skips the # and scales each pair of digits to the range 0 to 1: #ff8000 gives 1, about 0.5 and
 * 0.
 */
const rgb = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255)
const TICK = 'M5 12.5l4.5 4.5L19 7.5'
/**
 * A property that does not change. A moving one has a: 1 and a list of keyframes in k, like the
 * position p in coins.
 */
const still = (k: unknown) => ({ a: 0, k })

/** An animation in the format of the app's player: bouncing coins for loading, else a swaying disc. */
export const animation = (path: string) => (/load|calculator/i.test(path) ? coins(path) : illustration(path))

/** The subject of the path, drawn on a swaying disc. */
function illustration(path: string) {
  const [, strong, , pale] = coloursOf(path)
  // The motif is scaled by 10 from 180, 180, so x = 5 and x = 19 of TICK land on 230 and 370,
  // evenly around the centre at 300.
  const art =
    circle(300, 300, 270, pale) +
    circle(300, 300, 190, strong) +
    at(180, 180, 10, line(motifOf(path) ?? TICK, '#fff', 1.4))
  return celebration(toPng(`<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600">${art}</svg>`), false)
}

/** Three coins that bounce in turn. */
function coins(path: string) {
  const frames = 90
  const coin = (colour: string, place: number) => {
    // The coins start 10 frames apart. The third leaves the ground at frame 20, peaks at 40, lands
    // at 60 and rests until 90, so its last frame matches its first.
    const start = place * 10
    const key = (t: number, y: number) => ({ t, s: [90 + place * 60, y], i: { x: 0.5, y: 1 }, o: { x: 0.5, y: 0 } })
    return {
      ty: 4,
      ind: place + 1,
      nm: `coin ${place + 1}`,
      ip: 0,
      op: frames,
      st: 0,
      sr: 1,
      bm: 0,
      ks: {
        o: still(100),
        r: still(0),
        a: still([0, 0]),
        s: still([100, 100]),
        p: {
          a: 1,
          k: [key(start, 165), key(start + 20, 110), key(start + 40, 165), { t: frames, s: [90 + place * 60, 165] }],
        },
      },
      shapes: [
        { ty: 'el', nm: 'edge', p: still([0, 0]), s: still([40, 40]) },
        { ty: 'fl', nm: 'colour', c: still([...rgb(colour), 1]), o: still(100), r: 1 },
      ],
    }
  }
  const [dark, strong, soft] = coloursOf(path)
  return {
    v: '5.7.0',
    fr: 60,
    ip: 0,
    op: frames,
    w: 300,
    h: 300,
    nm: 'loader',
    ddd: 0,
    assets: [],
    layers: [soft, strong, dark].map(coin),
  }
}
