import type { BrowserContext, Page } from 'playwright-core'
import type { Bank } from '../sandbox/bank/Bank'

type Taken = { from: object; amount: number; description: string }
type Order = { sentFrom: string; taken: Taken[]; nextPage?: string; isLost?: boolean }

/** The numbers in a text, without separators. */
const numbersIn = (text: string) =>
  new Set((text.match(/\d[\d,]*(?:\.\d+)?/g) ?? []).map((word) => Number(word.replaceAll(',', ''))))

function sumsOf(taken: Taken[]) {
  const sums = new Map<object, number>()
  for (const { from, amount } of taken) sums.set(from, (sums.get(from) ?? 0) + amount)
  return [...sums.values()].map((sum) => Math.round(sum * 100) / 100)
}

/**
 * Checks the sums in a journey. The total that an order debits from an account or a card must be shown on the page
 * whose button sent the order, and on the next page. The returned function lists what is missing. `read` receives the
 * text of each page on which the customer presses something, and of the last one.
 */
export async function watchMoney(context: BrowserContext, page: Page, bank: Bank, read: (text: string) => void) {
  const orders: Order[] = []
  let pressedOn = ''

  const see = (text: string) => {
    read(text)
    for (const order of orders) order.nextPage ??= text
  }
  await context.exposeBinding('pressedOn', (_, text: string) => {
    see(text)
    pressedOn = text
  })
  await context.addInitScript(() => {
    if (top !== self) return
    const page = globalThis as unknown as { pressedOn: (text: string) => void; textOfPage: () => string }
    const fields = () => [...document.querySelectorAll('input')].filter((field) => field.checkVisibility())
    page.textOfPage = () => [document.body.innerText, ...fields().map(({ value }) => value)].join('\n')
    // For a step that takes a code, the sum is on the page before it.
    const rememberPage = () =>
      fields().some((field) => field.autocomplete === 'one-time-code') || page.pressedOn(page.textOfPage())
    for (const way of ['click', 'popstate']) addEventListener(way, rememberPage, { capture: true })
  })
  // Without a response, the app can't show the sum.
  context.on('requestfailed', (request) => {
    if (request.method() !== 'GET' && orders.length) orders.at(-1)!.isLost = true
  })

  const { pay } = bank
  bank.pay = (from, amount, description, category) => {
    const entry = pay(from, amount, description, category)
    // Ignore changes that a test makes directly, and scheduled ones.
    const { stack = '' } = new Error()
    if (!stack.includes('sandbox/answers') || /runDue|topUpIfLow/.test(stack)) return entry
    if (orders.at(-1)?.sentFrom !== pressedOn || orders.at(-1)?.nextPage)
      orders.push({ sentFrom: pressedOn, taken: [] })
    orders.at(-1)!.taken.push({ from, amount, description })
    return entry
  }

  return async () => {
    see(await page.evaluate(() => (globalThis as unknown as { textOfPage: () => string }).textOfPage()))
    return orders.flatMap(({ sentFrom, taken, nextPage = '', isLost }) => {
      // The app doesn't know the total of a charge that it quotes before VAT.
      if (sentFrom.includes('+ VAT')) return []
      const names = taken.map(({ description }) => description).join(', ')
      const places = { 'the page that sent it': sentFrom, ...(!isLost && { 'the page after it': nextPage }) }
      return sumsOf(taken).flatMap((sum) =>
        Object.entries(places)
          .filter(([, text]) => !numbersIn(text).has(sum))
          .map(([place, text]) => `${names} took ${sum}, which ${place} doesn't name:\n${text}`),
      )
    })
  }
}
