/*
 * Draws the pictures and animations of the campaign screens in code and registers them with the
 * media server under patterns of their paths. Registration happens while the module loads, so
 * importing it is enough. Drawing waits for the first request, and the result is kept in a
 * variable beside its pattern and reused from then on.
 */
import { file } from '../../answering'
import { celebration } from '../../media/celebration'
import { toPng } from '../../media/drawings'
import { banners, type Prize, prizes, svg, tile } from '../../media/prizes'
import { media } from '../../media/serveMedia'
import { at, box } from '../../media/shapes'

/** Serves a picture under all paths with this ending, in the format of the file extension. */
function serve(path: string, draw: () => string) {
  // The extension in the pattern picks the format: a path ending in .png is rasterised, and any
  // other is sent as the SVG text itself.
  const isPng = path.endsWith('.png')
  // Paths that match the same pattern share this one result, so a drawing can't depend on what the
  // star stood for.
  let picture: ReturnType<typeof file> | undefined
  media.data(
    new RegExp(`${path.replaceAll('.', '\\.').replaceAll('*', '.*')}$`),
    () => (picture ??= isPng ? file(toPng(draw()), 'image/png') : file(draw(), 'image/svg+xml')),
  )
}

/**
 * A star may span several folders or nothing at all: "Travel*.svg" also fits "Travel.svg". The
 * entry "-gift.svg" needs a slash right before the hyphen, so it doesn't catch "amazon-gift.svg".
 */
const tiles: Record<string, Prize> = {
  'dreamCampaign/*/car.svg': 'car',
  'dreamCampaign/*/cash.svg': 'cash',
  'dreamCampaign/*/gold.svg': 'gold',
  'dreamCampaign/*/world_tour.svg': 'globe',
  'dreamCampaign/*/salary-transfer.svg': 'cash',
  'dreamCampaign/*/balance.svg': 'coins',
  'dreamCampaign/*/intl-remittance.svg': 'globe',
  'dreamCampaign/*/card-spends.svg': 'bag',
  'dreamCampaign/*/insurance.svg': 'shield',
  'dreamCampaign/*/vtc.svg': 'gold',
  'dreamCampaign/*/oza-pim.svg': 'ball',
  'dreamCampaign/*/loans.svg': 'car',
  'dreamCampaign/*/cc-apply.svg': 'card',
  'pakFloodRelief/thank-you.svg': 'heart',
  'pakFloodRelief/packet.svg': 'packet',
  'birthdayProgram/Icons/cake.svg': 'cake',
  'birthdayProgram/Icons/Travel*.svg': 'globe',
  'birthdayProgram/Icons/Market*.svg': 'packet',
  'birthdayProgram/Icons/Mall*.svg': 'bag',
  'birthdayProgram/Icons/Electronics*.svg': 'headphones',
  'birthdayProgram/Icons/Jeweller*.svg': 'ring',
  'footballFever/*/score-goal.svg': 'ball',
  'footballFever/*/success_screen.svg': 'ball',
  'footballFever/*/cashback-gift.svg': 'coins',
  'footballFever/*/amazon-gift.svg': 'bag',
  'footballFever/*/burger_king-gift.svg': 'burger',
  'footballFever/*/dunkin-gift.svg': 'doughnut',
  'footballFever/*/-gift.svg': 'gift',
  'mega/*/prize-mac.png': 'laptop',
  'mega/*/prize-iphone.png': 'phone',
  'mega/*/prize-ipad.png': 'tablet',
  'mega/*/prize-watch.png': 'watch',
}
for (const [path, prize] of Object.entries(tiles)) serve(path, () => tile(prize))

// "as const" keeps the values as literal prize names, which the banner's parameter type needs;
// plain strings would not compile.
for (const [dream, prize] of Object.entries({ CAR: 'car', CASH: 'cash', GOLD: 'gold', WORLD_TOUR: 'globe' } as const))
  serve(`dreamCampaign/*/${dream}/grand.png`, () => banners.behindWords(['#3d1d8f', '#16155c'], prize))
serve('dreamCampaign/*/banner/weekly.png', () => banners.behindWords(['#c23b00', '#8f1450'], 'coins'))
serve('dreamCampaign/entries/white-card.png', () =>
  svg(60, 100, box(0, 0, 60, 100, '#fff') + box(0, 50, 60, 50, '#efedf7')),
)
serve('dreamCampaign/*/grand-draw-banner.png', () => banners.row(['car', 'gold', 'globe', 'cash']))
serve('dreamCampaign/*/en/weekly.svg', () => banners.weekly('10 winners every week'))
serve('dreamCampaign/*/ar/weekly.svg', () => banners.weekly('عشرة فائزين كل أسبوع'))
serve('mega/*/banner.png', () => banners.row(['coins', 'gift', 'cash']))
serve('mega/*/prize-merceds.png', () => banners.row(['car']))
serve('offers/dream.png', () => banners.offer('gift'))
serve('offers/relief.png', () => banners.offer('heart'))
serve('offers/football.png', () => banners.offer('ball'))

/**
 * These patterns are regular expressions already and go to the media server as they are, without
 * the star notation above.
 */
const films: [RegExp, string][] = [
  [/dreamCampaign\/.*\/animation\.json$/, prizes.gift.art],
  [/Animations\/bday-welcome\.json$/, prizes.cake.art],
  [/Animations\/dunkin_donuts\.json$/, prizes.doughnut.art],
  [/Animations\/parachute-gift\.json$/, prizes.parachute.art + at(0, 58, 0.5, prizes.gift.art)],
  [/Animations\/success-dance\.json$/, prizes.gift.art],
]
// The art is enlarged on a 600 by 600 canvas and rasterised before the animation is built around
// it. Like the pictures, this is done once per pattern.
for (const [path, art] of films) {
  let film: object | undefined
  media.data(path, () => (film ??= celebration(toPng(svg(600, 600, at(300, 300, 2.8, art))))))
}
