import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { TransferSource } from '../../shared/vocabulary'
import type { Payee } from '../types'

/** The list manages beneficiaries. If the form opens it, it selects a payee for `source` instead. */
export const payeeRoutes = journey('signedIn', () => import('./PayeeStack'), {
  [names.ROUTE_SEND_MONEY_BENEFICIARY_SELECTION]: screen<{ manageBeneficiaries?: boolean; source?: TransferSource }>({
    entry: true,
    needs: ActionKeys.GMONEY_TRANSFER_VIEW,
    hub: true,
  }),
  [names.ROUTE_SEND_MONEY_BENEFICIARY_VIEW]: screen<{ beneficiaryData: Payee }>(),
})
