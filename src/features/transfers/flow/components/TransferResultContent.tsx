import { useTranslation } from 'react-i18next'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { finishJourneyAt } from '@/core/navigation/navigationService'
import { useNavigation } from '@/core/navigation/screenProps'
import { ErrorType, getTransferResultInfo } from '../result'
import { MT_STATUS, type TransferResultParams } from '../types'
import { ALREADY_MADE, useErrorType } from '../useErrorType'
import { ErrorView } from './errorViews'

type Props = Omit<TransferResultParams, 'landing'> & { successTitle?: string; backToTransfers: () => void }

/** The outcome of a transfer, with the next actions. */
export function TransferResultContent({ data = {}, successTitle, backToTransfers, returnTo, isOwn }: Props) {
  const { t } = useTranslation()
  const failure = getTransferResultInfo(t, data)
  if (failure) return <Failure {...data} failure={failure} backToTransfers={backToTransfers} />

  const { status, details, summary } = data
  const isInProgress = status === MT_STATUS.INPROGRESS
  return (
    <ReceiptPage
      variant={isInProgress ? 'inProgress' : 'success'}
      title={
        successTitle ?? t(`moneyTransfer.result.${isInProgress ? 'inProgress' : isOwn ? 'moved' : 'success'}.title`)
      }
      text={status !== MT_STATUS.SUCCESS && details?.orderId ? t('moneyTransfer.result.follow') : undefined}
      reference={
        status === MT_STATUS.SUCCESS ? details?.transactionRefNo : details?.orderId || details?.transactionRefNo
      }
      summary={summary}
      doneLabel={t(returnTo ? 'common.done' : 'moneyTransfer.result.label.backToTransfers')}
      onDone={returnTo ? () => finishJourneyAt(returnTo) : backToTransfers}
    />
  )
}

type FailureProps = TransferResultParams['data'] &
  Pick<Props, 'backToTransfers'> & { failure: NonNullable<ReturnType<typeof getTransferResultInfo>> }

function Failure({ failure, details, canCorrect, backToTransfers }: FailureProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { isTechnicalError } = useErrorType(details, t)
  // An order that was or may have been carried out must not be sent again.
  const mayGoBack =
    canCorrect &&
    !isTechnicalError &&
    details?.errorCode !== ALREADY_MADE &&
    failure.type !== ErrorType.TECHNICAL &&
    failure.type !== ErrorType.KYC
  useBackKey(mayGoBack ? undefined : backToTransfers)

  const goBack = { label: t('moneyTransfer.result.label.backToReview'), onPress: () => navigation.goBack() }
  return (
    <ErrorView
      {...failure}
      details={details}
      goBack={mayGoBack ? goBack : undefined}
      backToTransfers={backToTransfers}
    />
  )
}
