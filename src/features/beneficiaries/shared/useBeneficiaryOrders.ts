import { translate } from '@/core/i18n/texts'
import { ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES } from '@/core/navigation/routeNames'
import type { RouteName } from '@/core/navigation/screenProps'
import type { Telling } from '@/core/state/showFailure'
import type { OrderHandlers } from '@/core/state/useOrder'
import type { OtpConfig } from '@/features/access/otp/state'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { beneficiaryActivation, beneficiaryDeletion } from '../state'
import '../texts'
import type { Beneficiary } from './vocabulary'

/** The `lost` option for an order that changes a beneficiary. The list shows whether it was carried out. */
export const lookInList = (navTo: RouteName = ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES): Telling['lost'] => ({
  subHeading: translate('beneficiary.lost'),
  btnText: translate('beneficiaryAddSuccess.viewAllBeneficiaries'),
  navTo,
})

type Handlers<Response> = OrderHandlers<{ beneficiaryId: string }, Response>

/** Deletes a beneficiary of any kind, with a one-time password. */
export function useDeleteBeneficiary(handlers: Handlers<unknown>, header?: OtpConfig['header']) {
  const { sendWithCode } = useOrderWithCode(beneficiaryDeletion, { lost: lookInList(), ...handlers })
  return {
    deleteBeneficiary: (beneficiaryId: string, cancelPayLaterSI?: boolean) =>
      sendWithCode({ beneficiaryId, cancelPayLaterSI }, { header }),
  }
}

/** The same for an activation, whose response may contain only the changed fields. */
export function useActivateBeneficiary(handlers: Handlers<Beneficiary>, header?: OtpConfig['header']) {
  const { sendWithCode } = useOrderWithCode(beneficiaryActivation, { lost: lookInList(), ...handlers })
  return {
    activateBeneficiary: (draft: Pick<Beneficiary, 'id'> & Partial<Beneficiary>) =>
      sendWithCode({ beneficiaryId: draft.id, draft }, { header }),
  }
}
