/*
 * Composes prize pictures as SVG strings. Each entry in prizes pairs a background colour with art
 * drawn around the origin, so tile and the banners can place the same art at any size just by
 * moving and scaling it. The helpers above the list draw parts that repeat, and svg wraps the
 * finished art. Parts are joined in order, so later ones cover earlier ones.
 */
import { car, coins, heart, plastic, shield, sparkle } from './campaigns'
import { at, box, circle, line, shape } from './shapes'

/** Prizes and gifts. Each is about 160 wide, centred on the origin, with a matching background. */
const prize = (ground: string, ...parts: string[]) => ({ ground, art: parts.join('') })

/**
 * The outline runs from -40 to 40 across and from -24 to 22 down. Bars at -41 and 41 thus leave a
 * gap of 2, and a bar at -14 has its foot at 8, exactly on the top of those at 32.
 */
const bar = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    shape('M-40 22L-30-14H30L40 22Z', '#f5a70f') +
      shape('M-30-14L-22-24H22L30-14Z', '#ffe08a') +
      line('M-22-4l-4 16', '#ffe9ad', 4),
  )
/**
 * The turn fans the notes out about their shared centre. Cash uses -18, -4 and 10, steps of 14
 * degrees, with the last note on top.
 */
const note = (turn: number, fill: string) =>
  at(
    0,
    0,
    1,
    box(-72, -40, 144, 80, fill, 8) +
      circle(0, 0, 22, '#ffffff', 'opacity=".55"') +
      line('M-54-12v24M54-12v24', '#ffffff', 5, 'opacity=".5"'),
    turn,
  )
/**
 * The screen is inset by 6 on each side, so a 68 by 132 phone has a screen of 56 by 120. Both
 * measures must be more than 12, or no screen is left.
 */
const device = (width: number, height: number) =>
  box(-width / 2, -height / 2, width, height, '#1d1d3f', 12) +
  box(6 - width / 2, 6 - height / 2, width - 12, height - 12, '#7c9bff', 7) +
  sparkle(0, 0, 16)
/**
 * Each piece is drawn above the origin and then turned about it. The index lets pieces differ: the
 * doughnut uses it for colour and distance, while the ball ignores it and repeats one patch every
 * 72 degrees.
 */
const around = (turns: number[], art: (index: number) => string) =>
  turns.map((turn, index) => at(0, 0, 1, art(index), turn)).join('')
/**
 * The doughnut picks from these with index % 3, so a change in their number needs a change there.
 * Its nine sprinkles use each colour three times.
 */
const sweets = ['#ffffff', '#ffd166', '#3f8efc']

/**
 * The keys form the Prize type, so a new entry is at once accepted by tile and the banners. Within
 * an entry the order of parts matters: the watch lists its strap before the device, which then
 * hides the middle of the strap.
 */
export const prizes = {
  car: prize('#ffe6d6', at(-87, -46, 0.29, car('#ff5e00'))),
  cash: prize('#dff5ea', note(-18, '#7fdcb5'), note(-4, '#3bc48a'), note(10, '#1f9568')),
  gold: prize(
    '#fff3cf',
    bar(-41, 32),
    bar(41, 32),
    bar(0, -14),
    sparkle(54, -44, 18, '#f5a70f'),
    sparkle(-56, -28, 11, '#f5a70f'),
  ),
  coins: prize(
    '#fff3cf',
    at(-32, 0, 0.42, coins(0, 90, 6)),
    at(34, 8, 0.42, coins(0, 90, 3)),
    sparkle(46, -36, 16, '#f5a70f'),
  ),
  globe: prize(
    '#dcebff',
    circle(0, 4, 62, '#3f8efc'),
    shape('M-48-35q24-10 34 4t-8 26t-4 22t-4 34q-14-16-12-32t-18-22Z', '#5fd6a2'),
    shape('M22-53q30 14 38 46q-16-6-20 10t-8 34q-16-10-14-28t-6-26t10-36Z', '#5fd6a2'),
    line('M-72 34C-100 84 40 50 62-34', '#ff5e00', 4, 'stroke-dasharray="1 10"'),
    at(62, -54, 0.2, shape('M-130 20L150-90L60 110L10 50Z', '#ff5e00'), -24),
  ),
  shield: prize('#dcebff', at(0, -4, 0.58, shield('#3f8efc')), line('M-22 2l16 16l30-34', '#ffffff', 10)),
  card: prize('#e8e0ff', at(0, 0, 0.5, plastic('#5e35b1'), -10)),
  heart: prize('#ffe3ec', at(0, -8, 0.7, heart('#f0436e')), sparkle(-26, -26, 14)),
  bag: prize(
    '#ffe3ec',
    box(-54, -32, 108, 100, '#e64980', 12),
    line('M-24-14v-24a24 24 0 0 1 48 0v24', '#7b1342', 8),
    sparkle(0, 26, 20),
  ),
  packet: prize(
    '#fdebd3',
    box(-46, -62, 26, 60, '#6ea8ff', 10),
    circle(8, -30, 22, '#35bd87'),
    box(26, -54, 26, 50, '#ffc53d', 6),
    box(-66, -22, 132, 86, '#d99a52', 8),
    box(-72, -26, 144, 20, '#e9b474', 6),
    at(0, 24, 0.22, heart('#ffffff')),
  ),
  gift: prize(
    '#e8e0ff',
    box(-58, -12, 116, 84, '#7048e8', 8),
    box(-68, -36, 136, 32, '#9775fa', 8),
    box(-11, -36, 22, 108, '#ffc53d'),
    line('M0-38C-56-44-40-90-12-62ZM0-38C56-44 40-90 12-62Z', '#ffc53d', 10),
  ),
  parachute: prize(
    '#dcebff',
    line('M-76-30L-22 44M76-30L22 44M-26-30L-8 44M26-30L8 44', '#8a8fa8', 2),
    shape('M-78-28a78 70 0 0 1 156 0q-26-16-52 0q-26-16-52 0q-26-16-52 0Z', '#ff5e00'),
    shape('M-26-28q0-60 26-70q26 10 26 70q-26-16-52 0Z', '#ffd9c2'),
  ),
  cake: prize(
    '#ffe3ec',
    box(-78, 62, 156, 10, '#cfc4f5', 5),
    box(-62, -6, 124, 70, '#f06595', 12),
    box(-62, 36, 124, 8, '#ffe3ec'),
    shape('M-62 6q0-14 12-14H50q12 0 12 14v8q-12 18-25 0q-12 22-25 0q-12 16-24 0q-13 24-25 0q-13 16-25 0Z', '#ffe9c2'),
    box(-6, -48, 12, 42, '#3f8efc', 4),
    shape('M0-84q13 16 12 24a12 11 0 0 1-24 0q-1-8 12-24Z', '#ff9f1a'),
  ),
  doughnut: prize(
    '#ffe3ec',
    circle(0, 0, 48, 'none', 'stroke="#e0a45e" stroke-width="50"'),
    circle(0, -2, 46, 'none', 'stroke="#f06595" stroke-width="38"'),
    around([0, 40, 75, 120, 160, 200, 235, 280, 320], (index) =>
      line(`M-4 ${index % 2 ? -40 : -52}l8-4`, sweets[index % 3]!, 5),
    ),
  ),
  burger: prize(
    '#fff3cf',
    box(-66, 30, 132, 28, '#e9a23b', 14),
    box(-72, 10, 144, 22, '#6b3a1e', 11),
    shape('M-66 4H66L24 28L0 14L-30 26Z', '#ffd43b'),
    line('M-68 0q11 10 23 0t23 0t22 0t23 0t22 0t23 0', '#40b04f', 9),
    shape('M-66-6a66 54 0 0 1 132 0Z', '#f2ae47'),
    line('M-30-34l5-3M0-44h6M28-32l5 3M-6-24h5', '#fff6df', 4),
  ),
  ball: prize(
    '#c9f2df',
    circle(0, 0, 66, '#ffffff', 'stroke="#1d1d1f" stroke-width="3"'),
    shape('M0-24L23-7L14 19H-14L-23-7Z', '#1d1d1f'),
    around(
      [0, 72, 144, 216, 288],
      () => line('M0-24V-46', '#1d1d1f', 3) + shape('M0-44L-22-62Q0-70 22-62Z', '#1d1d1f'),
    ),
  ),
  headphones: prize(
    '#e8e0ff',
    line('M-54 20v-20a54 54 0 0 1 108 0v20', '#4527a0', 12),
    box(-68, 4, 34, 58, '#7048e8', 14),
    box(34, 4, 34, 58, '#7048e8', 14),
  ),
  ring: prize(
    '#dcebff',
    circle(0, 24, 40, 'none', 'stroke="#f5a70f" stroke-width="12"'),
    shape('M-32-46L-18-64H18L32-46L0-14Z', '#4dabf7'),
    shape('M-14-46L0-64L14-46L0-14Z', '#c5e6ff'),
  ),
  laptop: prize('#dcebff', device(124, 84), box(-78, 40, 156, 12, '#8a8fa8', 6)),
  phone: prize('#ffe3ec', device(68, 132)),
  tablet: prize('#dff5ea', device(104, 136)),
  watch: prize('#fff3cf', box(-22, -72, 44, 144, '#ff5e00', 14), device(68, 78)),
}
export type Prize = keyof typeof prizes

/**
 * The view box equals the size, so one unit of art is one pixel at the natural size.
 */
export const svg = (width: number, height: number, art: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${art}</svg>`

/**
 * Moves the origin to the middle of the square; art 160 wide leaves about 20 on either side.
 */
export const tile = (name: Prize) =>
  svg(200, 200, box(0, 0, 200, 200, prizes[name].ground, 36) + at(100, 100, 1, prizes[name].art))

const night = ['#5a2fc2', '#16155c']

/**
 * Only the first two colours are used, as the ends of a diagonal gradient. The art goes in last,
 * so it lies over the stars.
 */
function starry(width: number, height: number, [from, to]: string[], art: string) {
  // The remainder after 1 wraps each star back into the picture, so positions look scattered yet
  // are the same on every call. Star 2 is at 0.286 of the width and 0.64 of the height, with size
  // 16.
  const stars = Array.from({ length: 14 }, (_, star) =>
    sparkle(((star * 0.618 + 0.05) % 1) * width, ((star * 0.27 + 0.1) % 1) * height, 6 + (star % 3) * 5, '#ffffff33'),
  )
  const sky = `<linearGradient id="sky" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`
  return svg(width, height, `<defs>${sky}</defs>${box(0, 0, width, height, 'url(#sky)')}${stars.join('')}${art}`)
}
/**
 * The disc's radius of 104 leaves a rim around art that reaches about 80 from the centre. In an
 * offer, scaled by 2.3, it comes to 239, inside the pale circle of 300.
 */
const medal = (name: Prize) => circle(0, 0, 104, prizes[name].ground) + prizes[name].art

export const banners = {
  offer: (name: Prize) => starry(1080, 720, night, circle(540, 360, 300, '#ffffff1a') + at(540, 360, 2.3, medal(name))),
  row(names: Prize[]) {
    // Three names give steps of 320, centres at 184, 504 and 824, and a scale of 1.39, so each
    // medal is 289 wide and they do not touch. With one or two names the cap of 1.8 applies and
    // keeps the medal, 374 high, within 420. An empty list leaves only the sky.
    const step = 960 / names.length
    const medals = names.map((name, place) =>
      at(24 + step * (place + 0.5), 210, Math.min(1.8, step / 230), medal(name)),
    )
    return starry(1008, 420, night, medals.join(''))
  },
  /** Faint enough for white text on top. */
  behindWords: (colours: string[], name: Prize) =>
    starry(1026, 450, colours, `<g opacity=".2">${at(513, 290, 2.6, prizes[name].art, -10)}</g>`),
  // At 0.6 the coins end near 110, which leaves the right side for text centred on 224.
  weekly: (words: string) =>
    svg(
      342,
      120,
      box(0, 0, 342, 120, '#fff3cf', 16) +
        at(62, 60, 0.6, prizes.coins.art) +
        `<g font-family="'29LTBukra-SemiBold', sans-serif" text-anchor="middle" fill="#3a2a00"><text x="224" y="56" font-size="28" font-weight="700">AED 1,000</text><text x="224" y="84" font-size="16">${words}</text></g>`,
    ),
}
