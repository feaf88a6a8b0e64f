import { useDispatch } from 'react-redux'
import { submitLiabilities, updateLiabilities, updateMaxOffer } from '../offer/state'
import type { Debt, Offer } from '../offer/types'
import { useCapture } from '../shared/journey'
import { API_STATUS_SUCCESS } from '../shared/loansConstants'
import { offerWith, selectChosenDebts } from './buyOut'

/** Sends the debts to settle, and stores the offer that the bank recalculates for them. */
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
  return { settle: (debts: Debt[]) => send({ debts: selectChosenDebts(debts) }), waiting }
}
