import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { finishJourney } from '@/core/navigation/navigationService'
import type { ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { statusText } from '@/features/beneficiaries/shared/status'
import { BeneficiaryBillCard } from '../components/BeneficiaryBillCard'
import { useCanPay } from '../hooks'
import { isPayable } from '../paymentRules'

const leave = () => finishJourney()

export default function BillerBeneficiaryAddSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN>) {
  const { t } = useTranslation()
  const canPay = useCanPay()
  const { beneficiary } = route.params
  useBackKey(leave)
  return (
    <ResultPage
      title={t('addBillPaymentBeneficiary.added')}
      text={
        beneficiary &&
        (isPayable(beneficiary)
          ? canPay(beneficiary) && t('addBillPaymentBeneficiary.payNowOrLater')
          : statusText(beneficiary, t))
      }
      secondary={{ label: t('common.done'), onPress: leave }}
    >
      {beneficiary && <BeneficiaryBillCard beneficiary={beneficiary} />}
    </ResultPage>
  )
}
