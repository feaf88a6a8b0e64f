import { coloursOf } from './colours'

const rgb = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255)
const still = (k: unknown) => ({ a: 0, k })

/** An animation in the format that the app's player reads: three coins that bounce one after another. */
export function animation(path: string) {
  const frames = 90
  const coin = (colour: string, at: number) => {
    const start = at * 10
    const key = (t: number, y: number) => ({ t, s: [90 + at * 60, y], i: { x: 0.5, y: 1 }, o: { x: 0.5, y: 0 } })
    return {
      ty: 4,
      ind: at + 1,
      nm: `coin ${at + 1}`,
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
          k: [key(start, 165), key(start + 20, 110), key(start + 40, 165), { t: frames, s: [90 + at * 60, 165] }],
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
