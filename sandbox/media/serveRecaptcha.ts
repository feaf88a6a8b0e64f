import { File } from '../answering'
import type { Incoming, Reply } from '../http/types'

const words = {
  en: { question: 'Are you a person?', answer: 'I’m not a robot', close: 'Close' },
  ar: { question: 'هل أنت إنسان؟', answer: 'أنا لست روبوتاً', close: 'إغلاق' },
}

/** The sandbox bank's own captcha, with the API of the real one. */
const script = (language: 'en' | 'ar', onload: string) => `(() => {
  const words = ${JSON.stringify(words[language])}
  let options
  const service = {
    render: (_, given) => { options = given; return 0 },
    execute: () => {
      const sheet = document.createElement('div')
      sheet.dir = '${language === 'ar' ? 'rtl' : 'ltr'}'
      sheet.style = 'position:fixed;inset:0;display:grid;place-items:center;background:rgba(1,1,1,.4);font:16px system-ui'
      sheet.innerHTML = '<div role="dialog" style="background:#fff;border-radius:16px;padding:24px;display:grid;gap:16px;width:260px"><strong></strong><button></button><button></button></div>'
      const [title, answer, close] = sheet.querySelectorAll('strong, button')
      title.textContent = words.question
      answer.textContent = words.answer
      close.textContent = words.close
      for (const button of [answer, close]) button.style = 'font:inherit;min-height:44px;border:1px solid #aaa;border-radius:8px;background:#fff'
      answer.onclick = () => { sheet.remove(); options.callback('sandbox-' + Date.now()) }
      close.onclick = () => { sheet.remove(); options['expired-callback']() }
      document.body.append(sheet)
    },
  }
  window.grecaptcha = { ...service, enterprise: service }
  window[${JSON.stringify(onload)}]?.()
})()`

export function serveRecaptcha({ url }: Incoming): Reply | undefined {
  if (!/^\/recaptcha\/(api|enterprise)\.js$/.test(url.pathname)) return undefined
  const language = url.searchParams.get('hl') === 'ar' ? 'ar' : 'en'
  return { status: 200, file: new File(script(language, url.searchParams.get('onload') ?? ''), 'text/javascript') }
}
