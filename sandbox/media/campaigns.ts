/*
 * Draws pictures as SVG markup and finds them by path. Small functions return fragments in their
 * own coordinates, at places them, and sign, scene, banner and figure add a size and, except for
 * figure, a gradient. The art in pictures is joined into strings while the module loads, so the
 * constants it uses must be defined above it; the loop below it then adds the portraits.
 * campaignPicture only selects an entry and wraps it in an svg element. In all the art, what comes
 * later in a string covers what came before.
 */
import { at, box, circle, line, shape } from './shapes'

/**
 * The pictures of campaigns, by file name: shop signs, scenes and portraits for Oza, banners and offers for the bank's
 * home. The subject is in the middle, so that a page can crop the sides; banners are shown whole.
 */
type Picture = { size: [number, number]; ground?: [string, string]; art: string }

/**
 * Signs are square with their centre at 200, 200; the coordinates in art are pixels of this size.
 */
const sign = (ground: [string, string], art: string): Picture => ({ size: [400, 400], ground, art })
/**
 * The centre is at 540, 360. Scenes such as savings and salary build their subject around x = 540,
 * so a new size would mean moving their art.
 */
const scene = (ground: [string, string], art: string): Picture => ({ size: [1080, 720], ground, art })

/**
 * Texts keep a margin of 70 here: they start at x = 70 or, when anchored at their end, stop at 956
 * of 1026.
 */
const banner = (ground: [string, string], art: string): Picture => ({ size: [1026, 420], ground, art })
/** Without a background of its own. */
const figure = (art: string): Picture => ({ size: [600, 420], art })

// People, 200 wide, with the top of the head at y = 20

type Person = {
  skin: string
  /**
   * With the looks scarf and cap this colours the cloth, and no hair is drawn.
   */
  hair: string
  shirt: string
  /**
   * Selects an entry of looks in person, so a new value needs a drawing there. curls is the one
   * look with a part behind the body.
   */
  look: 'short' | 'curls' | 'long' | 'scarf' | 'cap' | 'beard'
}

/**
 * Returns a fragment without a background, which the caller places with at. It is symmetric around
 * x = 100, apart from the hair, and the body is cut off straight at y = 212, so the caller has to
 * hide that edge or let it fall outside the picture.
 */
function person({ skin, hair, shirt, look }: Person) {
  const shoulders = shape('M16 212C16 166 56 150 100 150S184 166 184 212Z', shirt)
  // The second shape is a faint shadow just below the chin, as the head ends at y = 134.
  const neck =
    shape('M82 118h36v34a18 14 0 0 1-36 0Z', skin) + shape('M82 130q18 16 36 0v8q-18 14-36 0Z', '#000', 'opacity=".12"')
  const head = box(62, 40, 76, 94, skin, 38)
  // Kept apart from the head because it has to be drawn after the hair: the scarf lays a second
  // patch of skin over the head, from y = 46 to 126, which would hide eyes drawn earlier at y =
  // 90.
  const face =
    circle(85, 90, 3.6, '#2b1d17') + circle(115, 90, 3.6, '#2b1d17') + line('M88 108q12 11 24 0', '#2b1d17', 3.6)
  // All looks are built on each call and one is used. Their coordinates fit the head, a box from
  // 62, 40 to 138, 134, so moving the head means moving each of them. The triples of curls are x,
  // y and radius.
  const looks = {
    short: shape(
      'M58 82C54 44 74 24 104 24c28 0 42 22 38 58c-6-14-12-24-20-28c-22 8-44 6-52 2c-6 6-10 14-12 26Z',
      hair,
    ),
    beard:
      shape('M58 80C54 42 74 24 104 24c28 0 42 22 38 56c-6-12-10-20-18-26c-20 6-42 4-54 0c-6 6-10 14-12 26Z', hair) +
      shape('M62 92v8c0 26 16 40 38 40s38-14 38-40v-8c-4 12-10 16-18 16c-6-6-34-6-40 0c-8 0-14-4-18-16Z', hair) +
      line('M90 113q10 7 20 0', '#fff', 4),
    curls: [
      [62, 62, 24],
      [76, 38, 26],
      [104, 28, 28],
      [130, 42, 24],
      [140, 66, 20],
    ]
      .map(([x, y, r]) => circle(x!, y!, r!, hair))
      .join(''),
    long: shape(
      'M56 150C40 60 62 22 102 22s60 40 44 128c-10 4-16 2-18-2c8-34 8-60-6-86c-22 12-40 14-50 10c-6 22-4 48 4 76c-6 6-14 6-20 2Z',
      hair,
    ),
    scarf:
      shape('M52 104C44 48 64 18 100 18s56 30 48 86c-2 20-4 34 6 52c-20 16-88 16-108 0c10-18 8-32 6-52Z', hair) +
      box(68, 46, 64, 80, skin, 32),
    cap:
      shape('M58 70C58 40 76 24 100 24s42 16 42 46Z', hair) +
      shape('M54 68h102q10 2 10 12H60q-8-2-6-12Z', hair) +
      shape('M54 68h102q10 2 10 6H58Z', '#000', 'opacity=".18"'),
  }
  // Empty for all looks but curls, and this also decides below which hair goes over the head.
  const under = look === 'curls' ? looks.curls : ''
  // The curls come first and so lie behind shoulders and head. The head then covers their middle,
  // which is why a separate hairline is drawn over the forehead. Other looks are drawn once, on
  // top of the head.
  return `${under}${shoulders}${neck}${head}${under ? shape('M62 78c0-30 20-42 40-42s36 14 36 42c-10-18-24-24-38-24s-28 6-38 24Z', hair) : looks[look]}${face}`
}

/**
 * Each key becomes a picture named story- and the key. The scene friends also uses hessa, arjun
 * and grace directly; without one of them, person would get undefined and the module would fail to
 * load, and the compiler would not notice because of the ! there.
 */
const people: Record<string, Person & { ground: [string, string] }> = {
  grace: { skin: '#8d5a3b', hair: '#2a1a17', shirt: '#ffd166', look: 'curls', ground: ['#ff8a5c', '#f2542d'] },
  miguel: { skin: '#d9a273', hair: '#1f3fa8', shirt: '#ffffff', look: 'cap', ground: ['#8fd3ff', '#3f8efc'] },
  hessa: { skin: '#e3b48c', hair: '#5b2a86', shirt: '#3f1d63', look: 'scarf', ground: ['#f7c5e8', '#d97ac0'] },
  arjun: { skin: '#b97a4f', hair: '#241a18', shirt: '#12b886', look: 'beard', ground: ['#ffe08a', '#ffb627'] },
  layla: { skin: '#f0c39d', hair: '#5a2d1c', shirt: '#1a4198', look: 'long', ground: ['#a5e8d3', '#38b593'] },
}

/**
 * y is the middle of the upper face, not the bottom: the face reaches 26 above it, and the edge
 * with its curve reaches 52 below it.
 */
const coin = (x: number, y: number, edge = '#e08a00') =>
  shape(`M${x - 90} ${y}v26a90 26 0 0 0 180 0v-26Z`, edge) +
  `<ellipse cx="${x}" cy="${y}" rx="90" ry="26" fill="#ffc53d"/>`
/**
 * Stacks from the lowest coin upwards, so that each coin covers the one below, and alternates the
 * edge colour to keep them apart. bottom is the y of the lowest face. In friends, coins(540, 640,
 * 8) has its top face at 640 - 7 * 30 = 430, which reaches up to 404 and hides the cut edge of the
 * person behind it at 200 + 212 = 412. A count of 0 gives an empty string.
 */
export const coins = (x: number, bottom: number, count: number) =>
  Array.from({ length: count }, (_, step) => coin(x, bottom - step * 30, step % 2 ? '#f09a0e' : '#e08a00')).join('')

/**
 * The origin is the foot of the leaf and its tip is 150 above, so x and y are the point where it
 * grows and turn swings it around that point. This keeps the leaves in savings on their stem at x
 * = 540 at any angle.
 */
const leaf = (x: number, y: number, turn: number, scale: number, fill: string) =>
  at(
    x,
    y,
    scale,
    shape('M0 0C-46-30-52-92 0-150C52-92 46-30 0 0Z', fill) + line('M0-8V-118', '#ffffff', 4, 'opacity=".35"'),
    turn,
  )

/**
 * The points of the star are 20 from its centre, so dividing by 20 makes size the distance from
 * centre to point: a size of 40 gives a scale of 2.
 */
export const sparkle = (x: number, y: number, size: number, fill = '#ffffff') =>
  at(x, y, size / 20, shape('M0-20C3-6 6-3 20 0C6 3 3 6 0 20C-3 6-6 3-20 0C-6-3-3-6 0-20Z', fill))

/**
 * Drawn from the top left, not around the origin, with its middle at x = 300. To centre it,
 * subtract 300 times the scale: the sign car uses 200 - 300 * 0.53 = 41, and motor-cashback uses
 * 540 - 300 = 240. The shadow comes first and the wheels last, so that they overlap the body.
 */
export const car = (body: string, glass = '#d7ecff') =>
  `<ellipse cx="300" cy="262" rx="290" ry="18" fill="#000" opacity=".16"/>` +
  shape(
    'M20 226v-52c0-24 16-40 42-44l70-12l66-62c14-12 28-18 48-18h124c22 0 40 8 54 24l56 62l62 12c24 6 38 20 38 44v46c0 10-6 16-16 16H36c-10 0-16-6-16-16Z',
    body,
  ) +
  shape('M164 118l50-46c8-8 18-12 30-12h36v58ZM300 60h66c14 0 26 6 34 14l38 44H300Z', glass) +
  box(20, 160, 40, 22, '#fff3c4', 8) +
  box(540, 160, 40, 22, '#ff6b6b', 8) +
  [140, 452].map((x) => circle(x, 240, 46, '#22262e') + circle(x, 240, 20, '#c9d1dc')).join('')

/**
 * Centred on x = 0 and reaching from y = -110 to 126, so it needs at to move it into view;
 * otherwise more than half of it would lie outside the picture.
 */
export const shield = (fill: string) => shape('M0-110L92-76V0C92 62 50 104 0 126C-50 104-92 62-92 0V-76Z', fill)

/**
 * y is the baseline. With the anchor end, x is the right edge of the text, as the Arabic lines of
 * charity need. The text goes into the markup as it is, so a & or < has to be passed as an entity.
 */
const words = (x: number, y: number, size: number, text: string, anchor = 'start') =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="600" fill="#ffffff" text-anchor="${anchor}">${text}</text>`

/** A payment card, 300 wide, centred on the origin. */
export const plastic = (fill: string) =>
  box(-150, -95, 300, 190, fill, 22) +
  shape('M-150 40C-60-10 40 70 150 0V73a22 22 0 0 1-22 22H-128a22 22 0 0 1-22-22Z', '#ffffff', 'opacity=".14"') +
  box(-122, -36, 48, 36, '#ffd98a', 8) +
  line('M-122 50H-30M64 50H118', '#ffffff', 10, 'opacity=".7"')

/**
 * The notch is at y = -48 and the tip at y = 96, with x = 0 as the axis, so at places it by a
 * point between them. Scaled by 1.3 at y = 206, as in charity, the tip is at about 331.
 */
export const heart = (fill: string) =>
  shape('M0 96C-72 48-96 12-96-24a50 50 0 0 1 96-24a50 50 0 0 1 96 24C96 12 72 48 0 96Z', fill)

/** The heart is behind the text. */
const charity = (heartX: number, text: string) =>
  banner(
    ['#1a5f7a', '#0b3547'],
    circle(heartX, 210, 200, '#ffffff', 'opacity=".1"') + at(heartX, 206, 1.3, heart('#ff7a5c')) + text,
  )

/**
 * The card behind is drawn first, although it is the second argument. It lies 10 further right, 20
 * lower and at a steeper angle, so its edge shows around the front card. The disc with the tick
 * comes after both, over their lower right corner.
 */
const cardToActivate = (front: string, behind: string) =>
  figure(
    at(330, 226, 1.15, plastic(behind), -14) +
      at(320, 206, 1.15, plastic(front), -4) +
      circle(476, 312, 52, '#1b8a5a') +
      line('M452 314l17 17l32-36', '#ffffff', 13) +
      sparkle(120, 90, 30, '#ffb627'),
  )

/** Everything is above the button, which is at the end of the line in both languages. */
const shareOffer = (ground: [string, string], bars: string, ink: string) =>
  banner(
    ground,
    [150, 250, 350, 450].map((x, step) => box(x, 172 - step * 34, 64, 32 + step * 34, bars, 12)).join('') +
      line('M110 132L240 98L340 104L480 30', ink, 12) +
      line('M430 26L488 26L484 82', ink, 12) +
      circle(850, 100, 180, '#ffffff', 'opacity=".45"') +
      coins(850, 160, 3),
  )

const pictures: Record<string, Picture> = {
  // Banners of the bank's home
  // Gold and Private customers also get the first one.
  'ipo-banner': shareOffer(['#f1f3f5', '#cdd4dc'], '#8b97a6', '#2b3440'),
  'ipo-banner-oza': shareOffer(['#e8f1ff', '#a9c8f8'], '#5b8ee0', '#1a4198'),
  'ipo-banner-sufra': shareOffer(['#e3f4f1', '#a5d8cd'], '#3fa38c', '#034c46'),
  'dashboard-banner': banner(
    ['#3d5a80', '#1c2f4a'],
    circle(800, 210, 260, '#ffffff', 'opacity=".12"') +
      circle(800, 210, 180, '#ffffff', 'opacity=".14"') +
      at(600, 120, 0.66, car('#ffffff', '#cfdceb')) +
      sparkle(570, 90, 30, '#ffd166') +
      sparkle(960, 80, 40) +
      words(70, 190, 64, 'Save and win') +
      words(70, 290, 64, 'ادّخر واربح'),
  ),
  charityDarElber_en: charity(800, words(70, 200, 62, 'Give a little.') + words(70, 280, 62, 'Change a life.')),
  charityDarElber_ar: charity(
    226,
    words(956, 200, 62, 'تبرّع بالقليل', 'end') + words(956, 290, 62, 'وغيّر حياة', 'end'),
  ),
  charityDarElber_workPermit: banner(
    ['#5b6b76', '#35424b'],
    at(190, 210, 1, heart('#ffffff')) + words(350, 190, 84, 'Permit · تصريح') + words(350, 310, 84, '2041 / 77'),
  ),
  CharityDalrElber_small_en: charity(830, words(70, 245, 110, 'Dar Al Ber')),
  CharityDalrElber_small_ar: charity(226, words(956, 245, 110, 'دار البر', 'end')),

  // Actions for cards
  'dashboard-tile@3x': cardToActivate('#3a4554', '#a7b1bf'), // for every segment
  'oza-credit-card': cardToActivate('#1a4198', '#8ba3d9'),
  'easy_cash@3x': figure(
    at(300, 170, 1.1, plastic('#1a4198'), -8) +
      coins(210, 350, 3) +
      coins(400, 350, 5) +
      sparkle(500, 70, 30, '#ffb627'),
  ),
  'balance_transfer@3x': figure(
    at(220, 150, 0.95, plastic('#8ba3d9'), -6) +
      at(380, 270, 0.95, plastic('#1a4198'), -6) +
      circle(300, 210, 50, '#ff5e00') +
      line('M278 210h44M306 192l18 18l-18 18', '#ffffff', 11),
  ),
  'bepp-banner': figure(
    at(300, 150, 1.05, plastic('#1a4198'), -6) +
      [150, 250, 350, 450].map((x, step) => box(x - 40, 290, 80, 80, step ? '#ffd2b8' : '#ff5e00', 18)).join('') +
      line('M132 330l12 12l24-26', '#ffffff', 10),
  ),

  // Signs of shops with offers for debit cards
  coffee: sign(
    ['#ffc14d', '#f59f0a'],
    shape('M112 176h148v52c0 44-30 74-74 74s-74-30-74-74Z', '#5b2c11') +
      line('M260 192h14a28 28 0 0 1 0 56h-20', '#5b2c11', 20) +
      line('M156 144c-14-16 14-26 0-44M196 144c-14-16 14-26 0-44M236 144c-14-16 14-26 0-44', '#fff', 13),
  ),
  shopping: sign(
    ['#e64980', '#a61e5b'],
    shape('M112 300V196c0-56 40-90 88-106c48 16 88 50 88 106v104Z', '#fff') +
      shape('M152 300v-92c0-34 22-56 48-68c26 12 48 34 48 68v92Z', '#a61e5b') +
      circle(200, 214, 15, '#ffd6e6'),
  ),
  cinema: sign(
    ['#3b5bdb', '#1c2f8a'],
    circle(200, 200, 102, '#fff') +
      [0, 72, 144, 216, 288].map((turn) => at(200, 200, 1, circle(0, -58, 22, '#2743b3'), turn)).join('') +
      circle(200, 200, 14, '#2743b3') +
      line('M200 302c30 18 74 18 110-6', '#fff', 14),
  ),
  pharmacy: sign(
    ['#ff9b85', '#f0604d'],
    shape('M170 104h60v66h66v60h-66v66h-60v-66h-66v-60h66Z', '#fff') +
      shape('M200 254c-44-30-44-84 0-116c44 32 44 86 0 116Z', '#2f9e6e'),
  ),
  taxi: sign(
    ['#ffe14d', '#ffc400'],
    at(68, 104, 0.44, car('#1d1d1f', '#ffe58a')) +
      [0, 1, 2, 3, 4, 5].map((step) => box(92 + step * 36, 256 + (step % 2) * 18, 36, 18, '#1d1d1f')).join(''),
  ),
  kitchen: sign(
    ['#12775a', '#064a37'],
    shape('M96 208h208c0 58-42 96-104 96s-104-38-104-96Z', '#ffd166') +
      shape(
        'M200 190c-44-12-48-52-18-82c2 18 12 24 20 26c-4-26 6-42 20-52c-2 24 34 40 34 70c0 20-20 36-56 38Z',
        '#ff7a3d',
      ),
  ),

  // Scenes
  friends: scene(
    ['#23409f', '#12235f'],
    circle(540, 380, 300, '#ff5e00') +
      circle(540, 380, 300, '#ffffff', 'opacity=".08"') +
      circle(540, 380, 214, '#ff8a3d', 'opacity=".75"') +
      at(226, 322, 1, person(people.hessa!)) +
      coins(326, 640, 4) +
      at(440, 200, 1, person(people.arjun!)) +
      coins(540, 640, 8) +
      at(654, 262, 1, person(people.grace!)) +
      coins(754, 640, 6) +
      box(0, 660, 1080, 60, '#0d1a49') +
      sparkle(180, 170, 30, '#ffd166') +
      sparkle(880, 130, 40) +
      sparkle(940, 260, 20, '#ffd166'),
  ),
  savings: scene(
    ['#c9f2df', '#7fdcb5'],
    circle(540, 330, 250, '#ffffff', 'opacity=".55"') +
      line('M540 470V210', '#1b7f5c', 16) +
      leaf(540, 400, -62, 1, '#2aa876') +
      leaf(540, 350, 60, 1.05, '#1f9568') +
      leaf(540, 280, -44, 0.85, '#35bd87') +
      leaf(540, 236, 6, 0.95, '#2aa876') +
      coins(540, 610, 5) +
      coins(330, 610, 2) +
      coins(750, 610, 3) +
      shape('M0 640Q540 590 1080 640V720H0Z', '#1b7f5c') +
      sparkle(330, 220, 34) +
      sparkle(770, 180, 44),
  ),
  transfer: scene(
    ['#8ec9ff', '#3f7df0'],
    circle(800, 170, 84, '#ffe08a') +
      shape('M-20 600Q260 470 560 590T1100 560V740H-20Z', '#2a57c4') +
      shape('M-20 660Q300 560 620 660T1100 640V740H-20Z', '#173a93') +
      line('M170 560C300 360 420 520 560 380', '#ffffff', 9, 'stroke-dasharray="2 26"') +
      at(
        640,
        300,
        1.5,
        shape('M-130 20L150-90L60 110L10 50Z', '#ffffff') +
          shape('M10 50L150-90L-30 34L-24 100Z', '#c9dcff') +
          shape('M10 50L-24 100L30 72Z', '#9dbdf7'),
      ) +
      [
        [210, 240, 1],
        [900, 330, 0.8],
      ]
        .map(([x, y, size]) =>
          at(
            x!,
            y!,
            size!,
            shape(
              'M-110 30a36 36 0 0 1 14-70a60 60 0 0 1 112-14a44 44 0 0 1 66 40a24 24 0 0 1-4 44Z',
              '#ffffff',
              'opacity=".85"',
            ),
          ),
        )
        .join(''),
  ),
  travel: scene(
    ['#ffd3a8', '#ff8f5e'],
    circle(720, 250, 150, '#fff1c9') +
      shape('M0 560Q280 500 560 560T1080 550V720H0Z', '#14a3a0') +
      shape('M0 620Q280 570 560 630T1080 610V720H0Z', '#0c7d84') +
      line('M300 610C310 470 330 380 380 270', '#8a4b20', 22) +
      [-100, -62, -20, 24, 66, 104]
        .map((turn) => leaf(382, 276, turn, 1.1, turn % 4 ? '#1d8a5c' : '#27a56f'))
        .join('') +
      box(500, 360, 250, 270, '#e64980', 34) +
      line('M580 356v-46h90v46', '#7b1342', 20) +
      [560, 625, 690].map((x) => line(`M${x} 400v190`, '#ffffff', 8, 'opacity=".35"')).join('') +
      circle(550, 640, 18, '#7b1342') +
      circle(700, 640, 18, '#7b1342'),
  ),
  salary: scene(
    ['#d9ccff', '#9775fa'],
    circle(540, 360, 260, '#ffffff', 'opacity=".35"') +
      at(540, 300, 1, box(-190, -120, 380, 200, '#3bc48a', 22) + circle(0, -20, 52, '#ffffff', 'opacity=".5"'), -9) +
      at(560, 300, 1, box(-190, -110, 380, 200, '#2aa876', 22) + circle(0, -10, 52, '#ffffff', 'opacity=".5"'), 6) +
      box(310, 320, 460, 290, '#4527a0', 44) +
      box(310, 320, 460, 90, '#5e35b1', 44) +
      box(640, 420, 160, 96, '#ffc53d', 48) +
      circle(692, 468, 20, '#4527a0') +
      sparkle(270, 190, 40) +
      sparkle(840, 230, 50) +
      sparkle(250, 520, 24),
  ),
  certificate: scene(
    ['#16357f', '#0b1c4d'],
    Array.from({ length: 12 }, (_, ray) =>
      at(540, 350, 1, shape('M-46-720L46-720L0 0Z', '#ffffff', 'opacity=".05"'), ray * 30),
    ).join('') +
      at(
        540,
        360,
        1.12,
        shape('M-270-130H270V-44a44 44 0 0 0 0 88V130H-270V44a44 44 0 0 0 0-88Z', '#ffc53d') +
          line('M120-116V116', '#e08a00', 7, 'stroke-dasharray="3 20"') +
          at(
            -70,
            0,
            5,
            shape('M0-17L5-5.5L17.5-4.5L8 4L11 16.500L0 10L-11 16.500L-8 4L-17.500-4.500L-5-5.500Z', '#ffffff'),
          ) +
          circle(195, 0, 30, '#ff5e00'),
        -8,
      ) +
      sparkle(230, 150, 44, '#ffd166') +
      sparkle(860, 150, 30) +
      sparkle(880, 560, 46, '#ffd166') +
      sparkle(190, 540, 26),
  ),
  'motor-cashback': scene(
    ['#e4edff', '#b8cdfb'],
    circle(540, 320, 230, '#ffffff', 'opacity=".7"') +
      shape('M0 560H1080V720H0Z', '#93aff0') +
      line('M60 640H1020', '#ffffff', 12, 'stroke-dasharray="90 60"') +
      at(240, 330, 1, car('#ff5e00')),
  ),

  // Insurable things
  car: sign(['#ffe6d6', '#ffd0b5'], at(41, 96, 0.53, car('#ff5e00'))),
  home: sign(
    ['#dff5ea', '#bdebd3'],
    shape('M80 210L200 104L320 210Z', '#1f9568') +
      box(112, 200, 176, 106, '#ffffff') +
      box(176, 236, 48, 70, '#1f9568', 6),
  ),
  life: sign(
    ['#ffe3ec', '#ffc6d8'],
    at(
      200,
      196,
      0.92,
      shield('#e64980') +
        shape('M0 48C-36 24-48 6-48-12a25 25 0 0 1 48-12a25 25 0 0 1 48 12C48 6 36 24 0 48Z', '#ffffff'),
    ),
  ),
}

// ground is taken out because it belongs to the picture, and the rest describes the person. At a
// scale of 1.6 the figure is 320 wide, which leaves 40 on each side of 400. Its cut edge lands at
// 64 + 212 * 1.6 = 403.2, just below the picture, so no gap shows under the shoulders.
for (const [name, { ground, ...one }] of Object.entries(people))
  pictures[`story-${name}`] = { size: [400, 400], ground, art: at(40, 64, 1.6, person(one)) }

/** File names that show the picture of another one. */
const sameAs: Record<string, string> = {
  ETB: 'certificate',
  NTB: 'certificate',
}

/** The campaign picture for a path; undefined for all other files. */
export function campaignPicture(path: string): string | undefined {
  // The folder is checked first because keys such as car, home and life are common file names:
  // offers/coffee.png gets the sign, but icons/coffee.png gets undefined. A picture for a new
  // folder needs that folder in this pattern.
  if (!/offers\/|cashback\/|campaigns\/|banners\/|\/ipo\/|instant-cash|activation\//.test(path)) return undefined
  const name = path.replace(/^.*\/|\.\w+$/g, '')
  // An alias wins over a picture of the same name, so ETB gives certificate.
  const picture = pictures[sameAs[name] ?? name]
  if (!picture) return undefined
  const [width, height] = picture.size
  // A figure has no ground, so from is undefined here. The rectangle below then gets the fill
  // none, which leaves the background transparent, and nothing refers to the gradient.
  const [from, to] = picture.ground ?? []
  // The rectangle has to come before the art, or it would cover it. The gradient's id is the same
  // in every picture, so each result should stay a document of its own; placed inline in one page,
  // several would share that id.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">
    <defs><linearGradient id="ground" x1="0" y1="0" x2="0.3" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
    <rect width="${width}" height="${height}" fill="${from ? 'url(#ground)' : 'none'}"/>${picture.art}</svg>`
}
