import { Endpoints } from '@/core/network/endpoints'
import { readSources } from '../scripts/sources'
import { answers } from './answering'
import { createBank } from './bank/Bank'
import type { EndpointName } from './bank/failures'
import { faults } from './bank/faults'
import { holdsData } from './media/serveMedia'
import './server'

test('the bank loads every feature without a fault', () => {
  createBank()
  expect(faults).toEqual([])
})

function hasHandler(name: EndpointName, method?: string) {
  const path = Endpoints[name]
  // a path without a leading slash is a file on the content server
  if (typeof path === 'string' && !path.startsWith('/')) return holdsData(path.split('?')[0]!)
  return answers.all.some((one) => one.name === name && (!method || one.method === method))
}

test('the bank has a handler for every endpoint that the app calls', () => {
  const calls = /(?:\b(get|post|put)\(\s*(?:fillPath\(\s*)?)?\bEndpoints\.(\w+)/g
  const comments = /^\s*(\/\/|\/?\*).*/gm
  const unanswered = readSources('src').flatMap(({ path, text }) =>
    [...text.replace(comments, '').matchAll(calls)]
      .filter(([, method, name]) => !hasHandler(name as EndpointName, method?.toUpperCase()))
      .map(([, method = 'any', name]) => `${name} (${method}) in ${path}`),
  )
  expect(unanswered).toEqual([])
})
