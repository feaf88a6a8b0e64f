import { fetchDIT } from './ditKeys'

/**
 * Sensitive numbers as they leave the phone, and what names their keys to the bank, which are fetched for this one
 * request. Without keys there is nothing that may be sent: this fails.
 */
export async function encryptNumbers<Name extends string>(numbers: Record<Name, string>) {
  const [{ data: body }, { useDIT: encrypt }] = await Promise.all([fetchDIT(), import('./useDIT')])
  const { dpPublicKey, dpPublicKeyIndex = '', dpRandomNumber = '' } = body?.data ?? {}
  if (!dpPublicKey) throw new Error('The bank has sent no keys.')
  const encrypted = Object.entries<string>(numbers).map(([name, value]) => [name, encrypt(value, body.data).encValue])
  return { ...(Object.fromEntries(encrypted) as Record<Name, string>), dpPublicKeyIndex, dpRandomNumber }
}
