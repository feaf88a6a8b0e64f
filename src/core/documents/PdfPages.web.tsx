import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { getDocument } from 'unpdf/pdfjs'
import { spacing } from '@/core/components/spacing/Spacer'
import type { PdfPagesProps } from './PdfPages'

type Pdf = Awaited<ReturnType<typeof getDocument>['promise']>
type Page = Awaited<ReturnType<Pdf['getPage']>>
type Link = { url: string; rect: [number, number, number, number] }

/** Pages have a higher resolution than the screen, so that they stay sharp when the customer zooms in. */
const SHARPNESS = 2

const pagesOf = (pdf: Pdf) => Promise.all(Array.from({ length: pdf.numPages }, (_, at) => pdf.getPage(at + 1)))

export default function PdfPages({ bytes, title, onShown, onError, onLink }: PdfPagesProps) {
  const [pages, setPages] = useState<Page[]>([])
  const finish = useEffectEvent((found?: Page[]) => {
    setPages(found ?? [])
    return found ? onShown() : onError()
  })

  useEffect(() => {
    let isWanted = true
    // A copy, because the library takes over the bytes that it gets.
    const reading = getDocument({ data: bytes.slice(), useSystemFonts: true })
    reading.promise.then(pagesOf).then(
      (found) => isWanted && finish(found),
      () => isWanted && finish(),
    )
    return () => {
      isWanted = false
      reading.destroy()
    }
  }, [bytes])

  return (
    <div role="document" aria-label={title} tabIndex={0} style={{ position: 'absolute', inset: 0, overflowY: 'auto' }}>
      {pages.map((page) => (
        <Sheet key={page.pageNumber} page={page} onLink={onLink} onError={onError} />
      ))}
    </div>
  )
}

async function draw(page: Page, canvas: HTMLCanvasElement) {
  const scale = (canvas.clientWidth * Math.max(SHARPNESS, devicePixelRatio)) / page.getViewport({ scale: 1 }).width
  const viewport = page.getViewport({ scale })
  canvas.width = viewport.width
  canvas.height = viewport.height
  const [{ items }, notes] = await Promise.all([
    page.getTextContent(),
    page.getAnnotations(),
    page.render({ canvas, viewport }).promise,
  ])
  return {
    text: items.map((item) => ('str' in item ? item.str : '')).join(' '),
    links: (notes as Partial<Link>[]).filter((note): note is Link => !!note.url),
  }
}

/** One page, rendered when it becomes visible. Screen readers get its text. */
function Sheet({ page, onLink, onError }: { page: Page } & Pick<PdfPagesProps, 'onLink' | 'onError'>) {
  const canvas = useRef<HTMLCanvasElement>(null)
  const [content, setContent] = useState<{ text: string; links: Link[] }>()
  const { width, height } = page.getViewport({ scale: 1 })
  const fail = useEffectEvent(onError)

  useEffect(() => {
    const element = canvas.current!
    const watcher = new IntersectionObserver((entries) => {
      if (!entries.some(({ isIntersecting }) => isIntersecting)) return
      watcher.disconnect()
      draw(page, element).then(setContent, () => element.isConnected && fail())
    })
    watcher.observe(element)
    return () => watcher.disconnect()
  }, [page])

  return (
    <div style={{ position: 'relative', marginBottom: spacing.sm }}>
      {/* On a right-to-left page, a canvas would align every letter by its other end. */}
      <canvas
        ref={canvas}
        dir="ltr"
        style={{ display: 'block', width: '100%', aspectRatio: width / height, background: '#fff' }}
      >
        {content?.text}
      </canvas>
      {content?.links.map(({ url, rect: [left, bottom, right, top] }) => (
        <a
          key={`${left} ${top}`}
          href={url}
          aria-label={url}
          onClick={(event) => {
            event.preventDefault()
            onLink(url)
          }}
          style={{
            position: 'absolute',
            left: `${(100 * left) / width}%`,
            bottom: `${(100 * bottom) / height}%`,
            width: `${(100 * (right - left)) / width}%`,
            height: `${(100 * (top - bottom)) / height}%`,
          }}
        />
      ))}
    </div>
  )
}
