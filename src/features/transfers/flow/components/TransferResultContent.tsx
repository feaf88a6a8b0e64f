import { useTranslation } from 'react-i18next'
import { ContactUs, ContactUsTypes, CustomerCareRow, ProductType, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { ReceiptPage, Reference } from '@/core/journey/ReceiptPage'
import { backToDashboard, finishJourney, navWithReset } from '@/core/navigation/navigationService'
import { ROUTE_PRODUCT_LIST_VIEW } from '@/core/navigation/routeNames'
import { type RouteName, useNavigation } from '@/core/navigation/screenProps'
import { kycActionOf } from '../../kyc'
import { ErrorType, getTransferResultInfo } from '../result'
import { MT_STATUS, type TransferResultParams } from '../types'
import '../texts'

type Props = TransferResultParams & { successTitle?: string; backToTransfers: () => void; returnTo?: RouteName }

/** How a transfer has ended, and the ways on. */
export function TransferResultContent({ data = {}, successTitle, backToTransfers, returnTo }: Props) {
  const { t } = useTranslation()
  const failure = getTransferResultInfo(t, data)
  if (failure) return <TransferErrorView {...data} {...failure} backToTransfers={backToTransfers} />

  const { status, details, summary } = data
  const isInProgress = status === MT_STATUS.INPROGRESS
  return (
    <ReceiptPage
      variant={isInProgress ? 'inProgress' : 'success'}
      title={successTitle ?? t(`moneyTransfer.result.${isInProgress ? 'inProgress' : 'success'}.title`)}
      text={status === MT_STATUS.SUCCESS ? undefined : t('moneyTransfer.result.follow')}
      reference={status === MT_STATUS.SUCCESS ? details?.transactionRefNo : details?.orderId}
      summary={summary}
      doneLabel={t(returnTo ? 'kit.done' : 'moneyTransfer.result.label.backToTransfers')}
      onDone={returnTo ? () => finishJourney(returnTo) : backToTransfers}
    />
  )
}

type ErrorProps = TransferResultParams['data'] &
  NonNullable<ReturnType<typeof getTransferResultInfo>> &
  Pick<Props, 'backToTransfers'>

const NEEDS_CUSTOMER_CARE = 'TN-5007'

function TransferErrorView({ type, title, message, details = {}, canCorrect, backToTransfers }: ErrorProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { errorCode, transactionRefNo, ticketNumber } = details
  // After a fault of the bank's the same order is not offered again.
  const mayGoBack = canCorrect && (type === ErrorType.FUNCTIONAL || type === ErrorType.GENERIC)
  useBackKey(mayGoBack ? undefined : backToTransfers)

  const button = (label: string, onPress: () => void) => ({ label: t(`moneyTransfer.result.label.${label}`), onPress })
  const toTransfers = button('backToTransfers', backToTransfers)
  const viewAccounts = () =>
    navWithReset(
      { productSelectedInfo: { type: ProductType.Account, productKey: 'accountDetails' } },
      ROUTE_PRODUCT_LIST_VIEW,
    )
  const contacts = <ContactUs type={ContactUsTypes.SEGMENTED} />

  const ways = () => {
    switch (type) {
      case ErrorType.KYC:
        return { action: kycActionOf(t, errorCode), secondary: toTransfers }
      case ErrorType.LIMIT_DAILY:
      case ErrorType.LIMIT_MONTHLY:
        return { action: button('backToDash', backToDashboard), children: contacts }
      case ErrorType.LIMIT_BALANCE:
        return {
          action: button('viewAccounts', viewAccounts),
          secondary: button('newTransfer', backToTransfers),
          children: contacts,
        }
      case ErrorType.TECHNICAL:
        return { action: toTransfers, children: errorCode === NEEDS_CUSTOMER_CARE && <CustomerCareRow /> }
      default:
        return {
          action: toTransfers,
          secondary: mayGoBack && button('backToReview', () => navigation.goBack()),
          children: (
            <>
              {!!transactionRefNo && <Reference reference={transactionRefNo} />}
              {!!ticketNumber && <Reference reference={ticketNumber} label={t('moneytransferTicket.subHeading')} />}
            </>
          ),
        }
    }
  }
  return (
    <ResultPage variant={type === ErrorType.TECHNICAL ? 'error' : 'warning'} title={title} text={message} {...ways()} />
  )
}
