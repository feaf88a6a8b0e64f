/**
 * Builds a 180-frame animation as a plain object, with the picture on the first layer and each
 * piece of confetti on a layer of its own. The small helpers wrap values as fixed or animated
 * properties, and celebration combines them. Every movement ends where it began or after a full
 * turn, so the animation can repeat without a jump.
 */
const FRAMES = 180
const colours = [
  [1, 0.37, 0],
  [1, 0.77, 0.24],
  [0.9, 0.29, 0.5],
  [0.25, 0.56, 0.99],
  [0.21, 0.74, 0.53],
]

const still = (k: unknown) => ({ a: 0, k })
/** An animated property with these values at equal intervals. */
const moving = (...values: number[][]) => ({
  a: 1,
  k: values.map((s, at) => ({ t: (at * FRAMES) / (values.length - 1), s, i: { x: 0.5, y: 1 }, o: { x: 0.5, y: 0 } })),
})
/**
 * The caller's ks is spread last, so it replaces the defaults.
 */
const layer = (ind: number, ks: object) => ({
  ind,
  ip: 0,
  op: FRAMES + 1,
  st: 0,
  sr: 1,
  ks: { o: still(100), r: still(0), a: still([0, 0]), s: still([100, 100]), ...ks },
})

/** An animation in the format of the app's player: a picture, 600 square, sways in a ring of confetti. */
export function celebration(png: Buffer, hasConfetti = true) {
  // Anchor 300, 300 is the middle of the 600 square. At 42% it is 252 wide on the 300 canvas; at
  // 50% it fills it. Five positions fall on frames 0, 45, 90, 135 and 180.
  const picture = {
    ty: 2,
    refId: 'picture',
    ...layer(1, {
      a: still([300, 300]),
      s: still(hasConfetti ? [42, 42] : [50, 50]),
      p: moving([150, 154], [150, 140], [150, 154], [150, 140], [150, 154]),
      r: moving([-4], [4], [-4]),
    }),
  }
  const confetti = Array.from({ length: hasConfetti ? 22 : 0 }, (_, at) => {
    const spot = (reach: number) => [150 + Math.cos(at * 2.4) * reach, 150 + Math.sin(at * 2.4) * reach]
    // The near reach is at most 124 and the far one at least 126, so a piece always moves outwards
    // from near to far.
    const [near, far] = [spot(108 + (at % 3) * 8), spot(126 + (at % 4) * 5)]
    return {
      ty: 4,
      ...layer(at + 2, {
        p: at % 2 ? moving(near, far, near) : moving(far, near, far),
        r: moving([at * 40], [at * 40 + 360]),
      }),
      shapes: [
        { ty: 'rc', p: still([0, 0]), s: still(at % 3 ? [6, 13] : [9, 9]), r: still(at % 3 ? 2 : 5) },
        { ty: 'fl', c: still([...colours[at % colours.length]!, 1]), o: still(100), r: 1 },
      ],
    }
  })
  const assets = [{ id: 'picture', w: 600, h: 600, u: '', e: 1, p: `data:image/png;base64,${png.toString('base64')}` }]
  return { v: '5.7.0', fr: 60, ip: 0, op: FRAMES, w: 300, h: 300, assets, layers: [picture, ...confetti] }
}
