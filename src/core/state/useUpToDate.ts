import { useState } from 'react'
import type { Order } from './defineRequest'
import { type OrderHandlers, useOrder } from './useOrder'

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/**
 * For details that the bank stores and a later step needs. They are sent only when they differ from what the bank has, so
 * a correction, or its undoing, always arrives, and nothing is sent twice:
 *
 *   const { bringUpToDate, waiting } = useUpToDate(order, taken, { onSuccess: goOn })
 */
export function useUpToDate<Payload, Response>(
  order: Order<Payload, Response>,
  /** What the bank already has. */
  known: Payload | null | undefined,
  { onSuccess, ...telling }: Omit<OrderHandlers<Payload, Response>, 'onSuccess'> & { onSuccess: () => unknown },
) {
  const [held, setHeld] = useState(known)
  const { send, waiting } = useOrder(order, { ...telling, onSuccess })
  const bringUpToDate = async (details: Payload) => {
    if (isSame(details, held)) return void onSuccess()
    // Until it responds, the bank may have the old or the new details.
    setHeld(undefined)
    if ((await send(details)).ok) setHeld(details)
  }
  return { bringUpToDate, waiting }
}
