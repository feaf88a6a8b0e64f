import { buildConfig } from '@/core/config/buildConfig'
import { fetchDIT } from '@/core/crypto/ditKeys'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'

/** Another bank's card number leaves the phone only so, with keys that are fetched for it. Without them this fails. */
export async function encryptCardNumber(cardNumber: string) {
  const [{ data: body }, { useDIT: encrypt }] = await Promise.all([fetchDIT(), import('@/core/crypto/useDIT')])
  const { dpPublicKey, dpPublicKeyIndex = '', dpRandomNumber = '' } = body?.data ?? {}
  if (!dpPublicKey) throw new Error('The bank has given no keys.')
  return { encValue: encrypt(cardNumber, body.data).encValue, dpPublicKeyIndex, dpRandomNumber }
}

export type UaeBank = { name: string; uaeftsCode: string; code?: string }

/** The bank's own code in the funds transfer system of the UAE. */
export const OWN_BANK_CODE = buildConfig.VELMORA_UAEFTS_CODE

export const cardBankList = defineRead<void, UaeBank[]>(
  'GET_CARD_ONBOARDING_BANK_LIST',
  () => get(Endpoints.CARD_ONBOARDING_BANK_LIST_ENDPOINT),
  { needsData: true },
)
