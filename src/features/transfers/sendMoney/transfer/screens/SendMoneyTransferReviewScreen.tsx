import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { AnalyticsProvider, type EventData } from '@/core/analytics/types'
import { InfoMessageRow, Link, Text } from '@/core/components'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { spacing } from '@/core/components/spacing/Spacer'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_MONEY_TRANSFER_DASHBOARD,
  ROUTE_SEND_MONEY_LANDING_PAGE,
  ROUTE_SEND_MONEY_MAIN_SCREEN,
  type ROUTE_SEND_MONEY_TRANSFER_REVIEW_SCREEN,
  ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { isLimitError } from '@/core/network/errors'
import type { ApiFailure } from '@/core/state/requestState'
import { tellFailure } from '@/core/state/tellFailure'
import { useRead } from '@/core/state/useRead'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { getOtpMessagePayload, OtpSourcePaymentType, OtpTransactionType } from '@/core/utils/otpMessage'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { getTncServiceType, TermsConditionTypes } from '../../../terms'
import { statusOf } from '../../../transferRequest'
import { OTP_REQUIRED_ERROR_CODE, QrPaymentStatus } from '../../../vocabulary'
import { isOwnAccount } from '../../moneyTransferConstants'
import { TotalDebit } from '../components/TotalDebit'
import { costsOf } from '../costs'
import { getPayloads } from '../payloads'
import { requestIsOtpRequired, requestTransactionSubmission } from '../requests'
import { resultRowsOf, summaryOf } from '../summary'
import type { Transfer } from '../transfer'
import { useChoosesType } from '../useTransfer'
import '../../texts'

type Props = ScreenProps<typeof ROUTE_SEND_MONEY_TRANSFER_REVIEW_SCREEN>

/** With these the bank doesn't say that nothing was paid: it has had the order before, or its own systems lost track. */
const UNCERTAIN = ['TN-1104', 'TN-5000', 'TN-5002', 'TN-5007']

const otpMessageOf = ({ source, beneficiary, amount, currency, isCard }: Transfer) =>
  getOtpMessagePayload({
    currency,
    amount,
    identifier: source?.accountNumber ?? source?.cardNo ?? '',
    transactionType: OtpTransactionType.FUNDS_TRASFER,
    source: isCard ? OtpSourcePaymentType.CARD : OtpSourcePaymentType.ACCOUNT,
    beneficiaryName: beneficiary?.fullName ?? '',
  })

/** Tells analytics of a submission, and how long it took. */
function useSubmissionEvents(about: EventData) {
  const start = useRef(0)
  const report = (name: string, data: EventData) => reportClick(name, data, [AnalyticsProvider.GA])
  const timeTaken = () => ({ TimeTaken: (Date.now() - start.current) / 1000 })
  const { NEW_MONEY_TRANSFER_REVIEW: review, NEW_MONEY_TRANSFER_SUBMISSION: submission } = ClickEventCodes
  return {
    pressed() {
      start.current = Date.now()
      report(review, about)
    },
    succeeded: (TransactionStatus: string) => report(submission, { ...about, ...timeTaken(), TransactionStatus }),
    failed({ message = '', errorDetails = '' }: ApiFailure) {
      report(review, { ...timeTaken(), ErrorMessage: `${message}, Details: ${errorDetails}` })
      report(submission, { ...about, ...timeTaken(), DLSErrorMessage: message })
    },
  }
}

export default function SendMoneyTransferReviewScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const { transfer, finTxnNo } = route.params
  const { payload, isOtpRequiredPayload, moneyTranferEventData } = getPayloads(transfer, finTxnNo)
  const summary = summaryOf(transfer, t, useChoosesType())
  const isOwn = isOwnAccount(transfer.beneficiary)
  const need = useRead(requestIsOtpRequired, isOtpRequiredPayload, { skip: isOwn })
  const twoFactorAuthRequired = Boolean(need.response?.twoFactorAuthRequired)
  const events = useSubmissionEvents(moneyTranferEventData)

  const lost = {
    subHeading: t('sendMoney.lost'),
    btnText: t('sendMoney.trackManage'),
    navTo: NAVIGATOR_MONEY_TRANSFER_DASHBOARD,
  } as const
  const refuse = (error: ApiFailure) => {
    events.failed(error)
    if (UNCERTAIN.includes(error.errorCode ?? '')) return tellFailure({ isLost: true }, { lost })
    // The form stays beneath, filled; the review goes.
    navigation.navigate(ROUTE_SEND_MONEY_MAIN_SCREEN)
    if (isLimitError(error.errorCode ?? undefined)) return tellFailure(error)
    navigation.navigate(ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN, {
      transactionError: { errorCode: error.errorCode },
    })
  }
  const { send, sendWithCode, waiting } = useOrderWithCode(requestTransactionSubmission, {
    onSuccess: (transactionData) => {
      const status = statusOf(transfer.serviceType, transactionData)
      if (!status) return tellFailure({ isLost: true }, { lost })
      if (status === QrPaymentStatus.REJECTED) return refuse({ errorCode: status, message: status })
      events.succeeded(status)
      const rows = resultRowsOf(transfer, transactionData.debitAmount, t)
      finishJourney(ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN, {
        transactionData: { ...transactionData, status },
        summary: { ...summary, rows },
        payload,
      })
    },
    onError: (error) => (error.errorCode === OTP_REQUIRED_ERROR_CODE ? askForCode() : refuse(error)),
    onLost: (error, { tell }) => {
      events.failed(error)
      tell()
    },
    lost,
  })
  const askForCode = (): void =>
    sendWithCode(payload, {
      header: { headerText: t('sendMoney.enterYourOtp') },
      generateOtpEndpoint: Endpoints.POSTLOGIN_CUSTOM_OTP_GENERATE,
      generateOtpPayload: otpMessageOf(transfer),
    })
  const handleCompleteTransfer = () => {
    events.pressed()
    if (twoFactorAuthRequired) askForCode()
    else send(payload)
  }

  const isIndicative = !transfer.isNow && transfer.source?.currency !== transfer.currency
  return (
    <ReviewPage
      title={t('sendMoney.reviewTransfer')}
      summary={summary}
      footer={<TotalDebit transfer={transfer} />}
      onExit={waiting ? undefined : () => finishJourney(ROUTE_SEND_MONEY_LANDING_PAGE)}
      action={{
        label: t(twoFactorAuthRequired ? 'sendMoney.proceedToAuthentication' : 'sendMoney.completeTransfer'),
        onPress: handleCompleteTransfer,
        loading: waiting,
      }}
    >
      {(costsOf(transfer).total === undefined || isIndicative) && (
        <InfoMessageRow infoMessage={t('sendMoney.noFxRateFullDisclaimer')} />
      )}
      <TransferTermsSheet transfer={transfer} />
      {(isOwn || (need.response && !twoFactorAuthRequired)) && (
        <Text grey variant="paragraph5">
          {t('sendMoney.otpNotRequired')}
        </Text>
      )}
    </ReviewPage>
  )
}

function TransferTermsSheet({ transfer: { serviceType, beneficiary } }: { transfer: Transfer }) {
  const { t } = useTranslation()
  const [showTnC, setShowTnc] = useState<string>()
  const links = [
    { text: t('lable.tnc'), tncType: TermsConditionTypes.COMMON_CPR_TNC },
    { text: t('sendMoney.termsOfTransfer'), tncType: getTncServiceType(serviceType, beneficiary?.bankCountryISO) },
  ]
  return (
    <View style={styles.terms}>
      <Text grey variant="paragraph5">
        {t('sendMoney.acceptsTerms')}
      </Text>
      <View style={styles.links}>
        {links.map(({ text, tncType }) => (
          <Link key={tncType} text={text} onPress={() => setShowTnc(tncType)} />
        ))}
      </View>
      <GotItInfoSheet
        showModel={Boolean(showTnC)}
        content={showTnC ? <TNCViewer tncType={showTnC} /> : undefined}
        title={t('lable.tnc')}
        buttonLabel={t('sendMoney.moneyTransferDashboard.ok')}
        onDismiss={() => setShowTnc(undefined)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  terms: { gap: spacing.sm },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.lg, rowGap: spacing.md },
})
