import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { fetchPreAuth } from '@/core/session/preAuth'
import { defineOrder } from '@/core/state/defineRequest'
import { fetchRegisteredDevices } from '../devices/state'

export const devicePhraseWatch = 'IWATCH'
export const BioRegStatus = { SUCCESS: 0, ERROR_MAX_DEVICES: 1, ERROR: 2 } as const
export type BioRegStatus = (typeof BioRegStatus)[keyof typeof BioRegStatus]

type WatchRegistration = { deviceId: string; deviceType?: string; hashedCif: string; secret: string }

/** The PIN leaves the phone encrypted only, with keys that serve this one request. */
async function register({ deviceId, deviceType = '', hashedCif, secret }: WatchRegistration) {
  const { data: keys } = await fetchPreAuth({ payload: { type: 'BIO' } })
  const { useKeys: encrypt } = await import('@/core/crypto/useKeys')
  const { challengeToken, encPassword } = encrypt(secret, keys.data)
  return post(Endpoints.BIOMETRIC_REGISTER_ENDPOINT, {
    deviceId,
    deviceType,
    deviceName: 'Apple Watch',
    deviceAgent: 'Apple Watch OS Agent',
    deviceDesc: 'Apple Watch',
    challengeToken,
    encBiometricPIN: encPassword,
    identifier: hashedCif,
    wearableType: devicePhraseWatch,
  })
}

export const registerWatch = defineOrder<WatchRegistration>('REGISTER_WATCH', register, {
  types: { request: 'REGISTER_WATCH' },
  whole: true,
  refreshes: [fetchRegisteredDevices],
})
