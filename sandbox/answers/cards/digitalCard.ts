/*
 * Draws SVG pictures in code and registers each under a path pattern. The card parts go through
 * serve, which wraps their shapes in a picture, while the last loop registers round illustrations
 * for each theme segment in that segment's colours.
 */
import { THEMES } from '../../../src/themes/segments'
import { file } from '../../answering'
import { coloursOf, ORANGE } from '../../media/colours'
import { media } from '../../media/serveMedia'

/** The pictures for card applications: the parts from which the app assembles a digital card, and two round ones. */

const serve = (name: string, box: string, shapes: string) =>
  media.data(new RegExp(`^cards/onboarding/digitalCard/${name}\\.svg$`), () =>
    file(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${box}">${shapes}</svg>`, 'image/svg+xml'),
  )

const looks = [
  { chip: 'OrangeChipDebitCard', halfCircle: 'HalfCircle', colour: '#ff7a29' },
  { chip: 'ChipDebitCardGold', halfCircle: 'HalfCircleGold', colour: '#e0c77d' },
  { chip: 'ChipDebitCardPrivate', halfCircle: 'HalfCirclePrivate', colour: '#8f959c' },
]
for (const { chip, halfCircle, colour } of looks) {
  const lines = '<path d="M0 10h12v8H0M36 10H24v8h12M18 0v28" fill="none" stroke="#000" stroke-opacity=".3"/>'
  serve(chip, '36 28', `<rect width="36" height="28" rx="5" fill="${colour}"/>${lines}`)
  // The circle is centred on the right edge of a box 70 wide, so only its left half is visible.
  serve(halfCircle, '70 140', `<circle cx="70" cy="70" r="70" fill="${colour}"/>`)
}

/**
 * Each group of four dots is followed by an extra gap of 12: dot 3 is at 28, dot 4 at 48 and dot
 * 11 at 116, which still fits the width of 120.
 */
const dot = (at: number) => `<circle cx="${4 + at * 8 + Math.floor(at / 4) * 12}" cy="4" r="2.5" fill="#fff"/>`
serve('digitaldots', '120 8', Array.from({ length: 12 }, (_, at) => dot(at)).join(''))

/**
 * The keys become part of a regular expression, so the first one also matches names with more
 * letters or digits after passportCircle.
 */
const drawings = {
  'passportCircle\\w*': 'M6 3.5h12v17H6ZM12 13.5a3 3 0 1 0 0-6a3 3 0 0 0 0 6M9.5 17h5',
  'delivery-card': 'M8 7h13v10H8ZM8 10.5h13M11 14h3M2 9h3M3 12h2M2 15h3',
}
for (const segment of Object.values(THEMES)) {
  const [, strong, , light] = segment === THEMES.CONVENTIONAL ? ORANGE : coloursOf(segment)
  // The box runs from -8 to 32, so a circle of radius 20 around 12 fills it exactly.
  for (const [name, path] of Object.entries(drawings))
    media.data(new RegExp(`^cards/onboarding/illustrations/${segment}/${name}\\.svg$`), () =>
      file(
        `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-8 -8 40 40"><circle cx="12" cy="12" r="20" fill="${light}"/>
        <path d="${path}" fill="none" stroke="${strong}" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
        'image/svg+xml',
      ),
    )
}
