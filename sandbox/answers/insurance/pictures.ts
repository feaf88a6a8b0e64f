/*
 * Draws the pet animations, the insurer's logo and the pet banner from SVG text and registers them
 * under their paths. Each is made on its first request and kept for later ones.
 */
import { INSURER_LOGO } from '../../../src/features/insuranceOnboarding/shared/constants'
import { file } from '../../answering'
import { celebration } from '../../media/celebration'
import { toPng } from '../../media/drawings'
import { svg } from '../../media/prizes'
import { media } from '../../media/serveMedia'

/**
 * Drawn for a canvas of 600 by 600 and shared by both animals, which put it last so that it lies
 * on top of the face.
 */
const eyesAndNose = `<g fill="#2b2118"><circle cx="235" cy="290" r="20"/><circle cx="365" cy="290" r="20"/>
  <path d="M266 350h68l-34 42Z"/></g>
  <path d="M300 385c0 45-50 45-60 22M300 385c0 45 50 45 60 22" fill="none" stroke="#2b2118" stroke-width="10" stroke-linecap="round"/>`
const dog = `<ellipse cx="300" cy="310" rx="185" ry="200" fill="#e0a868"/><ellipse cx="300" cy="395" rx="105" ry="85" fill="#fbead2"/>
  <path d="M200 125C70 110 20 300 60 390c70 20 120-130 140-265M400 125c130-15 180 175 140 265c-70 20-120-130-140-265" fill="#8a5428"/>${eyesAndNose}`
const cat = `<path d="M90 270L105 50l160 110ZM510 270L495 50L335 160Z" fill="#7b8494"/><ellipse cx="300" cy="330" rx="225" ry="190" fill="#aab2c0"/>
  <path d="M185 365L30 340M185 395L40 425M415 365l155-25M415 395l145 30" stroke="#2b2118" stroke-width="8" stroke-linecap="round"/>${eyesAndNose}`
/**
 * Scaled to share one canvas: the cat's square is 0.54 × 600 = 324 wide and starts at x 275, so it
 * ends at 599.
 */
const pair = `<g transform="translate(-5 130) scale(.56)">${dog}</g><g transform="translate(275 150) scale(.54)">${cat}</g>`

/**
 * Without confetti only the first layer, the picture, is kept, at a fixed scale of 50%. The layer
 * is copied, not changed in place.
 */
function film(art: string, hasConfetti: boolean) {
  const made = celebration(toPng(svg(600, 600, art)))
  const [picture] = made.layers
  return hasConfetti ? made : { ...made, layers: [{ ...picture, ks: { ...picture?.ks, s: { a: 0, k: [50, 50] } } }] }
}

for (const [name, art] of Object.entries({ singleDog: dog, singleCat: cat, successScreen: pair })) {
  // Declared inside the loop so that each animation has its own cache.
  let made: object | undefined
  media.data(new RegExp(`pet/animations/${name}\\.json$`), () => (made ??= film(art, art === pair)))
}

const logo = `<path d="M20 150C20 70 60 50 110 50c0 60-25 100-90 100" fill="#1b8a6b"/>
  <text x="120" y="128" font-size="80" font-weight="600" fill="#1b8a6b">Sidra</text>`
let drawn: ReturnType<typeof file> | undefined
media.data(new RegExp(`${INSURER_LOGO}$`), () => (drawn ??= file(toPng(svg(360, 200, logo)), 'image/png')))

let pets: ReturnType<typeof file> | undefined
const petsOnSand = `<rect width="600" height="450" fill="#fdf1e3"/><g transform="translate(20 -50) scale(.94)">${pair}</g>`
media.data(
  /insurance\/mobile\/pet\/pets-banner\.png$/,
  () => (pets ??= file(toPng(svg(600, 450, petsOnSand)), 'image/png')),
)
