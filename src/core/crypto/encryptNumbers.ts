import { fetchDIT } from './ditKeys'

/**
 * Encrypts sensitive numbers for one request, with keys that are fetched for it. Returns them with the fields that
 * identify the keys to the bank. Throws if the bank sends no keys.
 */
export async function encryptNumbers<Name extends string>(numbers: Record<Name, string>) {
  const [{ data: body }, { useDIT: encrypt }] = await Promise.all([fetchDIT(), import('./useDIT')])
  const { dpPublicKey, dpPublicKeyIndex = '', dpRandomNumber = '' } = body?.data ?? {}
  if (!dpPublicKey) throw new Error('The bank has sent no keys.')
  const encrypted = Object.entries<string>(numbers).map(([name, value]) => [name, encrypt(value, body.data).encValue])
  return { ...(Object.fromEntries(encrypted) as Record<Name, string>), dpPublicKeyIndex, dpRandomNumber }
}
