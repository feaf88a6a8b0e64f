import { useDispatch } from 'react-redux'
import { useCapture } from '../journey'
import { API_STATUS_SUCCESS } from '../loansConstants'
import { type Capacity, submitLiabilities, updateLiabilities, updateMaxOffer } from '../offer/state'
import type { Debt, Offer } from '../offer/types'
import { calculateCustomBuyOut } from './buyOut'

/** The offer as it would be with these debts settled. */
export function offerWith(offer: Offer, debts: Debt[]): Offer & Capacity {
  // The offer has taken off already what the debts that stay open cost each month.
  const offered = calculateCustomBuyOut(offer.liabilitiesInformation?.debts ?? [])
  const capacity = offer.emiAvailable - offered.emiAvailable
  const { limitCapacity = capacity, osCapacity = capacity } = offer.liabilitiesInformation ?? {}
  return {
    ...offer,
    ...calculateCustomBuyOut(debts, limitCapacity, osCapacity),
    liabilitiesInformation: { debts, limitCapacity, osCapacity },
  }
}

/** Tells the bank which debts are to be settled, and holds the offer that it makes of them. */
export function useSettlement(offer: Offer, onSettled: () => void) {
  const dispatch = useDispatch()
  const updating = useCapture(updateMaxOffer)
  const { send, waiting } = useCapture(submitLiabilities, async (_, { debts }) => {
    const next = offerWith(offer, debts)
    const confirmed = await updating.send({ debtBeingSettled: next.debtBeingSettled, emiAvailable: next.emiAvailable })
    if (!confirmed.ok) return
    dispatch(updateLiabilities({ status: API_STATUS_SUCCESS, data: { ...next, ...confirmed.response } }))
    onSettled()
  })
  return { settle: (debts: Debt[]) => send({ debts }), waiting }
}
