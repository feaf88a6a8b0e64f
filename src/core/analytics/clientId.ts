import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/**
 * By such an id the analytics services know a phone or a customer. The phone's own id stays with the bank, which shows
 * balances to it, and so does a mobile number.
 */
export const clientIdOf = (ownId = '') => ownId && bytesToHex(sha256(utf8ToBytes(`analytics:${ownId}`))).slice(0, 32)
