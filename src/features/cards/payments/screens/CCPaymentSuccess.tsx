import { useTranslation } from 'react-i18next'
import { ListRow, Permission } from '@/core/components'
import { RepeatIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CARD_AUTOPAY_REGISTER, ROUTE_CARD_PAYMENT_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { isAllowed } from '@/core/session/entitlements'
import { useRead } from '@/core/state/useRead'
import { CardDue } from '@/features/products/cards/components/CardDue'
import { fetchSupLimit } from '../../control/state'
import { isPrimary } from '../../shared/card'
import { Failed } from '../../shared/Outcome'
import { summaryOf } from '../summary'
import { CreditCardPaymentType } from '../types'

/** Refusals that the customer can solve. For all others the page shows the bank's contacts. */
const failureTexts: Record<string, 'noFunds' | 'accountResting' | undefined> = {
  'TN-4101': 'noFunds',
  'TN-4102': 'accountResting',
}

export default function CCPaymentSuccess({ navigation, route }: ScreenProps<typeof ROUTE_CARD_PAYMENT_SUCCESS>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.payments.paymentSuccess')
  const { paymentParams, response, error } = route.params
  const own = paymentParams.type === CreditCardPaymentType.WITHIN_OWN_CARDS && paymentParams.cardForPayment
  const mayOwe = !error && own && isPrimary(own)
  const card = useRead(
    fetchSupLimit,
    { cardNumber: (own && own.encryptedCardNumber) || '' },
    { skip: !mayOwe },
  ).response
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
  return (
    <ReceiptPage
      title={text('successTitle')}
      reference={response?.referenceNo}
      summary={summaryOf(paymentParams)}
      doneLabel={paymentParams.isEmptying ? t('common.done') : text('backToDashboard')}
      onDone={paymentParams.isEmptying ? () => finishJourney() : backToDashboard}
    >
      {card && <CardDue card={card} />}
      {own &&
        !paymentParams.isEmptying &&
        isAllowed(card?.actionList, ActionKeys.REGISTER_FOR_AUTOPAY) &&
        !card?.autoRecoveryOption && (
          <Permission restrictKeys={[ActionKeys.CARDS_AUTOPAY_VIEW]}>
            <ListRow
              icon={<RepeatIcon />}
              title={text('autopayCTATitle')}
              text={text('autopayCTADesc')}
              onPress={() =>
                navigation.navigate(ROUTE_CARD_AUTOPAY_REGISTER, {
                  fromPayments: true,
                  encryptedCardNumber: own.encryptedCardNumber ?? '',
                })
              }
            />
          </Permission>
        )}
    </ReceiptPage>
  )
}
