import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import { forward } from '@/core/components/lists/CTAItem'
import { ROUTE_BILL_PAYMENT_AMOUNT_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { isCardBiller } from '../../billerCodes'
import { billerName } from '../../billerKits'
import { BeneficiaryRow, BillPaymentBeneficiaryList } from '../../components/BillPaymentBeneficiaryList'
import { BillerPicker } from '../../components/BillerPicker'
import { useBillerAccountForm } from '../../components/useBillerAccountForm'
import { isPayable } from '../../paymentRules'
import { billPayment, clearBillPaymentBeneficiary, selectBillPaymentBeneficiary } from '../../state'
import type { BillerAccount } from '../../types'
import { infoOf } from '../paymentInfo'

const isBiller = (code: string) => !isCardBiller(code)

/** The choice of a saved beneficiary. For a one-off payment, of a biller and then of the account. */
export default function BillPaymentBeneficiarySelectionScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const mayPayOthers = !useEntitlement().isActionRestricted(ActionKeys.BENEFICIARY_ADD)
  const [oneOff, setOneOff] = useState<{ code?: string }>()

  const choose = (account: BillerAccount) => {
    dispatch(billPayment.clear())
    dispatch(clearBillPaymentBeneficiary())
    dispatch(selectBillPaymentBeneficiary(infoOf(account)))
    navigation.navigate(ROUTE_BILL_PAYMENT_AMOUNT_SELECTION)
  }

  if (oneOff?.code) return <OneOffAccount code={oneOff.code} onBack={() => setOneOff({})} onFound={choose} />
  if (oneOff)
    return (
      <Page title={t('rechargeBillPayments.rechargeBillPayments')} onBack={() => setOneOff(undefined)}>
        <BillerPicker showFilters offers={isBiller} onSelectBiller={(code) => setOneOff({ code })} />
      </Page>
    )
  return (
    <BillPaymentBeneficiaryList
      title={t('rechargeBillPayments.chooseBiller')}
      only={(one) => isPayable(one) && isBiller(one.serviceTypeCode)}
      secondary={mayPayOthers && { label: t('beneficiaryOverview.newBillPayment'), onPress: () => setOneOff({}) }}
      row={(one) => <BeneficiaryRow beneficiary={one} right={forward} onSelect={() => choose(one)} />}
    />
  )
}

type Props = { code: string; onBack: () => void; onFound: (account: BillerAccount) => void }

function OneOffAccount({ code, onBack, onFound }: Props) {
  const { t } = useTranslation()
  const { fields, submit, waiting } = useBillerAccountForm(code, false)
  return (
    <Page
      title={t('rechargeBillPayments.rechargeBillPayments')}
      heading={billerName(t, code)}
      onBack={onBack}
      action={{ label: t('common.continue'), loading: waiting, onPress: submit(onFound) }}
    >
      {fields}
    </Page>
  )
}
