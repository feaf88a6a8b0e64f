import { buildConfig } from '@/core/config/buildConfig'

/** The messages that the page sends to the app. */
export const WebViewMassageTypes = { LOADED: 'LOADED', ERROR: 'ERROR', VERIFY: 'VERIFY', CLOSE: 'CLOSE' } as const

type Settings = { siteKey: string; language: string; isEnterprise: boolean }

/** Only the sandbox bank uses this key. It has a check of its own. */
const isSandbox = (siteKey: string) => siteKey === 'sandbox'

/** The origins that the page may load from and open: its own, and the service's. */
export const recaptchaOrigins = [
  buildConfig.RECAPTCHA_DOMAIN.replace(/\/+$/, ''),
  'https://www.google.com',
  'https://recaptcha.google.com',
  'https://www.gstatic.com',
  'https://www.recaptcha.net',
]

/** Encodes a text as a value within a script, whatever it contains. */
const value = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003c')

/** A transparent page that shows the challenge, and posts its result. */
export function recaptchaPage({ siteKey, language, isEnterprise }: Settings): string {
  const service = isSandbox(siteKey) ? buildConfig.RECAPTCHA_DOMAIN : 'https://www.google.com'
  const script = `${service}/recaptcha/${isEnterprise ? 'enterprise' : 'api'}.js?onload=start&render=explicit&hl=${encodeURIComponent(language)}`
  return `<!doctype html>
<html lang="${encodeURIComponent(language)}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body { margin: 0; height: 100%; background: transparent }</style>
<div id="check"></div>
<script>
  let isVerified = false
  function post(type, payload) {
    const message = JSON.stringify({ type, payload })
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message)
    else parent.postMessage(message, '*')
  }
  // The service doesn't report that its challenge was closed: it only hides it.
  function watchChallenge() {
    let wasOpen = false
    new MutationObserver(() => {
      const challenge = document.querySelector('iframe[src*="bframe"]')
      const isOpen = Boolean(challenge) && getComputedStyle(challenge).visibility !== 'hidden'
      if (wasOpen && !isOpen && !isVerified) post('CLOSE')
      wasOpen = isOpen
    }).observe(document.body, { attributes: true, childList: true, subtree: true })
  }
  function start() {
    const service = ${isEnterprise ? 'grecaptcha.enterprise' : 'grecaptcha'}
    const widget = service.render('check', {
      sitekey: ${value(siteKey)},
      size: 'invisible',
      callback: (token) => { isVerified = true; post('VERIFY', token) },
      'expired-callback': () => post('CLOSE'),
      'error-callback': (error) => post('ERROR', error),
    })
    post('LOADED')
    watchChallenge()
    service.execute(widget)
  }
</script>
<script src="${script}" async defer onerror="post('ERROR', 'The check could not be loaded')"></script>
</html>`
}
