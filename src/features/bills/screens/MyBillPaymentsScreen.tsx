import { useTranslation } from 'react-i18next'
import { type SwipeAction, SwipeActionItemOps } from '@/core/components'
import { DeleteIcon, EditIcon } from '@/core/components/icons/drawings'
import { forward } from '@/core/components/lists/CTAItem'
import { SwipeableRow } from '@/core/components/lists/SwipeableRow'
import { ROUTE_BENEFICIARY_DETAILS_SCREEN, ROUTE_RECHARGE_BILL_PAYMENTS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { BeneficiaryRow, BillPaymentBeneficiaryList } from '../components/BillPaymentBeneficiaryList'
import { useBeneficiaryActions } from '../components/useBeneficiaryActions'
import { useBillers } from '../hooks'

const rightActionItems: SwipeAction[] = [
  { id: '1', operation: SwipeActionItemOps.EDIT, color: '#ffab00', icon: <EditIcon fill="#fff" /> },
  { id: '2', operation: SwipeActionItemOps.DELETE, color: '#e25241', icon: <DeleteIcon fill="#fff" /> },
]

/** The saved billers and cards, which can be viewed, renamed and deleted here. */
export default function MyBillPaymentsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const mayAdd = !useEntitlement().isActionRestricted(ActionKeys.BENEFICIARY_ADD)
  const { rename, remove, sheet } = useBeneficiaryActions()
  useBillers({ fetchOnLoad: true })
  const handlers = { [SwipeActionItemOps.EDIT]: rename, [SwipeActionItemOps.DELETE]: remove }
  const actions = rightActionItems.filter(({ operation }) => handlers[operation])

  return (
    <>
      <BillPaymentBeneficiaryList
        title={t('billPaymentBeneficiaries.title')}
        action={
          mayAdd && {
            label: t('addBillPaymentBeneficiary.addNewbeneficiary'),
            onPress: () => navigation.navigate(ROUTE_RECHARGE_BILL_PAYMENTS_SCREEN),
          }
        }
        row={(beneficiary) => (
          <SwipeableRow
            key={beneficiary.id}
            about={beneficiary.nickname}
            actions={actions}
            onAction={(operation) => handlers[operation]?.(beneficiary)}
          >
            <BeneficiaryRow
              beneficiary={beneficiary}
              right={forward}
              onSelect={() =>
                navigation.navigate(ROUTE_BENEFICIARY_DETAILS_SCREEN, { beneficiaryDetails: beneficiary })
              }
            />
          </SwipeableRow>
        )}
      />
      {sheet}
    </>
  )
}
