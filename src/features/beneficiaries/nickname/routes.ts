import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Beneficiary } from '../shared/vocabulary'
import type { Renaming } from '../state'

/** Renames a beneficiary of any kind, and goes back after the bank has saved the new name. */
export const beneficiaryNicknameRoutes = journey('signedIn', () => import('./NicknameStack'), {
  [names.BENE_EDIT_NICKNAME]: screen<Renaming & { onRenamed?: (renamed: Beneficiary) => void }>({ shared: true }),
  [names.ROUTE_BENEFICIARY_EDIT_NICKNAME_SCREEN]: names.BENE_EDIT_NICKNAME,
})
