import { readFileSync } from 'node:fs'
import { type App, tap } from './app'

const FOLDERS = ['shared', 'onboarding', 'classification', 'coolingOff', 'ipo', 'bundle', 'securedLoan']
type Texts = { [key: string]: Texts }

/**
 * An investor's steps in either language. Texts are given by their keys. `onStep` is called before each page is left.
 */
export function investing(app: App, language: 'en' | 'ar' = 'en', onStep: () => Promise<unknown> | void = () => {}) {
  const tables = FOLDERS.map((folder) =>
    JSON.parse(readFileSync(`src/features/wealth/${folder}/${language}.json`, 'utf8')),
  )
  const text = (key: string) =>
    String(
      tables
        .map((table: Texts) =>
          `codes.wealthOnboarding.${key}`.split('.').reduce<Texts | undefined>((part, name) => part?.[name], table),
        )
        .find(Boolean),
    ).trim()
  const shown = (role: 'radio' | 'checkbox') => app.page.getByRole(role).filter({ visible: true })
  const see = (key: string) => app.see(text(key))
  const press = async (key: string) => {
    await see(key)
    await onStep()
    await tap(app, text(key))
  }
  const choose = (at: number) => shown('radio').nth(at).click()
  const tick = () => shown('checkbox').last().click()

  /** From the second question to the result, with moderate or with high-risk answers. */
  async function answerTheRest({ boldly = false } = {}) {
    for (const at of boldly ? [4, 3, 3] : [2, 1, 1]) {
      await choose(at)
      await press('next')
    }
    for (const at of [0, 1]) await app.page.getByRole('textbox').filter({ visible: true }).nth(at).fill('Marsa')
    await press('next')
    for (const row of [1, 2, 3, 4]) {
      await app.page.getByTestId(`matrix-${row}-1-${boldly || row === 1 ? 2 : 1}`).click()
      if (boldly || row === 1) await app.page.getByTestId(`matrix-${row}-2-0`).click()
      if (row >= 3) await press('next')
    }
    await choose(boldly ? 3 : 1)
    await press('next')
    await choose(boldly ? 2 : 1)
    await tick()
    await press('submit')
  }

  async function answerAll({ boldly = false } = {}) {
    await see('cpra.title.1')
    await choose(boldly ? 3 : 2)
    await press('next')
    await answerTheRest({ boldly })
  }

  return { text, see, press, choose, tick, answerTheRest, answerAll }
}
