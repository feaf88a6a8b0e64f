import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ListRow, LogoLoader, successFloatingMessage } from '@/core/components'
import { DeleteIcon, EditIcon, StarIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING,
  ROUTE_SEND_MONEY_BENEFICIARY_SELECTION,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useOrder } from '@/core/state/useOrder'
import { DeletePayeeSheet } from '@/features/beneficiaries/shared/DeletePayeeSheet'
import { lookInList, useDeleteBeneficiary } from '@/features/beneficiaries/shared/useBeneficiaryOrders'
import type { Payee } from '../types'
import { updateFavBene } from './state'

/** The actions for a beneficiary: favourite, change and delete, with the sheet that confirms a deletion, and a loader. */
export function useBeneficiaryActions(onDeleted?: () => void) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const mayModify = !useEntitlement().isActionRestricted(ActionKeys.BENEFICIARY_MODIFY)
  const [toDelete, setToDelete] = useState<Payee>()
  // The list is refetched after a lost order, too, and shows the current state.
  const favourite = useOrder(updateFavBene, { onLost: () => undefined })
  const onDeleteBeneficiaryError = () =>
    showMessage(navigation, {
      variant: 'error',
      heading: t('errors.somethingSeemsWrong'),
      subHeading: t('errors.thisCouldBeBecause'),
      btnText: t('beneficiaryAddSuccess.viewAllBeneficiaries'),
      navTo: ROUTE_SEND_MONEY_BENEFICIARY_SELECTION,
    })
  const { deleteBeneficiary } = useDeleteBeneficiary(
    {
      onSuccess: () => {
        onDeleted?.()
        successFloatingMessage(dispatch, t('sendMoney.beneficiaryDeleted'))
      },
      onError: onDeleteBeneficiaryError,
      lost: lookInList(ROUTE_SEND_MONEY_BENEFICIARY_SELECTION),
    },
    { headerText: t('billPaymentBeneficiaries.deleteBeneficiaryOtpTitle') },
  )

  const rowsFor = (beneficiary: Payee, before?: () => void) => {
    const edit = {
      icon: <EditIcon />,
      title: t('sendMoney.editBeneficiary'),
      act: () => navigation.navigate(ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING, { beneficiary }),
    }
    const actions = [
      {
        icon: <StarIcon />,
        title: t(beneficiary.favorite ? 'sendMoney.removeFavorite' : 'sendMoney.addFavorite'),
        act: () => favourite.send({ beneficiaryId: beneficiary.id, favorite: !beneficiary.favorite }),
      },
      ...(mayModify ? [edit] : []),
      { icon: <DeleteIcon />, title: t('billPaymentBeneficiaries.delete'), act: () => setToDelete(beneficiary) },
    ]
    return actions.map(({ act, ...row }) => (
      <ListRow
        key={row.title}
        {...row}
        onPress={() => {
          before?.()
          act()
        }}
      />
    ))
  }

  const sheet = toDelete ? (
    <DeletePayeeSheet
      payee={toDelete}
      onDismiss={() => setToDelete(undefined)}
      onDelete={(cancelPayLaterSI) => deleteBeneficiary(toDelete.id, cancelPayLaterSI)}
    />
  ) : (
    favourite.waiting && <LogoLoader />
  )
  return { rowsFor, sheet }
}
