/*
 * Keeps two things in a customer's access record: the devices registered for biometric sign-in,
 * and one push token with its device. The two are independent, so removing a device leaves the
 * token in place, and clearing the token leaves the devices. Registration keeps a device with a
 * single customer, which means it may also change the records of others.
 */
import { Endpoints } from '../../src/core/network/endpoints'
import type { RegisteredDevice } from '../../src/features/profile/devices/state'
import { answers, assumed, refuse, type Unread } from '../answering'
import { readPassword } from './access'

/** Devices registered for biometric sign-in, and for push messages. */

const DEVICES_ALLOWED = 5

answers.on('POST', Endpoints.BIOMETRIC_REGISTER_ENDPOINT, [], ({ bank, customer, body }): Unread => {
  body.only(
    ...['deviceId', 'deviceAgent', 'deviceDesc', 'deviceType?', 'deviceName'],
    ...['challengeToken', 'encBiometricPIN', 'identifier', 'wearableType?'],
  )
  const device = {
    id: body.text('deviceId'),
    name: body.text('deviceName', '') || body.text('deviceDesc', 'Phone'),
    secret: readPassword(body, 'encBiometricPIN'),
    registered: bank.clock(),
    isWearable: Boolean(body.text('wearableType', '')),
  }
  const { access } = customer
  // Leaving out the device itself lets a customer with five devices register one of them again,
  // while a sixth is refused. The refusal comes before the loop below, so it takes the device from
  // nobody.
  const others = access.devices.filter(({ id }) => id !== device.id)
  if (others.length >= DEVICES_ALLOWED) refuse('BIO_REGISTER_USSM_108', 'Too many devices are registered.')
  // The quick balance identifies a customer by the phone alone, so a phone can belong to only one customer.
  for (const { access: other } of bank.customers) other.devices = other.devices.filter(({ id }) => id !== device.id)
  access.devices = [...others, device]
  return { deviceId: device.id }
})

for (const endpoint of [Endpoints.BIOMETRIC_UNREGISTER_ENDPOINT, Endpoints.UNREGISTER_DEVICE])
  answers.on('POST', endpoint, [], ({ customer, body }): Unread => {
    if (endpoint === Endpoints.UNREGISTER_DEVICE) body.only('deviceId', 'identifier')
    const { access } = customer
    // An ID that is not registered changes nothing and gets the same answer.
    access.devices = access.devices.filter(({ id }) => id !== body.text('deviceId'))
    return { deviceId: body.text('deviceId') }
  })

answers.on('GET', Endpoints.GET_REGISTRED_DEVICES, [], ({ customer }): RegisteredDevice[] =>
  customer.access.devices.map(({ id, name, registered }) =>
    assumed({ deviceId: id, deviceName: name, registeredOn: String(registered) }),
  ),
)

// The app may send the push token before sign-in. It is stored only when a customer is signed in.
answers.open('POST', Endpoints.REGISTER_NOTIFICATION, [], ({ customer, body }): Unread => {
  body.only('deviceToken?', 'deviceInfo', 'deviceId')
  if (!customer) return { registered: false }
  // There is room for one token per customer, so the device that registers last replaces the one
  // before.
  customer.access.pushToken = body.text('deviceToken', '')
  customer.access.pushDevice = body.text('deviceId')
  return { registered: true }
})

answers.on('PUT', Endpoints.DEREGISTER_NOTIFICATION, [], ({ customer, body }): Unread => {
  body.only()
  Object.assign(customer.access, { pushToken: '', pushDevice: '' })
  return { registered: false }
})
