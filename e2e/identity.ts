import { readSources } from '../scripts/sources'
import { type App, choosePicture } from './app'

type Texts = { [key: string]: string | Texts }
const entriesOf = (texts: Texts, before = ''): [string, string][] =>
  Object.entries(texts).flatMap(([key, value]): [string, string][] =>
    typeof value === 'string' ? [[before + key, value]] : entriesOf(value, `${before}${key}.`),
  )
const textsIn = (language: string) =>
  readSources('src', new RegExp(`(^|/)${language}\\.json$`)).flatMap(({ text }) => entriesOf(JSON.parse(text)))
const english = textsIn('en')
const arabic = new Map(textsIn('ar'))

/** The steps of the identity journeys. They are given in English and found in the app's language. */
export function stepsIn({ page }: App, language: 'en' | 'ar') {
  function wordsFor(text: string) {
    const inArabic =
      language === 'ar' ? english.flatMap(([key, words]) => (words === text ? (arabic.get(key) ?? []) : [])) : []
    return new RegExp(`^(${[text, ...inArabic].map((words) => words.replace(/[.*+?^$()|[\]\\]/g, '\\$&')).join('|')})$`)
  }
  const find = (text: string) => page.getByText(wordsFor(text)).filter({ visible: true }).last()
  const see = (text: string) => find(text).waitFor()
  async function tap(...texts: string[]) {
    for (const text of texts) {
      await find(text).click()
    }
  }
  async function fill(values: Record<string, string>) {
    for (const [label, value] of Object.entries(values))
      await page.getByLabel(wordsFor(label)).filter({ visible: true }).last().fill(value)
  }
  async function photograph(...places: string[]) {
    for (const place of places) {
      await tap(place)
      await choosePicture(page)
    }
  }
  async function sendDocument(heading: string, ...sides: string[]) {
    await see(heading)
    await photograph(...(sides.length ? sides : ['Your document']))
    await tap('Continue')
  }
  return {
    find,
    see,
    tap,
    fill,
    photograph,
    sendDocument,
    sendCard: (heading: string) => sendDocument(heading, 'Front side', 'Back side'),
    showFace: () => tap('I agree to my face being checked with the identity authority.', 'Start face check'),
  }
}
