/**
 * The pictures of the welcome screens: the city seen through an arch, with the slide's subject in front. They have no
 * background, so that they fit any segment's colour.
 */
import { leaves, ring } from '../../src/core/components/logos/outlines'
import { at, box, circle, line, shape } from './shapes'

/**
 * The sky from the top to the horizon; the far and the near part of the city; the dunes; the brand's colour, light and
 * dark.
 */
type Light = {
  sky: [string, string, string]
  city: [string, string]
  dunes: [string, string]
  brand: [string, string]
  mark: string
}

const markOf = (outlines: readonly string[]) => outlines.map((outline) => shape(outline, '#fff')).join('')

const morning: Light = {
  sky: ['#ff9b54', '#ffd29a', '#fff3d9'],
  city: ['#f7b077', '#e0803f'],
  dunes: ['#d4621f', '#a8400f'],
  brand: ['#ff7a29', '#c23f00'],
  mark: markOf(leaves),
}
const evening: Light = {
  ...morning,
  sky: ['#c8456a', '#ff9a6b', '#ffe0a8'],
  city: ['#ee8d6c', '#c85f56'],
  dunes: ['#b24a3a', '#86301f'],
}
const night: Light = {
  ...morning,
  sky: ['#2c2358', '#a24f7c', '#ffb680'],
  city: ['#a05678', '#63386a'],
  dunes: ['#7d3a4c', '#57253a'],
}
const digital: Light = {
  sky: ['#3fa2ff', '#a9e0ff', '#f0fbff'],
  city: ['#93c8f5', '#5b9be6'],
  dunes: ['#3b78dc', '#2454b8'],
  brand: ['#3f8efc', '#1a4198'],
  mark: at(0, -8, 0.8, markOf(ring)),
}

const GOLD = '#ffd27a'
const CREAM = '#fff7ea'
const lifted = (art: string) => `<g filter="url(#lift)">${art}</g>`

const arch = (out: number) =>
  `M${110 - out} ${980 + out}V440C${110 - out} ${250 - out} 300 ${170 - out} 450 ${50 - out * 1.3}` +
  `C600 ${170 - out} ${790 + out} ${250 - out} ${790 + out} 440V${980 + out}Z`

const sparkle = (x: number, y: number, size: number, fill = '#fff') =>
  at(x, y, size / 10, shape('M0-10Q1.5-1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5-10 0Q-1.5-1.5 0-10Z', fill))

const sun = (x: number, y: number) =>
  circle(x, y, 200, '#fff', 'opacity=".14"') + circle(x, y, 145, '#fff', 'opacity=".22"') + circle(x, y, 96, '#fffaf0')

const birds = (x: number, y: number) =>
  [at(x, y, 1, bird), at(x + 52, y - 34, 0.7, bird), at(x + 70, y + 18, 0.55, bird)].join('')
const bird = line('M-20 0q11-12 20 2q9-14 20-2', '#fff', 4)

function city({ city: [far, near] }: Light) {
  const heights = [120, 190, 140, 250, 170, 220, 130, 200, 270, 160, 215, 140]
  const towers = heights.map((height, step) => box(108 + step * 58, 720 - height, 50, height + 80, far, 4)).join('')
  const needle = 'M200 800V620h12V540h11V450h10V380h8l7-130l7 130h7v100h11v90h12v80h12v150Z'
  const sail = 'M690 800V470l5-50l5 56c70 70 92 190 66 324Z'
  const blocks = 'M120 800V640l56-36v196ZM316 800V590l30-44l30 44v210ZM530 800V600l60-44v244ZM606 800V640h62v160Z'
  return towers + shape(needle + sail + blocks, near)
}

const dunes = ({ dunes: [far, near] }: Light) =>
  shape('M100 770C240 700 340 740 470 780S700 720 800 740V990H100Z', far) +
  shape('M100 850C260 900 380 820 540 840S720 900 800 860V990H100Z', near)

function palm(fill: string) {
  const frond = shape('M0 0C30-46 92-44 128 2C84-18 44-16 0 0Z', fill)
  const half = [-62, -26, 10, 44].map((turn) => at(0, 0, 1, frond, turn)).join('')
  return `${shape('M-5 0C6 90 2 180-16 270h26C22 180 20 90 6 0Z', fill)}${half}<g transform="scale(-1 1)">${half}</g>`
}

const card = ({ mark }: Light) =>
  lifted(box(-170, -107, 340, 214, 'url(#plastic)', 22)) +
  box(-170, -107, 340, 214, 'none', 22, `stroke="${GOLD}" stroke-opacity=".55" stroke-width="2"`) +
  line('M-168 62C-80 10 20 96 168 10M-168 84C-70 36 30 116 168 38', GOLD, 2, 'opacity=".35"') +
  box(-138, -26, 56, 42, 'url(#gold)', 8) +
  line('M-138-12h56M-138 2h56M-110-26v42', '#b9791d', 1.5) +
  at(58, -82, 0.92, mark) +
  [0, 1, 2, 3].map((dot) => circle(-132 + dot * 17, 72, 4.5, '#fff')).join('')

const coin = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size / 50,
    lifted(circle(0, 0, 50, 'url(#gold)')) +
      circle(0, 0, 38, 'none', 'stroke="#fff3cf" stroke-width="3"') +
      sparkle(0, 0, 24, '#fffaf0'),
  )

function phone({ mark, brand: [light] }: Light) {
  const row = (y: number, width: number) =>
    circle(-84, y, 17, light, 'opacity=".2"') +
    box(-56, y - 12, width, 10, '#4a4039', 5, 'opacity=".55"') +
    box(-56, y + 5, width - 34, 8, '#4a4039', 4, 'opacity=".18"') +
    box(62, y - 6, 40, 10, light, 5)
  return (
    lifted(box(-138, -276, 276, 552, '#241713', 46)) +
    box(-127, -265, 254, 530, '#fff', 36) +
    shape('M-127-229a36 36 0 0 1 36-36H91a36 36 0 0 1 36 36V-70H-127Z', 'url(#brand)') +
    box(-36, -252, 72, 18, '#241713', 9) +
    at(-41, -200, 0.9, mark) +
    circle(0, -70, 62, '#fff') +
    circle(0, -70, 50, '#1fa971') +
    line('M-22-70l15 16l29-32', '#fff', 11) +
    box(-74, 10, 148, 15, '#3a302a', 7.5) +
    box(-50, 36, 100, 9, '#4a4039', 4.5, 'opacity=".25"') +
    row(96, 92) +
    row(150, 76) +
    row(204, 100)
  )
}

const gift =
  lifted(box(-150, -90, 300, 250, CREAM, 16)) +
  box(-150, -70, 300, 30, '#c98b5a', 0, 'opacity=".25"') +
  shape('M0-130C-50-250-160-230-130-165C-115-134-50-128 0-130Z', 'url(#brand)') +
  shape('M0-130C50-250 160-230 130-165C115-134 50-128 0-130Z', 'url(#brand)') +
  shape('M0-132C-50-200-112-196-96-166C-86-148-40-136 0-132C40-136 86-148 96-166C112-196 50-200 0-132Z', '#8f2c00') +
  box(-172, -132, 344, 76, '#fff', 16) +
  box(-28, -132, 56, 292, 'url(#brand)') +
  box(-26, -160, 52, 40, '#ff8a3d', 14)

function branch({ mark }: Light) {
  const opening = (x: number, fill: string) => shape(`M${x - 42} 130V10q0-44 42-70q42 26 42 70V130Z`, fill)
  return (
    lifted(box(-230, -110, 460, 250, CREAM, 6)) +
    box(-230, -100, 460, 20, '#c98b5a', 0, 'opacity=".25"') +
    box(-250, -180, 500, 84, 'url(#brand)', 14) +
    at(-48, -162, 1.05, mark) +
    opening(-140, 'url(#gold)') +
    opening(0, '#6b2a12') +
    opening(140, 'url(#gold)') +
    line('M-140-56V130M-180 30h80M140-56V130M100 30h80', CREAM, 5) +
    line('M0-50V130M-12 50v24M12 50v24', GOLD, 3) +
    box(-256, 128, 512, 22, '#fff', 6) +
    box(-286, 148, 572, 24, '#f0d9bd', 6)
  )
}

const pin =
  lifted(shape('M0 130C-60 60-88 16-88-30a88 88 0 0 1 176 0C88 16 60 60 0 130Z', 'url(#gold)')) +
  circle(0, -30, 36, '#7a2c10')

const moon = shape('M0-52A52 52 0 1 0 48 22A44 44 0 0 1 0-52Z', CREAM)

/** `sky` is drawn inside the arch, behind the city; `front` in front of the arch. */
type Scene = { light: Light; sky: string; front: string }

const newAccount = (light: Light): Scene => ({
  light,
  sky: sun(560, 380) + birds(330, 290),
  front:
    at(520, 740, 1.04, phone(light), 7) +
    at(240, 890, 1.04, card(light), -13) +
    coin(790, 880, 52) +
    sparkle(838, 760, 22, GOLD) +
    sparkle(56, 690, 18, GOLD),
})

const scenes: Record<string, Scene> = {
  account: newAccount(morning),
  'oza-account': newAccount(digital),
  loan: {
    light: morning,
    sky: sun(340, 360) + birds(540, 280),
    front:
      at(400, 760, 1.04, phone(morning), -6) +
      coin(680, 700, 84) +
      coin(770, 850, 64) +
      coin(640, 930, 70) +
      sparkle(800, 600, 22, GOLD) +
      sparkle(90, 800, 18, GOLD),
  },
  invest: {
    light: evening,
    sky: sun(340, 360) + birds(540, 280),
    front:
      [170, 270, 390]
        .map((height, step) => lifted(box(210 + step * 170, 1000 - height, 140, height, CREAM, 16)))
        .join('') +
      coin(280, 760, 48) +
      coin(450, 650, 58) +
      coin(620, 520, 70) +
      sparkle(800, 600, 22, GOLD),
  },
  rewards: {
    light: evening,
    sky: sun(560, 340) + birds(300, 300),
    front:
      at(640, 760, 1, card(evening), 18) +
      at(390, 870, 1.06, gift, -5) +
      coin(400, 520, 60) +
      coin(560, 560, 42) +
      coin(90, 720, 50) +
      coin(700, 985, 46) +
      sparkle(480, 450, 18) +
      sparkle(846, 600, 22, GOLD),
  },
  places: {
    light: night,
    sky: at(620, 330, 0.9, moon) + sparkle(450, 180, 16) + sparkle(340, 290, 11) + sparkle(720, 410, 10),
    front:
      at(150, 740, 1, palm('#f2b566')) +
      at(770, 800, 0.8, palm('#e39a4a')) +
      at(450, 870, 1, branch(night)) +
      at(450, 520, 1.05, pin),
  },
}

const gradient = (id: string, colours: string[], x2 = 1) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${x2}" y2="1">${colours
    .map((colour, step) => `<stop offset="${step / (colours.length - 1)}" stop-color="${colour}"/>`)
    .join('')}</linearGradient>`

/** The welcome picture for a path; undefined for all other files. */
export function welcomePicture(path: string): string | undefined {
  const scene = scenes[/app_login\/\w+\/([\w-]+)\./.exec(path)?.[1] ?? '']
  if (!scene) return undefined
  const { light, sky, front } = scene
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 900 1120" width="900" height="1120">
    <defs>
      ${gradient('sky', light.sky, 0)}${gradient('brand', light.brand)}
      ${gradient('gold', ['#ffe6a3', '#f0a92e'])}${gradient('plastic', ['#4b3a35', '#1a1210'])}
      <clipPath id="arch"><path d="${arch(0)}"/></clipPath>
      <filter id="lift" x="-50%" y="-50%" width="200%" height="200%"><feDropShadow dy="16" stdDeviation="16" flood-opacity=".35"/></filter>
    </defs>
    ${line(arch(24), GOLD, 3, 'opacity=".6"')}
    <g clip-path="url(#arch)">${box(0, 40, 900, 720, 'url(#sky)')}${box(0, 750, 900, 60, light.sky[2])}${sky}${city(light)}${dunes(light)}</g>
    ${front}</svg>`
}
