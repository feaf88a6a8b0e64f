import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { BankRecord, CountryRules } from '../shared/vocabulary'
import type { BankDataEntry, BankDataField, BankDataQuery, CommonBank } from './state'

export type BankDataSearch = { field: BankDataField; query: BankDataQuery; onSelect: (entry: BankDataEntry) => void }

type BranchSearch = { country: CountryRules; isQuickRemit?: boolean; onFound: (branch: BankRecord) => void }

/** Finds a branch, a bank or a currency for any journey. The finder closes before it calls `onFound`. */
export const branchFinderRoutes = journey('signedIn', () => import('./BranchFinderStack'), {
  [names.ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM]: screen<BranchSearch>({
    shared: true,
  }),
  [names.ROUTE_BANK_DATA_SEARCH_MENU]: names.ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM,
  [names.ROUTE_BANK_DATA_SEARCH_LIST]: screen<BankDataSearch>({ shared: true }),
  [names.ROUTE_BANK_DATA_SEARCH_STATE]: screen<BankDataSearch>({ shared: true }),
  [names.ROUTE_BANK_DATA_SEARCH_CITY]: screen<BankDataSearch>({ shared: true }),
  [names.ROUTE_BANK_DATA_SEARCH_BRANCH]: screen<BankDataSearch>({ shared: true }),
  [names.ROUTE_COUNTRY_BANK_LIST]: screen<{ countryCode: string; onSelect: (bank: CommonBank) => void }>({
    shared: true,
  }),
  [names.ROUTE_INTERNATIONALBENEFICIARY_CURRENCYLIST]: screen<{ without?: string; onSelect: (code: string) => void }>({
    shared: true,
  }),
})
