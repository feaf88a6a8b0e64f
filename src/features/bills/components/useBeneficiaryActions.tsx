import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { successFloatingMessage } from '@/core/components'
import { navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_BENEFICIARY_EDIT_NICKNAME_SCREEN,
  ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN,
} from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { DeleteBeneficiarySheet } from '@/features/beneficiaries/shared/DeleteBeneficiarySheet'
import { lookInList, useDeleteBeneficiary } from '@/features/beneficiaries/shared/useBeneficiaryOrders'
import type { BillBeneficiary } from '../types'

export const lookInBillers = () => lookInList(ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN)

/**
 * Deletes a beneficiary, or renames it if the customer is allowed to. Render `sheet`, which confirms a deletion. After it,
 * `backToList` closes the beneficiary's own page.
 */
export function useBeneficiaryActions(backToList?: () => void) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { isActionRestricted } = useEntitlement()
  const [toDelete, setToDelete] = useState<BillBeneficiary>()
  const [isConfirming, setIsConfirming] = useState(false)
  const onSuccess = () => {
    backToList?.()
    successFloatingMessage(dispatch, t('billPaymentBeneficiaries.beneficiaryDeleted'), true)
  }
  const { deleteBeneficiary } = useDeleteBeneficiary(
    {
      onSuccess,
      // It may have been deleted on another phone, which the list shows.
      onError: (_, { tell }) => {
        backToList?.()
        tell()
      },
      lost: lookInBillers(),
    },
    { headerText: t('billPaymentBeneficiaries.deleteBeneficiaryOtpTitle') },
  )

  const rename = ({ id, nickname, serviceTypeCode }: BillBeneficiary) =>
    navigate(ROUTE_BENEFICIARY_EDIT_NICKNAME_SCREEN, { id, nickname, serviceTypeCode })
  const remove = (beneficiary: BillBeneficiary) => {
    setToDelete(beneficiary)
    setIsConfirming(true)
  }
  return {
    rename: isActionRestricted(ActionKeys.BENEFICIARY_MODIFY) ? undefined : rename,
    remove,
    sheet: (
      <DeleteBeneficiarySheet
        visible={isConfirming}
        nickname={toDelete?.nickname}
        onDismiss={() => setIsConfirming(false)}
        onDelete={() => toDelete && deleteBeneficiary(toDelete.id)}
      />
    ),
  }
}
