import { useTranslation } from 'react-i18next'
import { InfoMessageRow, ListRow, Permission } from '@/core/components'
import { RepeatIcon } from '@/core/components/icons/drawings'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { describeSource } from '@/core/journey/sources'
import type { Summary } from '@/core/journey/summary'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_AUTOPAY_REGISTER,
  ROUTE_CARD_PAYMENT_SUCCESS,
  type ROUTE_CARD_PAYMENT_WITHIN_VELMORA_REVIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isLimitError } from '@/core/network/errors'
import { ActionKeys } from '@/core/session/actionKeys'
import { useOrder } from '@/core/state/useOrder'
import { maskNumber } from '@/core/utils/masks'
import { isPrimary } from '../../shared/card'
import { useCardTexts } from '../../shared/hooks'
import { Failed } from '../../shared/Outcome'
import { ccBookPayment } from '../state'
import { CreditCardPaymentType, type PaymentParams } from '../types'
import '../texts'

const summaryOf = ({ payableAmount, debitAccount, ...payee }: PaymentParams): Summary => ({
  amount: payableAmount,
  currency: 'AED',
  from: describeSource(debitAccount),
  to:
    payee.type === CreditCardPaymentType.WITHIN_OWN_CARDS
      ? describeSource(payee.cardForPayment)
      : {
          name: payee.cardForPayment.nickname,
          identifier: maskNumber(payee.cardForPayment.maskedCardNumber ?? payee.cardForPayment.accountNumber),
        },
})

export function PaymentReview({ navigation, route }: ScreenProps<typeof ROUTE_CARD_PAYMENT_WITHIN_VELMORA_REVIEW>) {
  const text = useCardTexts('creditCards.payments')
  const { paymentParams } = route.params
  const { send, waiting } = useOrder(ccBookPayment, {
    onSuccess: (response) => finishJourney(ROUTE_CARD_PAYMENT_SUCCESS, { paymentParams, response }),
    onError: (error, { tell }) =>
      isLimitError(error.errorCode ?? undefined)
        ? tell()
        : navigation.navigate(ROUTE_CARD_PAYMENT_SUCCESS, { paymentParams, error }),
  })
  return (
    <ReviewPage
      summary={{ ...summaryOf(paymentParams), caption: text('youArePayingLabel') }}
      action={{ label: text('payNow'), onPress: () => send(paymentParams), loading: waiting }}
    >
      {paymentParams.type === CreditCardPaymentType.OTHER_BANK_CARDS && (
        <InfoMessageRow infoMessage={text('otherBankTime')} />
      )}
    </ReviewPage>
  )
}

/** Refusals that the customer can do something about; for all others the bank's contacts are shown. */
const failureTexts: Record<string, 'noFunds' | 'accountResting' | undefined> = {
  'TN-4101': 'noFunds',
  'TN-4102': 'accountResting',
}

export function CCPaymentSuccess({ navigation, route }: ScreenProps<typeof ROUTE_CARD_PAYMENT_SUCCESS>) {
  const { t } = useTranslation()
  const text = useCardTexts('creditCards.payments.paymentSuccess')
  const { paymentParams, response, error } = route.params
  if (error) {
    const known = failureTexts[error.errorCode ?? '']
    return (
      <Failed
        contact={!known}
        title={text('failTitle')}
        text={text(known ?? 'failDesc')}
        secondary={{ label: t('common.back'), onPress: () => navigation.goBack() }}
        action={{ label: text('backToDashboard'), onPress: backToDashboard }}
      />
    )
  }
  const own = paymentParams.type === CreditCardPaymentType.WITHIN_OWN_CARDS && paymentParams.cardForPayment
  return (
    <ReceiptPage
      title={text('successTitle')}
      reference={response?.referenceNo}
      summary={summaryOf(paymentParams)}
      doneLabel={paymentParams.isEmptying ? t('kit.done') : text('backToDashboard')}
      onDone={paymentParams.isEmptying ? () => finishJourney() : backToDashboard}
    >
      {own && isPrimary(own) && !paymentParams.isEmptying && (
        <Permission restrictKeys={[ActionKeys.CARDS_AUTOPAY_VIEW]}>
          <ListRow
            icon={<RepeatIcon />}
            title={text('autopayCTATitle')}
            text={text('autopayCTADesc')}
            onPress={() =>
              navigation.navigate(ROUTE_CARD_AUTOPAY_REGISTER, {
                fromPayments: true,
                encryptedCardNumber: own.encryptedCardNumber,
              })
            }
          />
        </Permission>
      )}
    </ReceiptPage>
  )
}
