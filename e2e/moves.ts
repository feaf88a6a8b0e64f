import type { Page } from 'playwright-core'

type Noted = { moves: string[] }
type LayoutShift = PerformanceEntry & {
  hadRecentInput: boolean
  sources: { node?: Node; previousRect: DOMRect; currentRect: DOMRect }[]
}

/**
 * Records which controls move by themselves: by more than half of the smallest control, and later than half a second
 * after an input.
 */
export async function watchMoves(page: Page) {
  await page.evaluate(() => {
    const moves: string[] = []
    Object.assign(globalThis, { moves })
    const controls =
      'a, button, input, [role=button], [role=link], [role=radio], [role=checkbox], [role=tab], [role=switch]'
    const isVisible = ({ width, height }: DOMRect) => width * height > 0
    new PerformanceObserver((list) => {
      for (const { hadRecentInput, sources } of list.getEntries() as LayoutShift[])
        for (const { node, previousRect: from, currentRect: to } of hadRecentInput ? [] : sources) {
          const element = node instanceof HTMLElement ? node : node?.parentElement
          const hasControl = element?.closest(controls) ?? element?.querySelector(controls)
          if (hasControl && isVisible(from) && isVisible(to) && Math.abs(to.top - from.top) > 12)
            moves.push(`${element?.innerText.replace(/\s+/g, ' ').slice(0, 60)}: ${from.top} → ${to.top}`)
        }
    }).observe({ type: 'layout-shift', buffered: true })
  })
  return () => page.evaluate(() => (globalThis as unknown as Noted).moves)
}
