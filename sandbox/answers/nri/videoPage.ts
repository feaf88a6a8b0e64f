/*
 * Serves the simulated page for the video call, together with the pictures of the screens around
 * it. Finishing the call posts its id, taken from the page's address, to the sandbox and then
 * tells the app to close the page. Leaving or losing the connection only tells the app, so the
 * application stays open and can be resumed. Every ten seconds the page also reports that it is
 * still active.
 */
import { file } from '../../answering'
import { toPng } from '../../media/drawings'
import { emblem } from '../../media/emblem'
import { media } from '../../media/serveMedia'

/**
 * The redirect address in answers.ts and the pattern that serves the page are both built from this
 * path, so they stay in step.
 */
export const VIDEO_PAGE = 'partner/video-kyc.html'
/**
 * The page puts /partner before this path when it posts, while the answer is registered without
 * it.
 */
export const CALL_ENDED = '/video-kyc/ended'

/**
 * Simulates the partner's page. On a phone the app injects a script that forwards its events; in a browser it can't.
 */
const page = `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>Vuvudad BK</title><style>
  body{margin:0;padding:24px;font:16px/1.5 sans-serif;color:#1b1818}
  div{padding:72px 16px;border-radius:16px;background:#3b1f5e;color:#fff;text-align:center}
  button{display:block;width:100%;margin-top:12px;padding:14px;border:1px solid #3b1f5e;border-radius:12px;background:#fff;color:#3b1f5e;font:inherit}
</style><h2>Vuvudad BK</h2><div>Here the partner bank's officer would see you. Choose how the call ends.</div>
<button onclick="finish()">Finish the call</button>
<button onclick="tell('vkyc-exit', 3)">Leave the call</button>
<button onclick="tell('vkyc-error', 2)">Lose the connection</button>
<script>
  const tell = (event, message) => window.ReactNativeWebView ? dispatchEvent(new Event(event)) : parent.postMessage(message, '*')
  const finish = () => fetch('/partner${CALL_ENDED}', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ call: new URLSearchParams(location.search).get('call') }),
  }).then(() => tell('vkyc-exit', 3), () => tell('vkyc-error', 2))
  setInterval(() => tell('vkyc-active', 4), 10000)
</script></html>`

media.data(new RegExp(`^${VIDEO_PAGE}$`), () => file(page, 'text/html'))

const logo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 160" width="640" height="160" fill="#3b1f5e">
  <circle cx="80" cy="80" r="64"/><path d="M48 52l32 64 32-64" fill="none" stroke="#fff" stroke-width="14" stroke-linejoin="round"/>
  <text x="168" y="104" font-size="72" font-weight="600">Vuvudad BK</text></svg>`

// The logo is requested as a PNG, so the drawing is converted first. The passport icon below is
// served as SVG, as its name says.
media.data(/nra\/dariruz_bank_logo\.png$/, () => file(toPng(logo), 'image/png'))

const passport = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 52 52"><circle cx="26" cy="26" r="20" fill="#e2f1fc"/>
  <path transform="translate(14 14)" d="M5 2.5h14v19H5ZM12 13.5a3.5 3.5 0 1 0 0-7a3.5 3.5 0 0 0 0 7M8.5 10h7M9 17.5h6" fill="none" stroke="#1a4298" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></svg>`

// The pattern is tied only to the end of the path, so the icon is found in whichever folder the
// app looks.
media.data(/passport-upload-icon\.svg$/, () => file(passport, 'image/svg+xml'))
media.data(/img-selfie-capture\.svg$/, () => emblem('take-a-picture'))
media.data(/img-prekyc-bank\.svg$/, () => emblem('kyc'))
