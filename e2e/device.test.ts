import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { DevTools } from '../src/core/app/dev/devTools'
import { openApp, useBrowser } from './app'

declare const devTools: DevTools

useBrowser()

async function openKit(section: string) {
  const app = await openApp()
  await app.page.waitForFunction(() => 'devTools' in globalThis && devTools.getCurrentRoute())
  await app.page.evaluate((name) => devTools.open('Kit', { section: name }), section)
  return app
}

test('both sides of a document are uploaded, and a PDF is rendered and saved', async () => {
  const app = await openKit('documents')
  await app.press('Edit')
  for (const [at, side] of ['Front side', 'Back side'].entries()) {
    await app.press(side)
    await app.press('Take a photo')
    await app.press('Take the photo')
    await app.page.getByText('Retake').nth(at).waitFor()
  }
  await app.press('Continue')
  await app.see('The bank got photo.jpg (image/jpeg), photo.jpg (image/jpeg)')

  await app.page.getByRole('document', { name: 'Document' }).scrollIntoViewIfNeeded()
  await app.page.locator('canvas', { hasText: '1. This clause' }).first().waitFor()
  const [saved] = await Promise.all([app.page.waitForEvent('download'), app.press('downloadDocument')])
  assert.match(saved.suggestedFilename(), /^Terms_[\d-]+\.pdf$/)
  await app.close()
})

test('a pin can be pressed without map tiles, and a partner’s page sends messages and goes back', async () => {
  const app = await openKit('device')
  await app.press('Gold Souk')
  await app.see('Gold Souk')

  const partner = app.page.frameLocator('iframe[title=Partner]')
  await partner.getByText('Hello from the app').waitFor()
  await partner.getByText('Further').press('Enter')
  await partner.getByText('Page 2').waitFor()
  await partner.getByText('Greet the app').press('Enter')
  await app.see(/^Hello$/)
  await app.press('Previous page')
  await app.page.getByRole('button', { name: 'Next page', disabled: false }).waitFor()
  await app.close()
})
