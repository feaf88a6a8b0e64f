import { finishJourney } from '@/core/navigation/navigationService'
import type { RouteName } from '@/core/navigation/screenProps'
import type { Order } from '@/core/state/defineRequest'
import { useOrder } from '@/core/state/useOrder'
import { showCasaError } from '../shared/errorCodes'
import type { OpenedAccount } from './state'

/** Sends the order that opens an account, and ends the journey on the product's own result. */
export const useOpening = <Payload>(order: Order<Payload, OpenedAccount>, success: RouteName, currency = 'AED') =>
  useOrder(order, {
    onSuccess: (account) => finishJourney(success, { accountDetails: { currency, ...account } }),
    onError: showCasaError,
  })
