import { ROUTE_CARD_AUTOPAY_REGISTER } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const cardAutopayRoutes = journey('signedIn', () => import('./CardAutopayStack'), {
  [ROUTE_CARD_AUTOPAY_REGISTER]: screen<{ fromPayments?: boolean; encryptedCardNumber?: string }>(),
})
