import { useTranslation } from 'react-i18next'
import { ResultPage, TextBold } from '@/core/components'
import { AppHeader } from '@/core/components/headers/AppHeader'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { finishJourney } from '@/core/navigation/navigationService'
import type { BENE_CREATED_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BeneficiaryCard } from '../../shared/BeneficiaryCard'
import { BeneficiaryFilterTypes, detailRouteOf } from '../../shared/beneficiaryEnums'
import { createdTexts, isPayableWhileCooling } from '../../shared/cooling'
import { CoolingPeriodStatus } from '../../shared/status'
import { TransferType } from '../../shared/vocabulary'
import { backToList, useMakeTransfer } from '../../shared/ways'

export default function BeneficiaryCreatedSuccess({ route }: ScreenProps<typeof BENE_CREATED_SUCCESS>) {
  const { t } = useTranslation()
  const { beneficiary, kind } = route.params
  const isQuickRemit = kind === TransferType.QUICK_REMIT
  const { headerSubTitle, subTitleBottom } = createdTexts(beneficiary, isQuickRemit, t)
  const makeTransfer = useMakeTransfer()
  useBackKey(backToList)

  const viewDetails = () =>
    finishJourney(detailRouteOf(beneficiary), {
      beneficiary,
      filterKey: isQuickRemit ? BeneficiaryFilterTypes.QUICK_REMIT : undefined,
    })
  const transfer = isPayableWhileCooling(kind) &&
    makeTransfer && {
      label: t('moneyTransferBene.makeatrans'),
      onPress: () => makeTransfer({ beneficiary, isRedirectedFromBene: kind !== TransferType.NON_AED_LOCAL }),
    }

  return (
    <ResultPage
      header={transfer ? <AppHeader hideLeft handleRight={backToList} /> : null}
      title={t('moneyTransferBene.beneCreatedMessage')}
      text={
        headerSubTitle && <TextBold text={headerSubTitle} variant="paragraph3" boldVariant="subtitle2" align="center" />
      }
      secondary={{ label: t('moneyTransferBene.viewDetails'), onPress: viewDetails }}
      action={transfer || { label: t('moneyTransferBene.done'), onPress: backToList }}
    >
      <BeneficiaryCard nickname={beneficiary.nickname}>
        <CoolingPeriodStatus status={beneficiary.status} activeAfterDuration={beneficiary.activeAfterDuration} />
      </BeneficiaryCard>
      {!!subTitleBottom && <TextBold text={subTitleBottom} grey heighted align="center" boldVariant="paragraph5" />}
    </ResultPage>
  )
}
