import { Endpoints } from '@/core/network/endpoints'
import { fetchPreAuth } from '@/core/session/preAuth'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type CardBody, changesCard, postForCard } from '../shared/card'

export type Expiry = { expiryMonth: string; expiryYear: string }

/** A response without data means that the date is wrong. */
export const validateExpiry = defineRead<Expiry & { cardNumber: string; isChildCard?: boolean }, { matches: boolean }>(
  'CARD_VALIDATE_EXPIRY',
  postForCard(Endpoints.CARD_VALIDATE_EXPIRY_DATE_ENDPOINT, Endpoints.OZA_PIM_CHILD_CARD_VALIDATE_EXPIRY_DATE_ENDPOINT),
  { response: ({ data }: { data?: unknown }) => ({ matches: Boolean(data) }) },
)

type NewPin = CardBody & Partial<Expiry> & { pin: string }

/** The body, with the PIN as an encrypted PIN block. Throws if there are no keys, so that nothing is sent. */
export async function prepareDataForFinalAPI({ pin, ...body }: NewPin) {
  const [{ data: answer }, { useKeys: encrypt }] = await Promise.all([
    fetchPreAuth({ payload: { type: 'PINRESET' } }),
    import('@/core/crypto/useKeys'),
  ])
  const keys = answer?.data
  if (!keys?.e2eeSid) throw new Error('The bank has given no keys.')
  return { ...body, encryptedPinNo: encrypt(pin, keys, true).encPassword, e2eeSid: keys.e2eeSid }
}

const withPin = (own: string, childs: string) => async (order: NewPin) =>
  postForCard(own, childs)(await prepareDataForFinalAPI(order))

/** The card was activated, but its PIN wasn't set. */
export const PIN_FAILED = 'CM-7018'

export const activation = defineOrder<NewPin>(
  'CARD_ACTIVATE',
  withPin(Endpoints.CARD_ACTIVATE_ENDPOINT, Endpoints.OZA_PIM_CHILD_CARD_ACTIVATE_ENDPOINT),
  { ...changesCard, codes: [PIN_FAILED] },
)
export const pinReset = defineOrder<NewPin>(
  'CARD_PIN_RESET',
  withPin(Endpoints.CARD_PIN_RESET_INIT_ENDPOINT, Endpoints.OZA_PIM_CHILD_CARD_PIN_RESET_INIT_ENDPOINT),
)

export const cardActivation = combineReducers({ validateExpiry: validateExpiry.reducer })
