import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { finishJourney, goBackToPreviousRoute } from '@/core/navigation/navigationService'
import {
  type ROUTE_ADD_BENEFICIARY_TRANSACTION_STATUS,
  ROUTE_SEND_MONEY_BENEFICIARY_SELECTION,
  ROUTE_SEND_MONEY_MAIN_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { coolingLimitOf, coolingText } from '@/features/beneficiaries/shared/cooling'
import { errorMap } from '@/features/beneficiaries/shared/errorMap'
import { BeneficiaryStatus } from '@/features/beneficiaries/shared/vocabulary'
import { PayeeRow } from '../../beneficiary/components/PayeeRow'
import { CloseHeader, toLanding } from '../../components/CloseHeader'
import { Panel } from '../../components/Panel'

const trackNewBene = () => finishJourney(ROUTE_SEND_MONEY_BENEFICIARY_SELECTION, { manageBeneficiaries: true })

type Props = ScreenProps<typeof ROUTE_ADD_BENEFICIARY_TRANSACTION_STATUS>

export default function AddBeneficiaryTransactionStatusScreen({ route: { params } }: Props) {
  const { t } = useTranslation()
  const isSaved = 'submissionData' in params
  useBackKey(isSaved ? () => finishJourney() : undefined)
  if (!isSaved)
    return (
      <ResultPage
        variant="error"
        header={<CloseHeader />}
        title={t('sendMoney.addBeneficiary.failed')}
        text={t(errorMap[params.errorCode ?? '']?.text ?? 'errors.pleaseTryAgain')}
        action={{ label: t('sendMoney.addBeneficiary.backToReview'), onPress: goBackToPreviousRoute }}
      />
    )

  const { submissionData: beneficiary, wasModified } = params
  const isPayable = beneficiary.status !== BeneficiaryStatus.IN_COOLING_PERIOD || Boolean(coolingLimitOf(beneficiary))
  const initiateToThisBene = () => finishJourney(ROUTE_SEND_MONEY_MAIN_SCREEN, { beneficiary })
  return (
    <ResultPage
      header={<CloseHeader />}
      title={t(wasModified ? 'sendMoney.addBeneficiary.modified' : 'sendMoney.addBeneficiary.added')}
      text={coolingText(beneficiary, t)}
      secondary={{ label: t('beneficiaryAddSuccess.viewAllBeneficiaries'), onPress: trackNewBene }}
      action={
        isPayable
          ? { label: t('sendMoney.addBeneficiary.sendNow'), onPress: initiateToThisBene }
          : { label: t('common.done'), onPress: toLanding }
      }
    >
      <Panel look="tinted">
        {/* "6 hours to activation" would contradict a text that allows transfers now. */}
        <PayeeRow payee={isPayable ? { ...beneficiary, status: BeneficiaryStatus.ACTIVE } : beneficiary} />
      </Panel>
    </ResultPage>
  )
}
