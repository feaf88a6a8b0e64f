/*
 * Confirms that a beneficiary has been created. For quick remit the page tells the limit, shows
 * the account and offers to pay at once. Otherwise it tells of the cooling-off period and shows
 * the status, with Done leading to the dashboard. The record comes from the route params and isn't
 * read again here.
 */
import { useTranslation } from 'react-i18next'
import { ResultPage, Text, TextBold } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BeneficiaryCard } from '../../components/BeneficiaryCard'
import { AccountLine, CoolingPeriodStatus } from '../../components/status'
import { backToList, useMakeTransfer } from '../../ways'

export default function MoneyTransferBeneficiarySuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS>) {
  const { t } = useTranslation()
  const { beneficiaryData: beneficiary, isQuickRemit } = route.params
  const { nickname, accountNumber, status, activeAfterDuration } = beneficiary
  const makeTransfer = useMakeTransfer()
  // The back key leads to the list, like the secondary button, and not to the screen before this
  // one.
  useBackKey(backToList)

  const message = t(
    isQuickRemit ? 'beneficiaryForm.quickRemitLimit' : 'moneyTransferBeneficiaries.coolOffPeriodMessage',
  )
  // makeTransfer may be missing, and a quick remit beneficiary then gets Done like the others,
  // since a button to pay would have nothing to call.
  return (
    <ResultPage
      title={t('moneyTransferBeneficiaries.beneficiaryRequestCreated')}
      text={<TextBold text={message} variant="paragraph3" boldVariant="subtitle2" align="center" />}
      secondary={{ label: t('beneficiaryAddSuccess.viewAllBeneficiaries'), onPress: backToList }}
      action={
        isQuickRemit && makeTransfer
          ? {
              label: t('beneficiaryForm.quickRemitNow'),
              onPress: () => makeTransfer({ beneficiary, isRedirectedFromBene: true }),
            }
          : { label: t('lable.done'), onPress: backToDashboard }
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
