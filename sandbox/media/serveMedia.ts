import loadSettings from '../../settings/load'
import type { Incoming, Reply } from '../http/types'
import { File } from '../answering'
import { animation } from './animation'
import { drawing, toPng } from './drawings'
import { pdf } from './pdf'

const settings = loadSettings()

type Data = { path: RegExp; make: (query: Record<string, string>) => unknown }
const files: Data[] = []
const animations = [/animation|lottie/i, /^kit\//]

/**
 * The files of the content server. Pictures and documents of any name are drawn on request. Data files are added here:
 * `media.data(/^oza\/AE\/mobile\/boost\/avatars\.json$/, () => [{ … }])`. For a format other than JSON, return
 * `file(…)`.
 */
export const media = {
  /** the base URL of all paths */
  base: settings.CMS_BASE_IMAGE_URL!,
  data: (path: RegExp, make: Data['make']) => void files.push({ path, make }),
  /** Marks `.json` files as animations if their paths don't show it. */
  animations: (path: RegExp) => void animations.push(path),
}

export const holdsData = (path: string) => files.some((file) => file.path.test(path))

const drawn = new Map<string, File>()

export function serveMedia({ url }: Incoming): Reply | undefined {
  if (!url.pathname.startsWith('/media/')) return undefined
  const path = decodeURIComponent(url.pathname).replace(/^\/media\/+/, '')
  const data = files.find((file) => file.path.test(path))
  if (data) {
    const made = data.make(Object.fromEntries(url.searchParams))
    return made instanceof File ? { status: 200, file: made } : { status: 200, body: made }
  }

  if (path.endsWith('.json') && !animations.some((known) => known.test(path))) {
    const message = `Neither media.data nor media.animations knows ${path}.`
    console.error(`\n!! ${message}\n`)
    return { status: 404, body: { message } }
  }

  const file = drawn.get(path) ?? draw(path)
  drawn.set(path, file)
  return { status: 200, file, headers: { 'cache-control': 'max-age=600' } }
}

function draw(path: string): File {
  const title = path
    .split('/')
    .at(-1)!
    .replace(/\.\w+$/, '')
  switch (path.split('.').at(-1)) {
    case 'json':
      return new File(JSON.stringify(animation(path)), 'application/json')
    case 'pdf':
      return new File(pdf(title, ['This document belongs to the sandbox bank.']), 'application/pdf')
    case 'svg':
      return new File(drawing(path), 'image/svg+xml')
    default:
      return new File(toPng(drawing(path)), 'image/png')
  }
}
