import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { DevTools } from '../src/core/app/dev/devTools'
import arFeedback from '../src/core/feedback/ar.json'
import enFeedback from '../src/core/feedback/en.json'
import arGates from '../src/core/gates/ar.json'
import enGates from '../src/core/gates/en.json'
import arCodes from '../src/core/i18n/ar.json'
import enCodes from '../src/core/i18n/en.json'
import { Endpoints } from '../src/core/network/endpoints'
import { openApp, signIn, useBrowser } from './app'

declare const devTools: DevTools

useBrowser()

const languages = {
  en: { ...enGates, ...enFeedback, ...enCodes.codes, appNames: enCodes.appNames },
  ar: { ...arGates, ...arFeedback, ...arCodes.codes, appNames: arCodes.appNames },
}

const devToolsReady = (page: Page) => page.waitForFunction(() => 'devTools' in globalThis)

for (const language of ['en', 'ar'] as const) {
  const texts = languages[language]

  test(`the app starts in the phone's language and is blocked without a network, during maintenance and when it is outdated (${language})`, async () => {
    // No language has been selected yet.
    const { page, bank, context, press, see, checkAccessibility, close } = await openApp({
      language,
      setup: { lang: '' },
    })
    const firstScreen = page.getByRole('button', { name: language === 'ar' ? 'تسجيل الدخول' : 'Log in' })
    await firstScreen.waitFor()
    const direction = await page.evaluate(() => getComputedStyle(document.documentElement).direction)
    assert.equal(direction, language === 'ar' ? 'rtl' : 'ltr')

    await devToolsReady(page)
    await context.setOffline(true)
    await see(texts.networkInfo.title)
    await checkAccessibility()
    await press(texts.networkInfo.refresh)
    await see(texts.networkInfo.errorMessage)
    await context.setOffline(false)
    await press(texts.networkInfo.refresh)
    await firstScreen.waitFor()

    bank.maintenance = { severity: 'WARNING', message: 'Back at 6:00' }
    await page.reload()
    await see('Back at 6:00')
    await checkAccessibility()
    assert.equal(await firstScreen.count(), 0)
    bank.maintenance = null
    await page.reload()
    await firstScreen.waitFor()
    await devToolsReady(page)

    await page.evaluate(() => {
      devTools.remoteValues.force_update_required = 'true'
      devTools.remoteValues.force_update_current_version = '999'
      devTools.remoteValues.force_update_store_url = 'https://store.example/app'
      devTools.store.dispatch({ type: 'CHECK_APP_UPDATE' })
    })
    await see(texts.appUpdate.weHaveUpdated)
    await checkAccessibility()
    const store = context.waitForEvent('request', (request) => request.url() === 'https://store.example/app')
    await press(texts.appUpdate.button)
    await store
    await page.evaluate(() => devTools.goBackToPreviousRoute())
    await see(texts.appUpdate.weHaveUpdated)
    await page.evaluate(() => {
      devTools.remoteValues.force_update_required = 'false'
      devTools.store.dispatch({ type: 'CHECK_APP_UPDATE' })
    })
    await page.getByText(texts.appUpdate.weHaveUpdated).waitFor({ state: 'detached' })
    await close()
  })

  test(`a suspended customer sees a failed request and the suspension, and is asked for feedback (${language})`, async () => {
    const { page, bank, press, see, checkAccessibility, close } = await signIn('samir', { language })
    const { tile, modal } = texts.suspendedInfo
    await see(tile.title)
    await devToolsReady(page)

    bank.fail(Endpoints.GET_MOBILE_NUMBER, { errorCode: 'CS-5000', message: 'SQL error' }, 99)
    const sendRequest = () => page.evaluate(() => devTools.store.dispatch({ type: 'REQUEST_MOBILE_NUMBER' }))
    await sendRequest()
    const banner = page.getByRole('alert').filter({ hasText: texts.apiCodes['CS-5000'] })
    await banner.waitFor()
    await checkAccessibility()
    // The banner closes automatically after 5 seconds, which may be before a busy browser hears the press.
    const closeBanner = async (tries: number): Promise<void> => {
      try {
        await banner.getByRole('button').click({ timeout: 6000 })
      } catch (error) {
        if (tries === 1) throw error
        await sendRequest()
        await closeBanner(tries - 1)
      }
    }
    await closeBanner(5)
    await banner.waitFor({ state: 'detached' })

    const sheet = page.getByRole('dialog')
    await press(tile.title)
    await sheet.getByText(modal.steps.step3).waitFor()
    await checkAccessibility()
    await press(modal.bottomCta)
    await sheet.waitFor({ state: 'detached' })

    await page.evaluate(() =>
      devTools.store.dispatch({
        type: 'REQUEST_FEEDBACK_SETTINGS',
        payload: { settingKey: 'billPayments', feedbackId: 'bill' },
      }),
    )
    const { feedback } = texts
    await see(feedback.question.replace('{{brand}}', texts.appNames.velmora))
    await checkAccessibility()
    await page.getByRole('radio', { name: feedback.ratings[2], exact: true }).click()
    await page.getByLabel(feedback.commentLabel).fill('Too many steps')
    await checkAccessibility()
    await press(feedback.submit)
    await sheet.getByRole('button', { name: feedback.close }).last().click()
    await sheet.waitFor({ state: 'detached' })
    assert.equal(JSON.parse(bank.find('samir')!.settings.billPayments!).count, 2)
    await close()
  })
}

test('the maintenance page also stays when a signed-in customer returns a second time, and the session ends', async () => {
  const { bank, see, leave, comeBack, close } = await signIn('sara')
  await see('Welcome back')
  bank.maintenance = { severity: 'WARNING', message: 'Back at 6:00' }
  // The app is visible until the bank has responded.
  for (const page of ['Welcome back', 'Forgot password?']) {
    bank.delay('REQUEST_MAINTENANCE_CHECK', 1500)
    await leave()
    await comeBack()
    await see(page)
    await see('Back at 6:00')
  }
  await close()
})
