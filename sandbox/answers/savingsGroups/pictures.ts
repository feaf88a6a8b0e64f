/*
 * Serves the pictures for savings groups as SVG, and the JSON list from which an avatar is chosen.
 * The avatar table feeds both the picture routes and that list through the same `avatarPath`, so
 * each listed image has a route. Two further tables map picture names to motifs, one for round
 * badges and one for emblems.
 */
import type { GroupIcon } from '../../../src/features/oza/boost/types'
import { file } from '../../answering'
import { emblem } from '../../media/emblem'
import { motifOf } from '../../media/motifs'
import { media } from '../../media/serveMedia'
import { avatarPath } from './groups'

const avatars = [
  ['travel', 'Travel', 'السفر', '#0277bd'],
  ['home', 'A home', 'منزل', '#00897b'],
  ['car', 'A car', 'سيارة', '#5e35b1'],
  ['family', 'Family', 'العائلة', '#e65100'],
  ['gift', 'A celebration', 'مناسبة', '#c2185b'],
  ['coffee', 'Good times', 'أوقات ممتعة', '#6d4c41'],
  ['football', 'Sport', 'الرياضة', '#2e7d32'],
  ['shop', 'Shopping', 'التسوق', '#3949ab'],
  ['protect', 'A rainy day', 'للطوارئ', '#455a64'],
] as const

const badge = (motif: string, colour: string) =>
  file(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><circle cx="20" cy="20" r="20" fill="${colour}"/><path transform="translate(8 8)" d="${motifOf(motif)}" fill="none" stroke="#fff" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
    'image/svg+xml',
  )

for (const [name, , , colour] of avatars) media.data(new RegExp(`^${avatarPath(name)}$`), () => badge(name, colour))

// Arabic gets the third column of the table; for another language the name falls back to English.
media.data(/^oza\/AE\/mobile\/boost\/avatars\.json$/, ({ lang }): GroupIcon[] =>
  avatars.map(([name, en, ar]) => ({ image: avatarPath(name), name: lang === 'ar' ? ar : en })),
)

for (const [picture, motif, colour] of [
  ['create-group', 'saving', '#0277bd'],
  ['join-group', 'group', '#00897b'],
  ['new-interst-rate-banner', 'chart', '#0277bd'],
] as const)
  media.data(new RegExp(`/oza-boost/\\w+/${picture}\\.svg$`), () => badge(motif, colour))

const emblems = {
  'rocket|interest-rate|groupSlab': 'chart',
  'view-groups|welcome|leave-confirmation': 'group',
  'saving-together|no-deposits': 'saving',
  'funds-safe': 'protect',
  'only-new-fund|left-success': 'transfer',
}
// Each key is a piece of a regular expression, so one row serves several pictures: `view-groups`,
// `welcome` and `leave-confirmation` share the motif `group`. The parentheses keep the
// alternatives within the file name.
for (const [pictures, motif] of Object.entries(emblems))
  media.data(new RegExp(`/oza-boost/[\\w-]+/(${pictures})\\.svg$`), () => emblem(motif))
