import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { ROUTE_BENEFICIARY_DETAILS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useKeyedState } from '@/core/state/useKeyedState'
import { NicknameUpdatedBanner } from '@/features/beneficiaries/shared/NicknameUpdatedBanner'
import { useActivateBeneficiary } from '@/features/beneficiaries/shared/useBeneficiaryOrders'
import { BeneficiaryStatus } from '@/features/beneficiaries/shared/vocabulary'
import { BeneficiaryBillCard } from '../components/BeneficiaryBillCard'
import { BillerBeneficiaryDetailsView } from '../components/BillerBeneficiaryDetailsView'
import { lookInBillers, useBeneficiaryActions } from '../components/useBeneficiaryActions'
import { useBillBeneficiaries } from '../hooks'
import { isPayable } from '../paymentRules'
import type { BillBeneficiary } from '../types'

export default function BillerBeneficiaryDetailsScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_BENEFICIARY_DETAILS_SCREEN>) {
  const { t } = useTranslation()
  const { beneficiaryDetails } = route.params
  // From the list, because that is refetched after every rename and activation.
  const listed = useBillBeneficiaries().response?.find(({ id }) => id === beneficiaryDetails.id) ?? beneficiaryDetails
  // After an activation, the page changes at once, not only with the next list.
  const [beneficiary, setBeneficiary] = useKeyedState<BillBeneficiary>(listed)
  const { rename, remove, sheet } = useBeneficiaryActions(() => navigation.goBack())
  const { activateBeneficiary } = useActivateBeneficiary(
    { lost: lookInBillers(), onSuccess: (activated) => setBeneficiary({ ...beneficiary, ...activated }) },
    { headerText: t('billPaymentBeneficiaries.details') },
  )
  const pendingActivation = !isPayable(beneficiary) && beneficiary.status !== BeneficiaryStatus.IN_COOLING_PERIOD

  return (
    <Page
      title={t('billPaymentBeneficiaries.details')}
      secondary={{ label: t('billPaymentBeneficiaries.delete'), onPress: () => remove(beneficiary) }}
      action={
        pendingActivation && {
          label: t('billPaymentBeneficiaries.activateThisBeneficiary'),
          onPress: () => activateBeneficiary(beneficiary),
        }
      }
    >
      <NicknameUpdatedBanner />
      <BillerBeneficiaryDetailsView beneficiary={beneficiary} onEditNickname={rename && (() => rename(beneficiary))} />
      {/* Last, because its height depends on the bill. */}
      <BeneficiaryBillCard beneficiary={beneficiary} />
      {sheet}
    </Page>
  )
}
