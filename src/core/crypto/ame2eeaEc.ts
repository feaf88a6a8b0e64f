import { seal } from './seal'

/**
 * A PIN block of ISO 9564 format 0. Its card number is all zeros, because the request contains the card separately.
 */
function pinBlock(pin: string) {
  if (!/^\d{4,12}$/.test(pin)) throw new Error('A PIN has 4 to 12 digits')
  return `0${pin.length.toString(16)}${pin}`.padEnd(16, 'f')
}

/** End-to-end encryption of passwords and PINs: only the bank's security module can decrypt them. */
export const ame2eeaEc = {
  encryptPinForAM: (
    sessionId: string,
    publicKey: string,
    randomNumber: string,
    secret: string,
    hashName: string,
    format?: 'ISO-0',
  ) => seal([format ? pinBlock(secret) : secret], { publicKey, hashName, exchange: [sessionId, randomNumber] }),

  /** Encrypts the old and the new secret in one text. */
  encryptChangePinForAM: (
    sessionId: string,
    publicKey: string,
    randomNumber: string,
    oldSecret: string,
    newSecret: string,
    hashName: string,
  ) => seal([oldSecret, newSecret], { publicKey, hashName, exchange: [sessionId, randomNumber] }),
}
