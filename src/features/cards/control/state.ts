import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import type { CardDetails } from '@/features/products/shared/types'
import { type CardBody, cardReads, changesCard, postForCard } from '../shared/card'

/** A country or a merchant category. */
export type Blockable = { code: string; name: string; blocked?: boolean }
export type Continent = { code: string; name: string; countries: Blockable[] }

/** Entries without a code can't be blocked. If none has a code, the request fails. */
function blockables<One extends { code?: string }>(list: One[] | undefined) {
  const known = list?.filter(({ code }) => code)
  return list?.length && !known?.length ? undefined : known
}
export type LimitControls = { tranAmount?: number; dailyTranAmount?: number; dailyTranCount?: number }

export const temporaryLockInit = defineOrder<CardBody & { temporaryLock: boolean }, { cardStatus?: string }>(
  'CARD_TEMPORARY_LOCK',
  postForCard(Endpoints.CARD_TEMPORY_LOCK_ENDPOINT, Endpoints.OZA_PIM_CHILD_CARD_TEMPORY_LOCK_ENDPOINT),
  changesCard,
)

export const fetchCountryControl = defineRead<CardBody, Continent[]>(
  'CARD_CONTROL_FETCH_COUNTRY_LIMIT',
  postForCard(
    Endpoints.CARD_CONTROL_FETCH_COUNTRIES_ENDPOINT,
    Endpoints.OZA_PIM_CHILD_CARD_CONTROL_FETCH_COUNTRIES_ENDPOINT,
  ),
  {
    needsData: true,
    // Only countries are blocked by their code, so a continent's name is enough.
    response: ({ data }: { data?: Continent[] }) =>
      blockables(data?.map((one) => ({ ...one, code: one.code || one.name }))),
  },
)
export const saveCountry = defineOrder<CardBody & { blocked: string[] }>(
  'CARD_CONTROL_COUNTRY_BLOCK_SAVE',
  postForCard(
    Endpoints.CARD_CONTROL_SAVE_COUNTRIES_ENDPOINT,
    Endpoints.OZA_PIM_CHILD_CARD_CONTROL_SAVE_COUNTRIES_ENDPOINT,
  ),
  { needsData: true, refreshes: [fetchCountryControl] },
)

export const fetchMCC = defineRead<CardBody, Blockable[]>(
  'CARD_CONTROL_FETCH_MCC_LIMIT',
  postForCard(Endpoints.CARD_CONTROL_FETCH_MCC_ENDPOINT, Endpoints.OZA_PIM_CHILD_CARD_CONTROL_FETCH_MCC_ENDPOINT),
  { needsData: true, response: ({ data }: { data?: Blockable[] }) => blockables(data) },
)
export const saveMCC = defineOrder<CardBody & { blocked: string[] }>(
  'CARD_CONTROL_MCC_BLOCK_SAVE',
  postForCard(Endpoints.CARD_CONTROL_SAVE_MCC_ENDPOINT, Endpoints.OZA_PIM_CHILD_CARD_CONTROL_SAVE_MCC_ENDPOINT),
  { needsData: true, refreshes: [fetchMCC] },
)

export const fetchLimitControl = defineRead<CardBody, LimitControls>(
  'CARD_CONTROL_FETCH_LIMIT_CONTROL',
  postForCard(
    Endpoints.CARD_CONTROL_FETCH_PRIMARY_LIMIT_CONTROL_ENDPOINT,
    Endpoints.OZA_PIM_CHILD_CARD_CONTROL_FETCH_PRIMARY_LIMIT_CONTROL_ENDPOINT,
  ),
  { needsData: true },
)
export const saveLimitControl = defineOrder<CardBody, LimitControls>(
  'CARD_CONTROL_LIMIT_SAVE',
  postForCard(
    Endpoints.CARD_CONTROL_SAVE_LIMIT_CONTROL_ENDPOINT,
    Endpoints.OZA_PIM_CHILD_CARD_CONTROL_SAVE_LIMIT_CONTROL_ENDPOINT,
  ),
  { needsData: true, refreshes: [fetchLimitControl] },
)

/** A card's details, stored separately from those on the card's page. */
export const fetchSupLimit = defineRead<{ cardNumber: string }, CardDetails>(
  'CARD_CONTROL_FETCH_SUP_DETAIL',
  ({ cardNumber }) => get(fillPath(Endpoints.CARD_DETAILS_ENDPOINT, { ccNumber: cardNumber })),
  { needsData: true },
)
export const saveSupLimitControl = defineOrder<CardBody, LimitControls>(
  'CARD_CONTROL_SUP_LIMIT_SAVE',
  // Children's cards use the same endpoint.
  postForCard(
    Endpoints.CARD_CONTROL_SAVE_SUP_LIMIT_CONTROL_ENDPOINT,
    Endpoints.CARD_CONTROL_SAVE_SUP_LIMIT_CONTROL_ENDPOINT,
  ),
  { ...changesCard, needsData: true, refreshes: [fetchSupLimit, ...cardReads] },
)

export const cardTemporaryLock = combineReducers({ temporaryLockInit: temporaryLockInit.reducer })

export const cardControl = combineReducers({
  saveCountry: saveCountry.reducer,
  fetchLimitControl: fetchLimitControl.reducer,
  fetchCountryControl: fetchCountryControl.reducer,
  fetchMCC: fetchMCC.reducer,
  saveMCC: saveMCC.reducer,
  saveLimitControl: saveLimitControl.reducer,
  saveSupLimitControl: saveSupLimitControl.reducer,
  fetchSupLimit: fetchSupLimit.reducer,
})
