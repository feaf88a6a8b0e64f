import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ResultPage, Text, TextBold } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS,
  ROUTE_TRANSFERS_CHOOSE_ACCOUNT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { BeneficiaryCard } from '../../shared/BeneficiaryCard'
import { AccountLine, CoolingPeriodStatus } from '../../shared/status'
import { useActivateBeneficiary } from '../../shared/useBeneficiaryOrders'
import { BeneficiaryStatus, TransferType } from '../../shared/vocabulary'
import { backToList } from '../../shared/ways'

export default function MoneyTransferBeneficiarySuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS>) {
  const { t } = useTranslation()
  const { beneficiaryData, isQuickRemit } = route.params
  const [beneficiary, setBeneficiary] = useState(beneficiaryData)
  const { activateBeneficiary } = useActivateBeneficiary({ onSuccess: setBeneficiary })
  const { nickname, accountNumber, status, activeAfterDuration } = beneficiary
  const { isActionRestricted } = useEntitlement()
  const mayRemit = ![ActionKeys.MONEYTRANSFERS_VIEW, ActionKeys.MONEYTRANSFERS_QUICKREMIT_VIEW].some(isActionRestricted)
  const remit = () =>
    finishJourney(ROUTE_TRANSFERS_CHOOSE_ACCOUNT, { type: TransferType.QUICK_REMIT, beneficiaryDetails: beneficiary })
  useBackKey(backToList)

  const message = t(
    isQuickRemit ? 'beneficiaryForm.quickRemitLimit' : 'moneyTransferBeneficiaries.coolOffPeriodMessage',
  )
  // A draft, which may have no status yet, needs an activation, because its cooling period doesn't start without one.
  const activation = (status ?? BeneficiaryStatus.DRAFT) === BeneficiaryStatus.DRAFT && {
    label: t('billPaymentBeneficiaries.activateThisBeneficiary'),
    onPress: () => activateBeneficiary(beneficiary),
  }
  return (
    <ResultPage
      title={t('moneyTransferBeneficiaries.beneficiaryRequestCreated')}
      text={
        activation ? undefined : <TextBold text={message} variant="paragraph3" boldVariant="subtitle2" align="center" />
      }
      secondary={{ label: t('beneficiaryAddSuccess.viewAllBeneficiaries'), onPress: backToList }}
      action={
        activation ||
        (isQuickRemit && mayRemit
          ? { label: t('beneficiaryForm.quickRemitNow'), onPress: remit }
          : { label: t('lable.done'), onPress: backToDashboard })
      }
    >
      <BeneficiaryCard nickname={nickname}>
        {isQuickRemit ? (
          <AccountLine accountNumber={accountNumber} />
        ) : (
          <CoolingPeriodStatus {...{ status, activeAfterDuration }} />
        )}
      </BeneficiaryCard>
      {isQuickRemit && (
        <Text variant="paragraph5" grey heighted align="center">
          {t('beneficiaryForm.quickRemitWait')}
        </Text>
      )}
    </ResultPage>
  )
}
