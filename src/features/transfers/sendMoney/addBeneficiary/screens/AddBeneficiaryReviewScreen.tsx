import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Section } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN,
  ROUTE_ADD_BENEFICIARY_TRANSACTION_STATUS,
  ROUTE_SEND_MONEY_BENEFICIARY_SELECTION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { lookInList } from '@/features/beneficiaries/shared/useBeneficiaryOrders'
import { checkForPLSI } from '@/features/beneficiaries/state'
import { bankRows, personRows } from '../../beneficiary/detailRows'
import { getBenePayload, serviceTypeOf } from '../payload'
import { addModifyBeneficiary } from '../state'

export default function AddBeneficiaryReviewScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN>) {
  const { t } = useTranslation()
  const { beneficiary } = route.params
  const { id = '' } = beneficiary
  const scheduled = useRead(checkForPLSI, { beneficiaryId: id }, { skip: !id })
  const showPlSiDisclaimer = Boolean(scheduled.response?.exists)
  const isUnknown = Boolean(scheduled.error)
  // The response may contain only the fields that the bank adds. After a change, those of the old record are outdated.
  const entered = {
    ...beneficiary,
    serviceTypeCode: serviceTypeOf(beneficiary),
    status: undefined,
    activeAfterDuration: undefined,
    coolingLimitAmount: undefined,
    coolingLimitCount: undefined,
  }
  const { sendWithCode } = useOrderWithCode(addModifyBeneficiary, {
    onSuccess: (answer) =>
      finishJourney(ROUTE_ADD_BENEFICIARY_TRANSACTION_STATUS, {
        submissionData: { ...entered, ...answer },
        wasModified: Boolean(id),
      }),
    onError: ({ errorCode }) => navigation.navigate(ROUTE_ADD_BENEFICIARY_TRANSACTION_STATUS, { errorCode }),
    lost: lookInList(ROUTE_SEND_MONEY_BENEFICIARY_SELECTION),
  })
  const handleSubmit = () =>
    sendWithCode(getBenePayload(beneficiary, showPlSiDisclaimer), {
      header: { headerText: t('sendMoney.enterYourOtp') },
    })

  const note = isUnknown
    ? 'beneficiaryDetails.scheduledUnknown'
    : showPlSiDisclaimer
      ? 'sendMoney.addBeneficiary.cancelsScheduled'
      : !id && 'moneyTransferBene.mayHaveToWait'

  return (
    <ReviewPage
      progress={1}
      summary={{}}
      footer={note && <InfoMessageRow infoMessage={t(note)} />}
      action={
        isUnknown
          ? { label: t('common.tryAgain'), onPress: scheduled.retry }
          : { label: t('sendMoney.proceedToAuthentication'), onPress: handleSubmit, disabled: scheduled.loading }
      }
    >
      <Section title={t('sendMoney.addBeneficiary.bankDetails')}>
        <ReviewList rows={bankRows(beneficiary, t)} />
      </Section>
      <Section title={t('sendMoney.addBeneficiary.personalDetails')}>
        <ReviewList rows={personRows(beneficiary, t)} />
      </Section>
    </ReviewPage>
  )
}
