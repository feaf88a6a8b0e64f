import { finishJourney } from '@/core/navigation/navigationService'
import type { RouteFor } from '@/core/navigation/screenProps'
import type { Order } from '@/core/state/defineRequest'
import { useOrder } from '@/core/state/useOrder'
import { showCasaError } from '../shared/errorCodes'
import type { OpenedAccount } from './state'

/** The result of a product, which tells of the account that was opened. */
export type OpenedRoute = RouteFor<{ accountDetails: OpenedAccount & { currency: string } }>

/** Sends the order that opens an account, and ends the journey on the product's own result. */
export const useOpening = <Payload>(order: Order<Payload, OpenedAccount>, success: OpenedRoute, currency = 'AED') =>
  useOrder(order, {
    onSuccess: (account) => finishJourney(success, { accountDetails: { currency, ...account } }),
    onError: showCasaError,
  })
