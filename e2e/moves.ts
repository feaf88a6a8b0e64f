import type { Page } from 'playwright-core'

type Noted = { moves: string[] }

/** Records which visible texts move without any input, from the first page with tabs on. */
export async function watchMoves(page: Page) {
  await page.evaluate(() => {
    const moves: string[] = []
    Object.assign(globalThis, { moves })
    let before = new Map<string, number>()
    const look = () => {
      const now = new Map<string, number>()
      const texts = document.createTreeWalker(document.getElementById('root')!, NodeFilter.SHOW_TEXT)
      while (document.querySelector('[role=tab]') && texts.nextNode()) {
        const text = texts.currentNode.textContent!.trim()
        const { top, height } = texts.currentNode.parentElement!.getBoundingClientRect()
        // If a text appears twice, it isn't clear which one moved.
        if (text && height > 0) now.set(text, now.has(text) ? Number.NaN : top)
      }
      for (const [text, top] of now) {
        const last = before.get(text) ?? top
        if (last < innerHeight && Math.abs(top - last) > 1) moves.push(`${text}: ${last} → ${top}`)
      }
      before = now
      requestAnimationFrame(look)
    }
    look()
  })
  return () => page.evaluate(() => (globalThis as unknown as Noted).moves)
}
