import { seal } from './seal'

/** Encryption of sensitive numbers (accounts, cards, mobile numbers) inside a request. */
export const encryptDIT = {
  encrypt(options: string, publicKey: string, randomNumber: string, value: string, sessionToken: string) {
    const { hashAlgo, symmetricKeyLength } = JSON.parse(options) as { hashAlgo: string; symmetricKeyLength: number }
    return seal([value], {
      publicKey,
      hashName: hashAlgo,
      keyLength: symmetricKeyLength,
      exchange: [sessionToken, randomNumber],
    })
  },
}
