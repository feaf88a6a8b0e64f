import { readMarkup } from './markup'

const texts = (html: string, own?: string[]) =>
  readMarkup(html, own).map(({ tag, runs }) => [tag, runs.map(({ text }) => text).join('')])

test("an offer's own elements are paragraphs of their own", () => {
  expect(texts('<t1>Up to AED 50,000</t1><t>at <b>0 %</b></t>', ['t', 't1'])).toEqual([
    ['t1', 'Up to AED 50,000'],
    ['t', 'at 0 %'],
  ])
})

test('paragraphs, lines and lists are separate, and marks only apply to their own words', () => {
  expect(texts('<p>One<br>two</p>\n<ul><li>Tea</li><li>Milk &amp; sugar</li></ul>end')).toEqual([
    ['p', 'One\ntwo'],
    ['li', '• Tea'],
    ['li', '• Milk & sugar'],
    ['', 'end'],
  ])
  expect(readMarkup('a <b>b <i>c</i></b> d')[0]?.runs).toEqual([
    { text: 'a ' },
    { text: 'b ', bold: true },
    { text: 'c', bold: true, italic: true },
    { text: ' d' },
  ])
})

test('scripts are not shown and links lead only to web, mail and telephone addresses', () => {
  const [block] = readMarkup(
    '<script>alert(1)</script><a href="https://velmora.example">web</a> <a href="javascript:alert(1)">trap</a>',
  )
  expect(block?.runs).toEqual([{ text: 'web', link: 'https://velmora.example' }, { text: ' ' }, { text: 'trap' }])
})
