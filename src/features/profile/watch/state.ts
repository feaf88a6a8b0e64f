import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'
import { encryptPassword } from '@/features/access/registration/encryptPassword'
import { fetchRegisteredDevices } from '../devices/state'

export const devicePhraseWatch = 'IWATCH'
export const BioRegStatus = { SUCCESS: 0, ERROR_MAX_DEVICES: 1, ERROR: 2 } as const
export type BioRegStatus = (typeof BioRegStatus)[keyof typeof BioRegStatus]

type WatchRegistration = { deviceId: string; deviceType?: string; hashedCif: string; secret: string }

async function register({ deviceId, deviceType = '', hashedCif, secret }: WatchRegistration) {
  const { challengeToken, encPassword } = await encryptPassword(secret, 'BIO')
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
