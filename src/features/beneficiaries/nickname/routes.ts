import { BENE_EDIT_NICKNAME, ROUTE_BENEFICIARY_EDIT_NICKNAME_SCREEN } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Beneficiary } from '../vocabulary'
import type { Renaming } from '../state'

/** Renames a beneficiary of any kind, and goes back once the bank has taken the new name. */
export const beneficiaryNicknameRoutes = journey('signedIn', () => import('./NicknameStack'), {
  [BENE_EDIT_NICKNAME]: screen<Renaming & { onRenamed?: (renamed: Beneficiary) => void }>({ shared: true }),
  [ROUTE_BENEFICIARY_EDIT_NICKNAME_SCREEN]: BENE_EDIT_NICKNAME,
})
