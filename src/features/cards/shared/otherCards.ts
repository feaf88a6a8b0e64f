import { buildConfig } from '@/core/config/buildConfig'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'

export type UaeBank = { name: string; uaeftsCode: string; code?: string }

/** The bank's own code in the funds transfer system of the UAE. */
export const OWN_BANK_CODE = buildConfig.VELMORA_UAEFTS_CODE

export const cardBankList = defineRead<void, UaeBank[]>(
  'GET_CARD_ONBOARDING_BANK_LIST',
  () => get(Endpoints.CARD_ONBOARDING_BANK_LIST_ENDPOINT),
  { needsData: true },
)
