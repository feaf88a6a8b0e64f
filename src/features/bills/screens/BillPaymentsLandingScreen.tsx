import { useTranslation } from 'react-i18next'
import { Icon } from '@/core/components'
import { SettingsIcon } from '@/core/components/icons/drawings'
import { forward } from '@/core/components/lists/CTAItem'
import { OnceSeen, useSight } from '@/core/components/lists/OnceSeen'
import {
  ROUTE_BENEFICIARY_DETAILS_SCREEN,
  ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN,
  ROUTE_RECHARGE_BILL_PAYMENTS_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { isCardBiller } from '../billerCodes'
import { BeneficiaryRow, BillPaymentBeneficiaryList } from '../components/BillPaymentBeneficiaryList'
import { BillPresentmentRow, DetectedBillSkeleton } from '../components/billRows'
import { navigateBeneToBillPayWithDetails } from '../handOver'
import { useBillDetection, useCanPay } from '../hooks'
import { detectedAmount, isPayable } from '../paymentRules'
import type { BillBeneficiary } from '../types'

/** The saved billers with the amount due on each. A press opens the payment. */
export default function BillPaymentsLandingScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const mayAdd = !useEntitlement().isActionRestricted(ActionKeys.BENEFICIARY_ADD)
  const canPay = useCanPay()
  const sight = useSight()
  const onSelectBeneficiary = (beneficiary: BillBeneficiary) =>
    canPay(beneficiary)
      ? navigateBeneToBillPayWithDetails(beneficiary)
      : navigation.navigate(ROUTE_BENEFICIARY_DETAILS_SCREEN, { beneficiaryDetails: beneficiary })
  const hasBill = (beneficiary: BillBeneficiary) => isPayable(beneficiary) && !isCardBiller(beneficiary.serviceTypeCode)

  return (
    <BillPaymentBeneficiaryList
      title={t('billPaymentBeneficiaries.myBillPayment')}
      onViewableItemsChanged={sight.follow}
      headerRight={
        <Icon
          touchable
          aria-label={t('billPaymentBeneficiaries.manage')}
          onPress={() => navigation.navigate(ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN)}
        >
          <SettingsIcon />
        </Icon>
      }
      secondary={
        mayAdd && {
          label: t('addBillPaymentBeneficiary.addNewbeneficiary'),
          onPress: () => navigation.navigate(ROUTE_RECHARGE_BILL_PAYMENTS_SCREEN),
        }
      }
      row={(beneficiary) => (
        <BeneficiaryRow
          beneficiary={beneficiary}
          right={
            hasBill(beneficiary) ? (
              <OnceSeen sight={sight} id={beneficiary.id} meanwhile={<DetectedBillSkeleton atEnd />}>
                <DetectedAmount beneficiary={beneficiary} />
              </OnceSeen>
            ) : (
              forward
            )
          }
          onSelect={() => onSelectBeneficiary(beneficiary)}
        />
      )}
    />
  )
}

/** If a bill can't be fetched, only its amount is missing in the row. The next page refetches it. */
function DetectedAmount({ beneficiary }: { beneficiary: BillBeneficiary }) {
  const code = beneficiary.serviceTypeCode
  const { response: detectedBill, loading: detectingBill } = useBillDetection(beneficiary)
  if (detectedBill && detectedAmount(code, detectedBill).amount !== undefined)
    return <BillPresentmentRow atEnd code={code} bill={detectedBill} />
  return detectingBill ? <DetectedBillSkeleton atEnd /> : forward
}
