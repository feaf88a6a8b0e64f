import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type {
  AlertPreferences,
  Preference,
  updateTransactionAlertPreferences,
} from '../../../src/features/profile/alerts/state'
import type { CommPreferences } from '../../../src/features/profile/communication/state'
import type { CustomerProfile, ProfileChange } from '../../../src/features/profile/details/state'
import type { DocumentKind } from '../../../src/features/profile/docVault/state'
import type { RelationshipManager } from '../../../src/features/profile/relationshipManager/state'
import type { SandboxWatch } from '../../../src/features/profile/watch/connectivity.web.sandbox'
import { answers, assumed, controls, customers, file, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { toPng } from '../../media/drawings'
import { media } from '../../media/serveMedia'
import { vaultOf } from './vault'

/** A customer's contact details and communication preferences. */

export const contactsOf = remember(
  ({ facts, place }: Customer): ProfileChange => ({
    permanentAddress: `Flat ${100 + (place % 800)}, Palm Court`,
    permanentAddressLine2: '12 Garden Street',
    permanentAddressLine4: facts.nationality,
    mailingAddress: `Flat ${200 + (place % 700)}, Marsa Tower`,
    mailingAddressLine2: 'Al Noor Street',
    mailingAddressLine3: facts.city,
    mailingAddressLine4: 'AE',
  }),
)

answers.on('GET', Endpoints.GET_CUSTOMER_PROFILE_DETIALS, [], ({ customer }): CustomerProfile => {
  const { nationality, mobile, email } = customer.facts
  const paper = (kind: DocumentKind) => vaultOf(customer).latest.find(({ docType }) => docType === kind)
  return {
    ...contactsOf(customer),
    nationality,
    email,
    mobileNumber: mobile,
    visaExpiryDate: paper('VISA')?.expiryDate,
    passportIssueDate: paper('PASSPORT')?.issueDate,
    passportExpiryDate: paper('PASSPORT')?.expiryDate,
  }
})

const CHANGEABLE = /^(phoneNumber|secondaryEmail|(permanent|mailing|courier)Address(Line[234])?)$/

answers.on('POST', Endpoints.CUSTOMER_PROFILE_DETAILS_UPDATE, [], ({ customer, body, confirm }): void => {
  const changes = Object.keys(body.all).filter((name) => CHANGEABLE.test(name) || name === 'email')
  body.assumed(...changes.map((name) => `${name}?`), 'otp', 'challengeToken')
  confirm()
  const fields = Object.keys(body.all).filter((name) => CHANGEABLE.test(name))
  Object.assign(contactsOf(customer), Object.fromEntries(fields.map((name) => [name, body.text(name, '')])))
  customer.facts.email = body.text('email', customer.facts.email)
})

answers.on(
  'GET',
  Endpoints.RM_INFO_DETAIL,
  [],
  ({ customer }): RelationshipManager =>
    /GOLD|PRIVATE/.test(customer.facts.segment)
      ? { name: 'Layla Nasser', mobileNumber: '+971500000190', email: 'layla.nasser@velmora.example' }
      : { name: 'Faisal Haroun', email: 'faisal.haroun@velmora.example' },
)

export const communicationOf = remember(
  (_customer: Customer): CommPreferences => ({ channels: { email: true, sms: true, phoneCall: false } }),
)

customers.add(
  { userName: 'dalia', name: 'Dalia Hani Mourad', note: 'Is asked how the bank may reach her; has five devices.' },
  (customer, bank) => {
    Object.assign(communicationOf(customer), { channels: {}, popUp: 1 })
    customer.access.devices = ['Work phone', 'Old phone', 'Tablet', 'Travel phone', 'Kitchen tablet'].map(
      (name, at) => ({
        id: `dalia-${at}`,
        name,
        secret: `never signs in ${at}`,
        registered: bank.clock() - (at + 1) * 60 * DAY,
      }),
    )
  },
)

answers.on(
  'GET',
  Endpoints.GET_COMM_PREFERENCE,
  [],
  ({ customer }): CommPreferences => assumed(communicationOf(customer)),
)

answers.on('POST', Endpoints.SAVE_COMM_PREFERENCE, [], ({ customer, body }): void => {
  body.assumed('channels')
  const channels = { ...communicationOf(customer).channels, ...body.record('channels').all }
  Object.assign(communicationOf(customer), { channels, popUp: undefined })
})

type Alerts = { creditThreshold: number; debitThreshold: number; preferences: Preference[] }

export const alertsOf = remember(
  (_customer: Customer): Alerts => ({
    creditThreshold: 100,
    debitThreshold: 50,
    preferences: ['SMS', 'EMAIL'].flatMap((channel) =>
      ['CREDITTXN', 'DEBITTXN', 'SALCREDITTXN'].map((kind) => ({
        groupId: `${kind}_${channel}`,
        channel,
        enabled: channel === 'SMS',
        // the app must send back every field of the item, including this one
        lastChangedBy: null,
      })),
    ),
  }),
)

answers.on('GET', Endpoints.TRANSACTION_ALERTS_PREFERENCES, [], ({ customer }): AlertPreferences => alertsOf(customer))

answers.on(
  'PUT',
  Endpoints.UPDATE_TRANSACTION_ALERTS_PREFERENCES,
  [],
  ({ customer, body }): ResponseOf<typeof updateTransactionAlertPreferences> => {
    body.only('creditThreshold', 'debitThreshold', 'preferences')
    const alerts = alertsOf(customer)
    Object.assign(alerts, {
      creditThreshold: body.number('creditThreshold'),
      debitThreshold: body.number('debitThreshold'),
    })
    for (const change of body.list('preferences')) {
      change.only('groupId', 'channel', 'enabled', 'lastChangedBy?')
      if (!('lastChangedBy' in change.all)) refuse('INVALID_REQUEST', 'A preference did not come back whole.')
      for (const item of alerts.preferences)
        if (item.groupId === change.text('groupId')) item.enabled = change.flag('enabled')
    }
    return { status: 'success' }
  },
)

// The watch that the browser is paired with

const watch = controls.choice('Watch', ['None', 'Paired', 'Paired, without the app'])
export const sentToWatch = remember((_bank: Bank): unknown[] => [])

controls.show('Sent to the watch', (bank) => sentToWatch(bank).map((record) => ({ text: JSON.stringify(record) })))

answers.open(
  'GET',
  '/sandbox/watch',
  [],
  ({ bank }): SandboxWatch => ({ isPaired: watch(bank) !== 'None', hasApp: watch(bank) === 'Paired' }),
)
answers.open('POST', '/sandbox/watch', [], ({ bank, body }): void => void sentToWatch(bank).push(body.all))

/** Dark enough for white text on top. */
const widget = `<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="220"><rect width="1000" height="220" fill="#23272F"/><circle cx="940" cy="110" r="190" fill="#343B48"/></svg>`
media.data(/^channel\/app_watch\/Widget\//, () => file(Buffer.from(toPng(widget)), 'image/png'))
