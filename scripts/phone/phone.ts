/**
 * Runs a phone's bundle (after `npm test -- phones`) in Node, without the features that the phone's script engine
 * lacks, with a simulated native side and its own sandbox bank.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import vm from 'node:vm'
import { startBank } from '../../sandbox/server'
import loadSettings from '../../settings/load'
import type { DevTools } from '../../src/core/app/dev/devTools'
import { declaredPermissions } from './android'
import { createLayout, insets } from './layout'
import { installNativeSide } from './nativeSide'
import { textOf, type View, viewsIn } from './views'

export type Platform = 'ios' | 'android'
const configuredOrigin = new URL(loadSettings().API_URL!).origin
const TIMEOUT = 30_000
const sizes = { ios: { width: 390, height: 844 }, android: { width: 360, height: 800 } }

/** Removes what Node has and phones lack. Their `Date` parses only ISO dates. */
const REMOVE_UNSUPPORTED = `
  globalThis.window = globalThis.self = globalThis.global = globalThis
  for (const [owner, ...names] of [
    [globalThis, 'Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly'],
    [Array, 'fromAsync'], [Array.prototype, 'toSorted'], [Object, 'groupBy'], [Map, 'groupBy'],
    [Promise, 'try', 'withResolvers'], [Uint8Array, 'fromBase64', 'fromHex'], [Uint8Array.prototype, 'toBase64', 'toHex'],
    [Intl, ...Object.getOwnPropertyNames(Intl).filter((name) => !/^(Collator|DateTimeFormat|NumberFormat)$/.test(name))],
  ]) for (const name of names) delete owner[name]
  const iso = /^\\d{4}(-\\d\\d(-\\d\\d(T\\d\\d:\\d\\d(:\\d\\d(\\.\\d+)?)?(Z|[+-]\\d\\d:\\d\\d)?)?)?)?$/
  Date = class extends Date {
    static parse = (text) => (iso.test(text) ? super.parse(text) : NaN)
    constructor(...given) {
      super(...(given.length === 1 && typeof given[0] === 'string' ? [Date.parse(given[0])] : given))
    }
  }
`

const wait = (time: number) => new Promise((done) => setTimeout(done, time))

/** Starts the app on the phone of a returning customer. `problems` collects everything that goes wrong. */
export async function openPhone(platform: Platform, language: 'en' | 'ar') {
  const { url: bank } = await startBank({ port: 0 })
  const problems: string[] = []
  // The bank reports requests without a handler, and orders with missing or unknown fields, by console.error.
  console.error = (...words: unknown[]) => problems.push(words.join(' ').trim())
  const bankUrl = (address: string) => address.replace(configuredOrigin, bank)
  const request: typeof fetch = (address, init) => {
    const url = String(address)
    if (!url.startsWith(configuredOrigin)) problems.push(`It asks ${url}, which is no address of the bank.`)
    // Node refuses the phone's own kind of signal.
    return fetch(bankUrl(url), { ...init, signal: undefined })
  }
  const setup = { lang: language, selected: true, notificationPermissionToBeDisplayed: false }
  const world = vm.createContext({
    console: Object.fromEntries(Object.keys(console).map((name) => [name, () => undefined])),
    ...{ setTimeout, clearTimeout, setInterval, clearInterval, TextEncoder, TextDecoder, atob, btoa },
  })
  const phone = installNativeSide(world, {
    permissions: platform === 'android' ? declaredPermissions() : undefined,
    isArabic: language === 'ar',
    layout: await createLayout(sizes[platform], language === 'ar'),
    stored: { 'persist:root': JSON.stringify({ app: JSON.stringify({ setup }) }) },
    secrets: { firstTime: 'false' },
    request,
    onProblem: (problem) => problems.push(problem),
  })
  for (const event of ['uncaughtException', 'unhandledRejection'])
    process.on(event, (error) => problems.push([error?.cause, error?.stack ?? error].filter(Boolean).join('\n')))

  vm.runInContext(REMOVE_UNSUPPORTED, world)
  const folder = `dist/phones/_expo/static/js/${platform}`
  const file = readdirSync(folder).find((name) => name.endsWith('.js'))!
  vm.runInContext(readFileSync(join(folder, file), 'utf8'), world, { filename: 'app.js' })
  world.fetch = request
  let rootTag = 11
  const render = () => world.RN$AppRegistry.runApplication('main', { rootTag, initialProps: {}, fabric: true })
  render()

  const views = () => viewsIn(phone.board.views)
  const topScreen = () =>
    viewsIn(
      views()
        .find(({ name }) => name === 'RNSScreenContainer')
        ?.children.slice(-1) ?? [],
    )
  const texts = (among = views()) => among.flatMap(({ props }) => props.text ?? [])
  async function until<Found>(look: () => Found | undefined | false, expected: string) {
    for (const end = Date.now() + TIMEOUT; Date.now() < end; await wait(10)) {
      const found = look()
      if (found) return found
    }
    throw new Error(`"${expected}" does not come. There is: ${texts().join(' | ')}`)
  }
  const carries = ({ props }: View, name: string) =>
    [props.accessibilityLabel, props.textContentType, props.autoComplete].includes(name)
  /** Matches the whole text, or the first line of a row. */
  const reads = (view: View, name: string) => textOf(view) === name || texts(viewsIn([view]))[0] === name
  const find = (name: string) =>
    until(
      () => views().findLast((view) => carries(view, name) || (view.props.onClick !== undefined && reads(view, name))),
      name,
    )
  return {
    problems,
    bankUrl,
    until,
    tools: () => until(() => world.devTools as DevTools | undefined, 'devTools'),
    see: (text: string) => until(() => texts().some((one) => one.includes(text)), text),
    press: async (name: string) => phone.board.fire(await find(name), 'topClick'),
    /** Enters text into the field with this label or content type. */
    type: async (name: string, text: string) =>
      phone.board.fire(await find(name), 'topChange', { text, eventCount: 1 }),
    /** Android has destroyed the app's window and opens a new one while the scripts keep running. */
    renderInNewWindow() {
      world.RN$stopSurface(rootTag)
      rootTag += 10
      render()
    },
    /** Waits until there is text and nothing changes any more, for up to three seconds. */
    async settle() {
      let seen = 0
      // Counted rather than timed, as a busy machine may take a long time for one turn.
      for (let calm = 0, end = Date.now() + 3000; Date.now() < end && calm < 5; await wait(10)) {
        const isBusy = phone.waiting > 0 || phone.board.changedAt !== seen || !texts(topScreen()).length
        calm = isBusy ? 0 : calm + 1
        seen = phone.board.changedAt
      }
    },
    placed: () => phone.board.placed,
    /** The top screen: its texts, the colour of its top edge, and the style of the status bar. */
    look() {
      const parts = topScreen()
      const end = parts.findIndex(
        ({ name, props }) => name === 'RNCSafeAreaView' || props.paddingTop >= insets.top || props.text,
      )
      const background = parts
        .slice(0, end + 1)
        .flatMap(({ props }) => props.backgroundColor ?? [])
        .at(-1)
      return { texts: texts(parts), background: background as number | undefined, statusBar: phone.statusBar }
    },
  }
}

export type Phone = Awaited<ReturnType<typeof openPhone>>
