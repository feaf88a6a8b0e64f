/*
 * Registers drawn pictures and animations with the media server. `picture` and `animate` both go
 * through `serve`, which delays the drawing until a request comes.
 */
import { file } from '../../answering'
import { celebration } from '../../media/celebration'
import { toPng } from '../../media/drawings'
import { svg } from '../../media/prizes'
import { media } from '../../media/serveMedia'
import { at } from '../../media/shapes'

export const FOLDER = 'oza/AE/mobile/pim'

/** Serves a file that is drawn on the first request. A star in the path matches any segment. */
export function serve(path: string, draw: () => unknown) {
  let drawn: unknown
  // Dots are escaped and each star becomes `\w*`, which matches no hyphen or slash and so stays
  // within one segment. The result is kept, so later requests reuse it.
  media.data(new RegExp(`^${path.replaceAll('.', '\\.').replaceAll('*', '\\w*')}$`), () => (drawn ??= draw()))
}
/**
 * The ending of the path decides whether the drawing is sent as SVG or converted to PNG.
 */
export const picture = (path: string, drawing: string) =>
  serve(path, () => (path.endsWith('.svg') ? file(drawing, 'image/svg+xml') : file(toPng(drawing), 'image/png')))
export const square = (drawing: string, ground = '', scale = 1.1) =>
  svg(200, 200, ground + at(100, 100, scale, drawing))
export const animate = (path: string, drawing: string, hasConfetti = false) =>
  serve(`${FOLDER}/${path}.json`, () =>
    celebration(toPng(svg(600, 600, at(300, 300, hasConfetti ? 2.8 : 3.2, drawing))), hasConfetti),
  )
