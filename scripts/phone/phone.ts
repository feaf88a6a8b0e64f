/**
 * Runs the iPhone's bundle (after `npm test -- ios`) in Node: without what the script engine of phones lacks, over a
 * native side of our own, against a sandbox bank of its own.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import vm from 'node:vm'
import { startBank } from '../../sandbox/server'
import loadSettings from '../../settings/load'
import type { DevTools } from '../../src/core/app/dev/devTools'
import { installNativeSide, type View, viewsIn } from './nativeSide'

const FOLDER = 'dist/ios/_expo/static/js/ios'
const settled = new URL(loadSettings().API_URL!).origin
const PATIENCE = 30_000

/** Takes away what Node has and phones have not. They read ISO dates alone. */
const POORER = `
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
const textOf = (view: View): string => (view.props.text ?? '') + view.children.map(textOf).join('')

export type Phone = Awaited<ReturnType<typeof openPhone>>

/** The phone of a customer who has been here before. `problems` are what a phone would have told nobody. */
export async function openPhone(language: 'en' | 'ar') {
  const { url: bank } = await startBank({ port: 0 })
  const problems: string[] = []
  const request: typeof fetch = (address, init) => {
    const url = String(address)
    if (!url.startsWith(settled)) problems.push(`The app asks ${url}, which is none of the bank's addresses.`)
    return fetch(url.replace(settled, bank), init)
  }
  const setup = { lang: language, selected: true, notificationPermissionToBeDisplayed: false }
  const world = vm.createContext({
    ...{ console, setTimeout, clearTimeout, setInterval, clearInterval, TextEncoder, TextDecoder, atob, btoa },
  })
  const phone = installNativeSide(world, {
    isArabic: language === 'ar',
    stored: { 'persist:root': JSON.stringify({ app: JSON.stringify({ setup }) }) },
    secrets: { firstTime: 'false' },
    request,
    onProblem: (problem) => problems.push(problem),
  })
  for (const event of ['uncaughtException', 'unhandledRejection'] as const)
    process.on(event, (error: Error) => problems.push(error?.stack ?? String(error)))

  vm.runInContext(POORER, world)
  const file = join(FOLDER, readdirSync(FOLDER).find((name) => name.endsWith('.js'))!)
  vm.runInContext(readFileSync(file, 'utf8'), world, { filename: 'app.js' })
  world.fetch = request
  world.RN$AppRegistry.runApplication('main', { rootTag: 11, initialProps: {}, fabric: true })

  /** The screen in front, with whatever lies over it. */
  const front = () => {
    const views = viewsIn(phone.board.views)
    const screens = views.find(({ name }) => name === 'RNSScreenContainer')?.children ?? []
    return viewsIn(screens.slice(-1))
  }
  const texts = () => viewsIn(phone.board.views).flatMap(({ props }) => props.text ?? [])
  async function until<Found>(look: () => Found | undefined | false, wanted: string) {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(10)) {
      const found = look()
      if (found) return found
    }
    throw new Error(`${wanted} does not come. There is: ${texts().join(' | ')}`)
  }
  const find = (name: string) =>
    until(
      () =>
        viewsIn(phone.board.views).findLast(
          (view) =>
            view.props.accessibilityLabel === name || (view.props.onClick !== undefined && textOf(view) === name),
        ),
      name,
    )
  return {
    problems,
    phone,
    front,
    texts,
    tools: () => world.devTools as DevTools,
    see: (text: string) => until(() => texts().some((one) => one.includes(text)), text),
    press: async (name: string) => phone.board.fire(await find(name), 'topClick'),
    type: async (name: string, text: string) =>
      phone.board.fire(await find(name), 'topChange', { text, eventCount: 1 }),
    /** Until nothing is drawn or awaited any more. */
    async settle() {
      const isBusy = () => phone.waiting > 0 || Date.now() - phone.board.changedAt < 50
      for (const end = Date.now() + 3000; Date.now() < end && isBusy(); ) await wait(10)
    },
  }
}
