import { sparkle } from './campaigns'
import { prizes } from './prizes'
import { at, box, circle, line, shape } from './shapes'

/** Drawings for teen banking. Each is about 160 wide, centred on the origin. */

const PLUM = '#a2348a'
const DEEP = '#5c1c64'
const PINK = '#f06595'
const AMBER = '#f19e1d'
const SUN = '#ffd43b'
const BLUE = '#3f8efc'
const MINT = '#35bd87'
const WHITE = '#ffffff'

const weight = box(-14, -7, 78, 14, '#8a8fa8', 7) + box(28, -46, 24, 92, PLUM, 10) + box(54, -30, 20, 60, PINK, 9)
const flag = line('M-40 70V-66', DEEP, 14) + shape('M-34-70H66L40-34L66 2H-34Z', AMBER)
const star = 'M0-72L21-26L72-21L34 13L45 64L0 38L-45 64L-34 13L-72-21L-21-26Z'

export const art = {
  flag,
  target:
    [68, 52, 36, 18].map((r, ring) => circle(-6, 6, r, [PLUM, WHITE, PINK, SUN][ring]!)).join('') +
    line('M-6 6L58-58', DEEP, 7) +
    shape('M42-42V-62L60-80L62-62L80-60L62-42Z', AMBER),
  rocket: at(
    0,
    0,
    1,
    shape('M-16 44Q0 104 16 44Z', AMBER) +
      shape('M-24 4L-52 56L-18 42ZM24 4L52 56L18 42Z', PLUM) +
      shape('M0-88Q48-36 22 48H-22Q-48-36 0-88Z', WHITE, `stroke="${DEEP}" stroke-width="4"`) +
      shape('M0-88Q17-70 25-46H-25Q-17-70 0-88Z', PLUM) +
      circle(0, -14, 14, BLUE),
    40,
  ),
  plane:
    shape('M-76 0L76-60L40 62L2 30Z', SUN) + shape('M76-60L-24 20L-16 62L2 30Z', AMBER) + sparkle(-52, -46, 14, PLUM),
  wallet:
    at(-4, -30, 0.62, prizes.cash.art) +
    box(-68, -22, 136, 90, PLUM, 18) +
    box(22, 6, 52, 34, DEEP, 14) +
    circle(42, 23, 8, SUN),
  emptyWallet:
    box(-58, -40, 112, 40, DEEP, 12) +
    box(-68, -22, 136, 90, PLUM, 18) +
    circle(-22, 12, 6, WHITE) +
    circle(22, 12, 6, WHITE) +
    line('M-18 46q18-18 36 0', WHITE, 6),
  whistle:
    shape('M-22-30H76V2H24L10 30Z', PLUM) +
    circle(-22, 18, 48, PLUM) +
    circle(-22, 18, 20, SUN) +
    line('M16-48V-70M38-46L52-64M-6-46L-18-64', AMBER, 7),
  weights: at(0, 0, 1, weight, -20) + at(0, 0, 1, weight, 160) + sparkle(-36, -52, 16, AMBER),
  brokenWeights:
    at(22, 22, 0.85, weight, -22) +
    at(-22, 22, 0.85, weight, 202) +
    line('M0-8V-34M-20-14L-30-32M20-14L30-32', AMBER, 6),
  astronaut:
    box(-50, 38, 100, 40, '#cfd4e6', 18) +
    circle(0, -10, 62, '#e9ecf5') +
    box(-46, -44, 92, 66, DEEP, 32) +
    line('M-24-20l12 6l-12 6M24-20l-12 6l12 6', SUN, 5) +
    sparkle(68, -58, 13, AMBER) +
    sparkle(-72, 30, 9, PINK),
  summit:
    shape('M-84 70L-34-6L0 70Z', PINK) +
    shape('M-50 70L18-38L86 70Z', PLUM) +
    shape('M18-38L38-6L24-12L14 0L-2-6Z', WHITE) +
    at(31, -58, 0.32, flag),
  trophy:
    line('M-40-46H-66Q-66 0-30 2M40-46H66Q66 0 30 2', AMBER, 10) +
    box(-9, 10, 18, 44, AMBER) +
    shape('M-46-66H46V-22A46 46 0 0 1-46-22Z', SUN) +
    at(0, -26, 0.3, shape(star, WHITE)) +
    box(-40, 48, 80, 22, PLUM, 7),
}

export const goalArt = {
  books: [BLUE, AMBER, PLUM]
    .map((fill, row) =>
      at((row % 2) * 12 - 6, 40 - row * 40, 1, box(-62, -18, 124, 36, fill, 9) + box(-40, -9, 102, 18, WHITE, 4)),
    )
    .join(''),
  clothing: shape('M-26-60Q0-34 26-60L76-32L58 4L42-4V64H-42V-4L-58 4L-76-32Z', BLUE) + at(0, 6, 0.3, shape(star, SUN)),
  electronics: prizes.headphones.art,
  entertainment:
    [-32, -10, 14, 34].map((x, kernel) => circle(x, -36 - (kernel % 3 ? 16 : 0), 22, SUN)).join('') +
    shape('M-54-28H54L40 72H-40Z', PINK) +
    shape('M-32-28H-11L-8 72H-24ZM32-28H11L8 72H24Z', WHITE),
  gifts: prizes.gift.art,
  toysandgames:
    shape('M-44-42H44Q70-42 78 26Q78 62 48 46L26 22H-26L-48 46Q-78 62-78 26Q-70-42-44-42Z', DEEP) +
    line('M-54-8H-24M-39-23V7', WHITE, 9) +
    circle(30, 0, 9, SUN) +
    circle(50, -16, 9, PINK),
  sports: prizes.ball.art,
  school:
    line('M-18-52Q0-88 18-52', DEEP, 9) +
    box(-54, -56, 108, 128, MINT, 38) +
    box(-36, 8, 72, 48, SUN, 12) +
    line('M-22 24H22M-26-22H26', DEEP, 6),
  others: shape(star, SUN, `stroke="${AMBER}" stroke-width="8" stroke-linejoin="round"`),
}

/** A jar filled from 0 to 1, with the goal next to it. */
export const jar = (level: number, aim: string) =>
  at(
    -14,
    0,
    1,
    box(-54, -56, 108, 130, '#f4e5f0', 26) +
      Array.from({ length: Math.round(level * 7) }, (_, row) =>
        box(-44 + (row % 2) * 8, 52 - row * 16, 80, 14, row % 2 ? SUN : AMBER, 7),
      ).join('') +
      box(-44, -74, 88, 22, PLUM, 8),
  ) + at(52, 44, 0.46, aim)

const skins = ['#f6d0b1', '#d9a074', '#a86c44']
const grounds = ['#f9ea70', '#e4bfda', '#b5e3f7', '#b8ecd4', '#ffd0b0', '#d5ccff']
const HAIR = '#33221c'
const fringe = (fill: string) => shape('M-42-8Q-48-62 0-60Q48-62 42-8Q30-40-2-36Q-30-36-42-8Z', fill)
const glasses = [-17, 17].map((x) => circle(x, -6, 13, 'none', `stroke="${DEEP}" stroke-width="4"`)).join('')
const scarf = (fill: string) => shape('M-54-10A54 56 0 0 1 54-10Q56 40 40 66Q0 88-40 66Q-56 40-54-10Z', fill)
const curls = [-36, -20, 0, 20, 36].map((x) => circle(x, -52 + Math.abs(x) / 2, 19, HAIR)).join('')

/** The shapes behind and in front of the face. */
const looks: Record<string, [string, string][]> = {
  male: [
    ['', fringe(HAIR)],
    [
      shape('M-46-30Q0-100 46-30L64 66H-64Z', WHITE),
      shape('M-44-26Q0-90 44-26Q0-42-44-26Z', WHITE) + line('M-40-42Q0-56 40-42', '#1d1d1f', 7),
    ],
    ['', curls],
    ['', shape('M-42-26Q-40-66 0-66Q40-66 42-26Z', BLUE) + box(-42, -34, 108, 12, DEEP, 6)],
    ['', fringe('#a5541f') + glasses],
    ['', fringe(HAIR) + at(0, -18, 0.84, goalArt.electronics)],
  ],
  female: [
    [scarf(PLUM), fringe(DEEP)],
    [box(-52, -56, 104, 124, HAIR, 46), fringe(HAIR)],
    [circle(-40, -52, 22, HAIR) + circle(40, -52, 22, HAIR), fringe(HAIR)],
    [box(-52, -56, 104, 96, '#a5541f', 40), fringe('#a5541f') + glasses],
    [scarf('#1d1d3f'), fringe(PINK)],
    [circle(0, -14, 62, HAIR), curls + sparkle(36, -46, 15, SUN)],
  ],
}

/** By file name; each is 200 square. */
export const avatars = Object.entries(looks).flatMap(([gender, all], shift) =>
  all.map(([behind, before], place) => {
    const skin = skins[(place + shift) % skins.length]!
    const face = circle(-16, -6, 4.5, HAIR) + circle(16, -6, 4.5, HAIR) + line('M-13 15Q0 28 13 15', HAIR, 4)
    const shoulders = shape(
      'M-66 75Q-50 46 0 46Q50 46 66 75A100 100 0 0 1-66 75Z',
      [BLUE, AMBER, MINT, PINK][(place + shift) % 4]!,
    )
    const drawing =
      circle(0, 0, 100, grounds[(place + shift * 3) % grounds.length]!) +
      shoulders +
      behind +
      box(-39, -48, 78, 92, skin, 39) +
      face +
      before
    return { gender, name: `${gender}-${place + 1}`, art: at(100, 100, 1, drawing) }
  }),
)
