import { file } from '../../answering'
import { media } from '../../media/serveMedia'

/** The pieces of which the app puts a digital card together. */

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
  serve(halfCircle, '70 140', `<circle cx="70" cy="70" r="70" fill="${colour}"/>`)
}

const dot = (at: number) => `<circle cx="${4 + at * 8 + Math.floor(at / 4) * 12}" cy="4" r="2.5" fill="#fff"/>`
serve('digitaldots', '120 8', Array.from({ length: 12 }, (_, at) => dot(at)).join(''))
