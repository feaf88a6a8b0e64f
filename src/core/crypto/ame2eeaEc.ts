import { seal } from './seal'

/**
 * A PIN block of ISO 9564 format 0. The request names the card beside it, so the block's card number digits are zeros.
 */
function pinBlock(pin: string) {
  if (!/^\d{4,12}$/.test(pin)) throw new Error('A PIN has 4 to 12 digits')
  return `0${pin.length.toString(16)}${pin}`.padEnd(16, 'f')
}

/** End-to-end encryption of passwords and PINs: only the bank's security module reads them. */
export const ame2eeaEc = {
  encryptPinForAM: (
    sessionId: string,
    publicKey: string,
    randomNumber: string,
    secret: string,
    hashName: string,
    format?: 'ISO-0',
  ) => seal([format ? pinBlock(secret) : secret], { publicKey, hashName, exchange: [sessionId, randomNumber] }),

  /** One text that carries the old and the new secret. */
  encryptChangePinForAM: (
    sessionId: string,
    publicKey: string,
    randomNumber: string,
    oldSecret: string,
    newSecret: string,
    hashName: string,
  ) => seal([oldSecret, newSecret], { publicKey, hashName, exchange: [sessionId, randomNumber] }),
}
