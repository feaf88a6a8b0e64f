import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const cardAutopayRoutes = journey('signedIn', () => import('./CardAutopayStack'), {
  [names.ROUTE_CARD_AUTOPAY_REGISTER]: screen<{ fromPayments?: boolean; encryptedCardNumber: string }>(),
})
