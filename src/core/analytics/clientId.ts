import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/**
 * The id of a phone or a customer at the analytics services. They must not get the phone's own id, because the bank
 * shows balances to anybody who sends it, nor a mobile number.
 */
export const clientIdOf = (ownId = '') => ownId && bytesToHex(sha256(utf8ToBytes(`analytics:${ownId}`))).slice(0, 32)
