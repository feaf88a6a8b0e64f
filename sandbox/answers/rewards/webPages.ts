/** The bank's offers and referral pages, and the loyalty partner's. */
import { file } from '../../answering'
import { media } from '../../media/serveMedia'

function site(path: RegExp, title: string, topics: Record<string, string>) {
  media.data(path, ({ topic = '' }) => {
    const links = Object.keys(topics).map((name) => `<p><a href="?topic=${encodeURIComponent(name)}">${name}</a></p>`)
    const body = Object.hasOwn(topics, topic)
      ? `<h2>${topic}</h2><p>${topics[topic]}</p>`
      : `<h2>${title}</h2>${links.join('')}`
    return file(
      `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>
  body { font: 16px/1.5 system-ui; margin: 24px; color: #313131 }
  a { display: block; padding: 16px; border: 1px solid #ddd; border-radius: 12px; color: inherit; text-decoration: none }
</style>
<body>${body}`,
      'text/html',
    )
  })
}

site(/^web\/offers\.html$/, 'This month’s offers', {
  'Dining at Zaytoun Kitchen': 'Save 20% from Monday to Thursday when you pay by card.',
  'Online at Layan Mall': 'Earn double Orvana points on every order.',
})
site(/^web\/refer\.html$/, 'Refer and earn', {
  'What you earn': 'AED 100 for each friend who opens and funds an account.',
  'Whom you can refer': 'Anybody with a UAE mobile number who is not a customer yet.',
})
site(/^web\/smiles\/fm\/customer\.html$/, 'Welcome to Smiles', {
  'Your balance': 'You have 3,250 Smiles.',
})
