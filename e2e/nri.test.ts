import assert from 'node:assert/strict'
import { test } from 'node:test'
import { nriOf } from '../sandbox/answers/nri/answers'
import { Endpoints } from '../src/core/network/endpoints'
import { signIn, useBrowser } from './app'
import { stepsIn } from './identity'

useBrowser('dist/oza')

async function start(userName: string, language: 'en' | 'ar' = 'en') {
  const app = await signIn(userName, { language, width: language === 'ar' ? 320 : 390 })
  const steps = stepsIn(app, language)
  await steps.find('Open an account in India').scrollIntoViewIfNeeded()
  await steps.tap('Open an account in India')

  /** The partner activates the account, which is shown the next time that the home opens. */
  const activate = async () => {
    app.bank.backOffice.decide('Account in India', 'Activate')
    await steps.tap('View all products')
    await app.back()
    await steps.find('Add as beneficiary').scrollIntoViewIfNeeded()
    await steps.tap('Add as beneficiary')
    const number = `77010${app.bank.customer(userName).facts.cif}`
    await app.page.waitForFunction(
      (value) => [...document.querySelectorAll('input')].some((input) => input.value === value),
      number,
    )
  }
  return { app, ...steps, activate }
}

for (const language of ['en', 'ar'] as const) {
  test(`a form opens an account that can be paid into (${language})`, async () => {
    const { app, tap, see, fill, activate } = await start('kavya', language)
    await see('Your account back home')
    await tap('Get started', 'No, this is my first')
    await tap('Continue')
    await fill({
      'House and street': '12 Temple Road',
      'Town or city': 'Guwahati',
      'PIN code': '781001',
      'Mobile number in India': '9847012345',
    })
    await tap('State', 'Assam', 'Preferred branch', 'Fort, Mumbai')
    await tap('Continue', 'I agree to these details and my identity documents being shared with Vuvudad BK.')
    await tap('Send application')
    await see('Your application is sent')
    await tap('Done')
    await see('Vuvudad BK is reviewing your application.')
    const { keyFactsSent, byForm } = nriOf(app.bank.customer('kavya'))
    assert.deepEqual([keyFactsSent, byForm?.city], [1, 'Mumbai'])
    await activate()
    await app.close()
  })

  test(`an abandoned video call is resumed, and only then succeeds (${language})`, async () => {
    const { app, tap, see, photograph, activate } = await start('arjun', language)
    const inCall = (name: string) => app.page.frameLocator('iframe').getByText(name).click()
    await see('Open my account')
    await tap('Open my account')
    await tap('I’m ready')
    await photograph('First page', 'Last page')
    await tap('Continue')
    await tap('Take a selfie')
    await app.page.waitForFunction(() => document.querySelector('video')?.videoWidth)
    await app.page.getByLabel(language === 'en' ? 'Take the photo' : 'التقط الصورة').click()
    await see('Continue with Vuvudad BK')
    await tap('Continue with Vuvudad BK')
    await inCall('Leave the call')
    await see('Your home screen shows how to continue.')
    await tap('Back to home', 'Resume application', 'Continue with Vuvudad BK')
    // The page's message is shown even if the bank can't be reached.
    await app.page.frameLocator('iframe').getByText('Leave the call').waitFor()
    app.bank.fail(Endpoints.OZA_NRI_PHASE2_ELIGIBILITY, { status: 503 })
    await inCall('Leave the call')
    await see('Your home screen shows how to continue.')
    await tap('Back to home', 'Resume application', 'Continue with Vuvudad BK')
    await inCall('Finish the call')
    await see('Your home screen will show when the account is ready.')
    await tap('Back to home')
    await see('Last checks')
    await activate()
    await app.close()
  })
}

for (const [userName, message, way] of [
  ['anika', 'Please confirm your details first', 'Update my details'],
  ['ishita', 'Please check your Emirates ID and visa', 'Update my documents'],
] as const)
  test(`the checks stop ${userName}`, async () => {
    const { app, tap, see } = await start(userName)
    await tap('Open my account', 'I’m ready')
    await see(message)
    await tap(way)
    await app.page.getByText(message).filter({ visible: true }).waitFor({ state: 'hidden' })
    await app.close()
  })
