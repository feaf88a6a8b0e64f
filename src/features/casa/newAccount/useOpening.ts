import type { Summary } from '@/core/journey/summary'
import { finishJourney } from '@/core/navigation/navigationService'
import type { RouteFor } from '@/core/navigation/screenProps'
import type { Order } from '@/core/state/defineRequest'
import { useOrder } from '@/core/state/useOrder'
import { showCasaError } from '../shared/errorCodes'
import type { OpenedAccount } from './state'

/** The result screen of a product. */
export type OpenedRoute = RouteFor<{ accountDetails: OpenedAccount & { currency: string }; summary?: Summary }>

/** Sends the order that opens an account, then ends the journey on the product's result screen. */
export const useOpening = <Payload>(
  order: Order<Payload, OpenedAccount>,
  success: OpenedRoute,
  currency = 'AED',
  summary?: Summary,
) =>
  useOrder(order, {
    onSuccess: (account) => finishJourney(success, { accountDetails: { currency, ...account }, summary }),
    onError: showCasaError,
  })
