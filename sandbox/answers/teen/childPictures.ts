/*
 * Registers the animations and still pictures for a child's screens, and the list of avatars by
 * gender. Tables pair a path with a drawing, and loops hand each pair to `film` or `picture`. The
 * goal loop crosses each kind of goal with each level of saving, so a kind added to `goalArt` gets
 * its full set.
 */
import type { Avatars } from '../../../src/features/oza/pim/child/avatars/state'
import { banners, prizes, svg } from '../../media/prizes'
import { box, circle } from '../../media/shapes'
import { art, avatars, goalArt, jar } from '../../media/teen'
import { animate, FOLDER, picture, serve, square } from './pictures'

const film = (path: string, drawing: string, hasConfetti = false) => animate(`child/${path}`, drawing, hasConfetti)

const cheers = {
  'success/bow': art.target,
  'success/flyhigh': art.plane,
  'success/weight-lifting': art.weights,
  'goalTopUp/goal-top-up-success': prizes.coins.art,
}
const others = {
  'success/rocket': art.rocket,
  'dashboard/send-money': art.wallet,
  'dashboard/bow': art.target,
  'dashboard/rocket': art.rocket,
  'dashboard/whistle': art.whistle,
  'dashboard/weight-lifting': art.weights,
  'requestMoney/no-money': art.emptyWallet,
  'tasks/weights-broken': art.brokenWeights,
  'tasks/empty-pockets-no-weights': art.weights,
  'error/astronaut': art.astronaut,
}
for (const [path, drawing] of Object.entries(cheers)) film(path, drawing, true)
for (const [path, drawing] of Object.entries(others)) film(path, drawing)

const sun = circle(100, 100, 100, '#fdf6c1')
picture(`${FOLDER}/child/tasks/dashboard-flag.svg`, square(art.flag))
picture(`${FOLDER}/child/cardActivation/guy-holding-card.svg`, square(prizes.card.art, sun, 0.9))
picture(`${FOLDER}/child/goals/complete/goal-completed.svg`, square(art.trophy, sun, 0.9))
picture(`${FOLDER}/child/goals/complete/running-to-summit.svg`, square(art.summit, sun, 0.8))
picture('cards/mobile/card-activation/oza-pim-card-activation.png', square(prizes.card.art))

/**
 * How full the jar is drawn for each status, from 0 to 1. One value stands for a whole range:
 * `less-than-67` is drawn half full.
 */
const levels = { zero: 0, 'less-than-33': 0.25, 'less-than-67': 0.5, 'less-than-99': 0.8, complete: 1 }
const grounds = ['#dcebff', '#ffe3ec', '#dff5ea', '#e8e0ff']
// The outer `entries()` adds the position, which picks the background and wraps around: the fifth
// kind has position 4, and 4 % 4 = 0 gives the first colour again.
for (const [place, [kind, drawing]] of Object.entries(goalArt).entries()) {
  const ground = box(0, 0, 200, 200, grounds[place % grounds.length]!)
  film(`goals/types/${kind}`, drawing)
  picture(`${FOLDER}/child/goals/types/${kind}-bg.png`, square('', ground))
  for (const [status, level] of Object.entries(levels)) {
    // Only the full jar gets confetti.
    film(`goals/status/${kind}/${status}`, jar(level, drawing), level === 1)
    picture(`${FOLDER}/child/goals/status/${kind}/share/${status}.jpg`, square(jar(level, drawing), ground))
  }
}

// The names must match those in `childArticles.ts`, which builds its image addresses from them.
for (const [name, prize] of [
  ['three-jars', 'coins'],
  ['need-or-want', 'bag'],
  ['stay-safe', 'shield'],
] as const)
  picture(`${FOLDER}/child/articles/${name}.png`, banners.row([prize]))

// The same drawing is registered under both endings, while the list below offers only the `.svg`
// paths.
for (const avatar of avatars)
  for (const ending of ['svg', 'jpg']) picture(`${FOLDER}/avatars/${avatar.name}.${ending}`, svg(200, 200, avatar.art))

const listOf = (wanted: string) =>
  avatars.filter(({ gender }) => gender === wanted).map(({ name }) => ({ image: `${FOLDER}/avatars/${name}.svg` }))
serve(`${FOLDER}/avatars/list.json`, (): Avatars => ({ male: listOf('male'), female: listOf('female') }))
