import type { Translate } from '@/core/i18n/textKeys'
import {
  ROUTE_CASA_ONBOARDING_SOW_ASSEST_DETAILS,
  ROUTE_CASA_ONBOARDING_SOW_RS_PROPERTY_LIST,
} from '@/core/navigation/routeNames'
import { Endpoints } from '@/core/network/endpoints'
import { sumAmounts } from '@/core/utils/amounts'
import { countryEntry } from '@/features/applicant/countries'
import {
  WealthInfoType,
  getOtherPropertyData,
  getPropertyDataTitle,
  getSourceOfIncomeTitle,
  titleIn,
} from '@/features/applicant/wealth/wealth'
import type { WealthInfo } from '../savedApplication'
import type { SaveEnvelope } from '../state'
import type { SowDetails, WealthKind } from './state'

const LESS_WEALTH = 300_000
const MOST_WEALTH = 20_000_000
/** From this total on, the customer has to list the items. */
export const MAX_DETAILS_LIMIT = 5_000_000

const kinds = Object.values(WealthInfoType)

/** The larger of the declared total and the sum of the items, because the items are part of the total. */
export const kindTotal = ({ assetValue = 0, properties = [] }: WealthKind = {}) =>
  Math.max(assetValue, sumAmounts(properties.map(({ value }) => value)))

export const sowTotalValue = (details: SowDetails) => sumAmounts(kinds.map((kind) => kindTotal(details[kind])))

export function verdictOn(total: number) {
  if (total > MOST_WEALTH) return 'tooMuch'
  return total < LESS_WEALTH ? 'toConfirm' : 'usual'
}

/** The screen on which a large total is itemised, if needed. */
export function getDeclareNetNavigation(kind: WealthInfoType, amount: number, limit: number, before: SowDetails) {
  if (amount < limit || before[kind]?.properties?.length) return undefined
  if (kind === WealthInfoType.REAL_ESTATE) return ROUTE_CASA_ONBOARDING_SOW_RS_PROPERTY_LIST
  return kind === WealthInfoType.OTHERS ? ROUTE_CASA_ONBOARDING_SOW_ASSEST_DETAILS : undefined
}

const withItems = <From, To>(kind: { properties?: From[] }, change: (item: From) => To) => ({
  ...kind,
  properties: kind.properties?.map(change),
})

export const totalsOf = (details: SowDetails) => ({
  totalValue: sowTotalValue(details),
  totalRealEstateValue: kindTotal(details.REAL_ESTATE),
  totalBusinessValue: kindTotal(details.BUSINESS_VALUE),
  totalLiquidInvestmentValue: kindTotal(details.LIQUID_INVESTMENT),
  totalOtherValue: kindTotal(details.OTHERS),
})

/** The request body, with codes instead of titles. `netWealthList` isn't part of the totals and is saved alone. */
export function getSowDataToSave(
  details: SowDetails,
  totals?: ReturnType<typeof totalsOf>,
): SaveEnvelope & { wealthInfo: WealthInfo } {
  const wealthInfo: WealthInfo = {
    netWealthList: details.netWealthList?.map(({ sourceOfIncomeTitle: _title, ...entry }) => entry),
  }
  for (const key of kinds)
    if (details[key])
      wealthInfo[key] = withItems(details[key], ({ name, type, selectedType, value, locationCode }) => ({
        name,
        type: selectedType?.key ?? type,
        value,
        locationCode,
      }))
  return { url: Endpoints.CASA_SAVE_WEALTH, wealthInfo, ...totals }
}

/** Maps a saved declaration back to the screens' data. */
export function createSowData(t: Translate, { netWealthList, REAL_ESTATE, OTHERS, ...rest }: WealthInfo): SowDetails {
  return {
    ...rest,
    REAL_ESTATE:
      REAL_ESTATE &&
      withItems(REAL_ESTATE, (item) => ({
        ...item,
        typeTitle: getPropertyDataTitle(t, item.type),
        location: countryEntry(item.locationCode ?? '').title,
      })),
    OTHERS:
      OTHERS &&
      withItems(OTHERS, ({ type: key = '', value }) => ({
        selectedType: { key, title: titleIn(getOtherPropertyData(t), key) },
        value,
      })),
    netWealthList: netWealthList?.map((entry) => ({
      ...entry,
      sourceOfIncomeTitle: getSourceOfIncomeTitle(t, entry.sourceOfIncome),
    })),
  }
}
