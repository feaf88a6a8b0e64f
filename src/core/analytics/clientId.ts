import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/** By this id the analytics services know the phone. Its own id stays with the bank, which shows balances to it. */
export const clientIdOf = (deviceId = '') =>
  deviceId && bytesToHex(sha256(utf8ToBytes(`analytics:${deviceId}`))).slice(0, 32)
