import * as journeys from '@/core/app/journeys'
import { registerJourneys } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { servicesFor } from './services'

registerJourneys(Object.values(journeys))
const offered = (...withheld: string[]) =>
  servicesFor((key) => withheld.includes(key)).flatMap(({ services }) => services.map(({ title }) => title))

test.each([
  [ActionKeys.SERVICES_ESTATEMENTS_VIEW, ['eStatements']],
  [ActionKeys.SERVICES_REFERRAL_VIEW, ['referAndEarn']],
  [ActionKeys.CARDS_VIEW, ['cardControl', 'instantCash', 'cardLimit', 'newCard', 'supplementaryCard']],
])('with the restriction key %s, only %j is missing under "More"', (key, missing) => {
  const left = offered(key)
  expect(offered().filter((title) => !left.includes(title))).toEqual(
    missing.map((name) => `moreScreen.services.${name}`),
  )
})
