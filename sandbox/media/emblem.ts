import { file } from '../answering'
import { motifOf } from './motifs'

/** A line drawing on a disc with sparks, for pictures on a white page. */
export const emblem = (motif: string) =>
  file(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 80"><circle cx="50" cy="40" r="38" fill="#e5f6fe"/><circle cx="50" cy="40" r="26" fill="#0277bd"/>
    <circle cx="8" cy="22" r="3" fill="#ff5e00"/><circle cx="91" cy="58" r="4" fill="#4fc3f7"/><circle cx="87" cy="13" r="2" fill="#ffca28"/>
    <path transform="translate(33.2 23.2) scale(1.4)" d="${motifOf(motif)}" fill="none" stroke="#fff" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
    'image/svg+xml',
  )
