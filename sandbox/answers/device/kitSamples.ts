/** Samples for the kit page's web view, PDF view and upload. */
import { answers, file } from '../../answering'
import { pdf } from '../../media/pdf'
import { media } from '../../media/serveMedia'

media.data(/^kit\/page\.html$/, ({ page }) => {
  // A missing page, text that is not a number and 0 all become page 1. The link then leads to the
  // number after it.
  const number = Number(page) || 1
  // In a React Native web view the button posts through ReactNativeWebView, in a browser frame to
  // the parent window. Messages received are set as textContent, so markup in them shows as plain
  // text.
  const html = `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>Partner</title>
<body style="font:16px system-ui"><h2>Page ${number}</h2><p><a href="?page=${number + 1}">Further</a></p>
<button onclick="window.ReactNativeWebView ? ReactNativeWebView.postMessage('Hello') : parent.postMessage('Hello', '*')">Greet the app</button>
<p id="told"></p><script>addEventListener('message', ({ data }) => (told.textContent = data), true)</script>`
  return file(html, 'text/html')
})

media.data(/^kit\/terms\.pdf$/, () => {
  const clauses = Array.from({ length: 120 }, (_, at) => `${at + 1}. This clause belongs to the sandbox bank.`)
  return file(pdf('Terms and conditions', clauses), 'application/pdf')
})

answers.open('POST', '/kit/upload', [], ({ body }): string =>
  body
    .uploads()
    .map(({ name, type, bytes }) => `${name} (${bytes.length ? type : 'empty'})`)
    .join(', '),
)
