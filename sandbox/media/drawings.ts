/*
 * Draws an SVG picture for an image path, and separately renders SVG to PNG. The path is the only
 * input to drawing: its words choose the kind of picture, the colours and the motif, and it is
 * also handed to randomFrom for the numbers that vary the shapes. Tests run from the most specific
 * to the most general, and the landscape takes whatever is left.
 */
import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { cardArt } from '../../src/features/products/cards/cardArt'
import { randomFrom } from '../bank/numbers'
import { cardProducts } from '../bank/products'
import { campaignPicture } from './campaigns'
import { coloursOf, ORANGE } from './colours'
import { motifOf } from './motifs'
import { welcomePicture } from './welcome'

/**
 * Relative to this folder, two levels below the one that holds node_modules, so moving the file
 * breaks the path.
 */
const fonts = join(__dirname, '..', '..', 'node_modules', '@expo-google-fonts', 'readex-pro')

/**
 * With system fonts off, text can use only these two files, whatever the machine has installed.
 * SVG text that names no family, such as that in insurersLogo, falls back to Readex Pro, and its
 * weight of 600 picks the second file.
 */
export const toPng = (svg: string) =>
  new Resvg(svg, {
    font: {
      fontFiles: [`${fonts}/400Regular/ReadexPro_400Regular.ttf`, `${fonts}/600SemiBold/ReadexPro_600SemiBold.ttf`],
      defaultFontFamily: 'Readex Pro',
      loadSystemFonts: false,
    },
  })
    .render()
    .asPng()

/** The picture for a path: a card, a small round one, or a landscape, in matching colours. */
export function drawing(path: string): string {
  // These come first, so a path that they recognise never reaches the tests below, even if it also
  // contains a word such as icon.
  const campaign = welcomePicture(path) ?? campaignPicture(path)
  if (campaign) return campaign
  if (/cards\/(front|back)\//.test(path)) return card(path)
  if (path.includes('app_watch/Intro')) return watch(path)
  if (path.includes('/oic.png')) return insurersLogo
  if (/signatureCapture.*-icon/.test(path)) return chip(path)
  // A signature path is kept out here even if it contains a word such as round. If it has not
  // already become a chip, it falls through to the landscape.
  if (/icon|logo|flag|avatar|round/i.test(path) && !/signature/i.test(path)) return medallion(path)
  return landscape(path)
}

const gradient = (id: string, from: string, to: string, turn = 'x1="0" y1="0" x2="1" y2="1"') =>
  `<linearGradient id="${id}" ${turn}><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

const insurersLogo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 200" width="300" height="200" fill="#1f6f5c">
  <path d="M150 8l38 14v26c0 22-16 36-38 44-22-8-38-22-38-44V22z"/>
  <path d="M133 48l13 13 22-25" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>
  <text x="150" y="176" text-anchor="middle" font-size="88" font-weight="600">Sidra</text></svg>`

/** The segments of debit cards whose path contains only the product code. */
const segmentOfCard: Record<string, string> = {
  UDVSG: 'CONV_GOLD',
  UDVIR: 'CONV_PRIVATE',
  UDVIG: 'ISLAMIC',
  UDVSI: 'ISLAMIC_GOLD',
}

/** The path ends with the product code and the segment: cards/front/VMDUNE-ISLAMIC.png. */
function card(path: string) {
  // The default for segment is looked up with the code captured just before it. UDVSG.png has no
  // hyphen, so its segment becomes CONV_GOLD, while VMDUNE-ISLAMIC.png supplies ISLAMIC itself. An
  // underscore counts as part of a word, so ISLAMIC_GOLD is captured whole.
  const [, side, code = '', segment = segmentOfCard[code]] = /cards\/(front|back)\/(\w+)(?:-(\w+))?/.exec(path) ?? []
  return cardArt({ segment, back: side === 'back', engraving: code === cardProducts.pearl.code ? 'pearl' : 'dune' })
}

/**
 * Reached only for paths with signatureCapture, which the first entry in coloursOf matches, so the
 * colours are the greys. The same word matches a motif, so there is always a line to draw. The
 * view box starts at -8 to leave a margin of 8 around the 24 grid.
 */
function chip(path: string) {
  const [dark, , , pale] = coloursOf(path)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-8 -8 40 40" width="40" height="40">
    <circle cx="12" cy="12" r="20" fill="${pale}"/>
    <path d="${motifOf(path)}" fill="none" stroke="${dark}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/></svg>`
}

function medallion(path: string) {
  const [dark, strong, soft, pale] = coloursOf(path)
  const random = randomFrom(path)
  const petals = random.whole(5, 9)
  // One ellipse is turned about the centre in equal steps, 60 degrees for six petals. Each spans
  // 62 to 194 vertically before the turn, so its inner tip stops 6 short of the centre, where the
  // dark circle painted last hides it.
  const petal = Array.from(
    { length: petals },
    (_, at) => `<ellipse cx="200" cy="128" rx="34" ry="66" transform="rotate(${(at * 360) / petals} 200 200)"/>`,
  )
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400" width="400" height="400">
    <defs>${gradient('ring', soft, strong)}</defs>
    <circle cx="200" cy="200" r="200" fill="${pale}"/><g fill="url(#ring)" opacity=".8">${petal.join('')}</g>
    <circle cx="200" cy="200" r="36" fill="${dark}"/></svg>`
}

/** A watch that shows a balance, in the segment's colours. */
function watch(path: string) {
  // CONV has no entry of its own in coloursOf, which could then choose a palette from the sum of
  // the path's characters.
  const [dark, strong, soft, pale] = path.includes('/CONV/') ? ORANGE : coloursOf(path)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 560 400" width="560" height="400">
    <circle cx="280" cy="200" r="196" fill="${pale}"/>
    <path d="M222 104l10-92q2-12 14-12h68q12 0 14 12l10 92zM222 296l10 92q2 12 14 12h68q12 0 14-12l10-92z" fill="${strong}"/>
    <rect x="190" y="88" width="180" height="224" rx="52" fill="${dark}"/><rect x="370" y="160" width="12" height="44" rx="6" fill="${dark}"/>
    <rect x="204" y="102" width="152" height="196" rx="40" fill="#14171c"/>
    <circle cx="280" cy="172" r="38" fill="none" stroke="#fff" stroke-opacity=".18" stroke-width="11"/>
    <path d="M280 134a38 38 0 1 1-36 50" fill="none" stroke="${soft}" stroke-width="11" stroke-linecap="round"/>
    <rect x="238" y="232" width="84" height="13" rx="6.5" fill="#fff"/><rect x="252" y="256" width="56" height="9" rx="4.5" fill="#fff" fill-opacity=".45"/></svg>`
}

/** A sun over dunes. The sun contains a drawing if the path has a known subject. */
function landscape(path: string) {
  const [dark, strong, soft, pale] = coloursOf(path)
  const random = randomFrom(path)
  const motif = motifOf(path)
  // The outer glow has a radius of 216, so a centre from 400 to 800 keeps it inside the width of
  // 1200.
  const x = random.whole(400, 800)
  const dunes = [
    { colour: soft, top: 500, opacity: 0.75 },
    { colour: strong, top: 600, opacity: 0.8 },
    { colour: dark, top: 695, opacity: 0.92 },
  ].map(({ colour, top, opacity }) => {
    // The dunes are painted from the far, soft one to the near, dark one, so each later one covers
    // the foot of those before.
    const [a, b, c] = [random.whole(-50, 50), random.whole(-60, 40), random.whole(-50, 60)]
    // S mirrors the previous control point, which keeps the crest smooth where the two curves meet
    // at 640. The path is then closed down to the bottom edge at 800.
    const crest = `M0 ${top + a}C250 ${top + b - 60} 420 ${top + c + 80} 640 ${top + a}S1010 ${top + b} 1200 ${top + c - 40}`
    return `<path d="${crest}V800H0Z" fill="${colour}" opacity="${opacity}"/>`
  })
  // Scaled by 8, the 24 grid is 192 wide, so moving it to x - 96 and 260 - 96 = 164 centres it on
  // the sun. Without a motif this string is built but left out below.
  const drawn = `<g transform="translate(${x - 96} 164) scale(8)" fill="none" stroke="${strong}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><path d="${motif}"/></g>`
  // Illustrations have no frame, so they need rounded corners; other pictures are clipped by their frame.
  const corners = path.includes('/illustrations/') ? 64 : 0
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1200 800" width="1200" height="800">
    <defs>${gradient('sky', pale, soft, 'x1="0" y1="0" x2="0" y2="1"')}
    <clipPath id="edge"><rect width="1200" height="800" rx="${corners}"/></clipPath></defs>
    <g clip-path="url(#edge)"><rect width="1200" height="800" fill="url(#sky)"/>
    <circle cx="${x}" cy="260" r="216" fill="#fff" opacity=".35"/><circle cx="${x}" cy="260" r="160" fill="#fff" opacity=".9"/>
    ${dunes.join('')}${motif ? drawn : ''}</g></svg>`
}
