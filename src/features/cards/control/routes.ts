import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { AnyCard, CardRef } from '../shared/card'
import type { Faq } from '../shared/FaqPage'
import type { LimitControlsType, Limits } from './rules'
import type { Blockable, Continent } from './state'

export const cardControlRoutes = journey('signedIn', () => import('./CardControlStack'), {
  [names.ROUTE_CARD_CONTROL_LIST]: screen({
    entry: true,
    needs: [ActionKeys.CARDS_VIEW, ActionKeys.CARDS_CARDCONTROL_VIEW],
    hub: true,
  }),
  [names.ROUTE_DEBIT_CARD_CONTROL_LIST]: screen<{ productDetails: { accountNumber?: string } }>({
    needs: [ActionKeys.ACCOUNTS_VIEW, ActionKeys.CARDS_CARDCONTROL_VIEW],
    hub: true,
  }),
  [names.ROUTE_CARD_CONTROL]: screen<{ cardDetails: AnyCard }>({ hub: true }),
  [names.ROUTE_CARD_LIMIT_CONTROL]: screen<CardRef & { type: LimitControlsType; limits: Limits }>(),
  [names.ROUTE_CARD_MERCHANT_CONTROL]: screen<CardRef & { blockedCategories: Blockable[] }>(),
  [names.ROUTE_CARD_CONTROL_BLOCK_CONTINENT_LIST]: screen<CardRef & { blockedCountryList: Continent[] }>(),
  [names.ROUTE_CARD_CONTROL_BLOCK_COUNTRY_LIST]: screen<{
    continent: Continent
    blocked: string[]
    onChange: (blocked: string[]) => void
  }>(),
  [names.ROUTE_CARD_FAQ]: screen<{ title?: string; faqData: Faq[] }>(),
})
