import { useTranslation } from 'react-i18next'
import { type Action, ContactUs, ContactUsTypes, CustomerCareRow, ProductType, ResultPage } from '@/core/components'
import { Reference } from '@/core/journey/ReceiptPage'
import { backToDashboard, navWithReset } from '@/core/navigation/navigationService'
import { ROUTE_PRODUCT_LIST_VIEW } from '@/core/navigation/routeNames'
import { kycActionOf } from '../../shared/kyc'
import { ErrorType } from '../result'
import '../texts'
import type { TransferDetails } from '../types'

type Props = {
  title: string
  message: string
  details?: TransferDetails
  /** Returns to the filled form, if another attempt makes sense. */
  goBack?: Action
  /** Returns to the list of services. Without it, `customRouting` is used. */
  backToTransfers?: () => void
  /** Leaves a journey outside the transfers tab. */
  customRouting?: () => void
}

function useWayOut({ backToTransfers, customRouting = backToDashboard }: Props): Action {
  const { t } = useTranslation()
  return backToTransfers
    ? { label: t('moneyTransfer.result.label.backToTransfers'), onPress: backToTransfers }
    : { label: t('moneyTransfer.result.label.backToDash'), onPress: customRouting }
}

function KycErrorView(props: Props) {
  const { t } = useTranslation()
  const { title, message, details } = props
  const wayOut = useWayOut(props)
  return (
    <ResultPage
      variant="warning"
      title={title}
      text={message}
      action={kycActionOf(t, details?.errorCode)}
      secondary={wayOut}
    />
  )
}

function LimitExceededErrorView({ title, message, goBack, customRouting = backToDashboard }: Props) {
  const { t } = useTranslation()
  const home = { label: t('moneyTransfer.result.label.backToDash'), onPress: customRouting }
  return (
    <ResultPage variant="warning" title={title} text={message} action={goBack ?? home} secondary={goBack && home}>
      <ContactUs type={ContactUsTypes.SEGMENTED} />
    </ResultPage>
  )
}

const viewAccounts = () =>
  navWithReset(
    { productSelectedInfo: { type: ProductType.Account, productKey: 'accountDetails' } },
    ROUTE_PRODUCT_LIST_VIEW,
  )

function BalanceLimitErrorView(props: Props) {
  const { t } = useTranslation()
  const { title, message, backToTransfers } = props
  if (!backToTransfers) return <LimitExceededErrorView {...props} />
  return (
    <ResultPage
      variant="warning"
      title={title}
      text={message}
      action={{ label: t('moneyTransfer.result.label.viewAccounts'), onPress: viewAccounts }}
      secondary={{ label: t('moneyTransfer.result.label.newTransfer'), onPress: backToTransfers }}
    >
      <ContactUs type={ContactUsTypes.SEGMENTED} />
    </ResultPage>
  )
}

const NEEDS_CUSTOMER_CARE = 'TN-5007'

function TechnicalErrorView(props: Props) {
  const { title, message, details } = props
  const enableCustomerCare = details?.errorCode === NEEDS_CUSTOMER_CARE
  return (
    <ResultPage variant="warning" title={title} text={message} action={useWayOut(props)}>
      {enableCustomerCare && <CustomerCareRow />}
    </ResultPage>
  )
}

function TransferErrorView(props: Props) {
  const { t } = useTranslation()
  const { title, message, details: { transactionRefNo, ticketNumber } = {}, goBack } = props
  const wayOut = useWayOut(props)
  return (
    <ResultPage variant="warning" title={title} text={message} action={goBack ?? wayOut} secondary={goBack && wayOut}>
      {!!transactionRefNo && <Reference reference={transactionRefNo} />}
      {!!ticketNumber && <Reference reference={ticketNumber} label={t('moneytransferTicket.subHeading')} />}
    </ResultPage>
  )
}

/** The page for a kind of failure. */
export function ErrorView({ type, ...props }: Props & { type?: string }) {
  switch (type) {
    case ErrorType.KYC:
      return <KycErrorView {...props} />
    case ErrorType.LIMIT_DAILY:
    case ErrorType.LIMIT_MONTHLY:
      return <LimitExceededErrorView {...props} />
    case ErrorType.LIMIT_BALANCE:
      return <BalanceLimitErrorView {...props} />
    case ErrorType.TECHNICAL:
      return <TechnicalErrorView {...props} />
    default:
      return <TransferErrorView {...props} />
  }
}
