import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, InfoMessageRow, ListRow, Page, SkeletonRows } from '@/core/components'
import { CashIcon, HeartIcon } from '@/core/components/icons/drawings'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_CARD_PAYMENT,
  ROUTE_CARD_CANCELLATION_ENTRYPOINT,
  ROUTE_CARD_CANCELLATION_FAIL,
  ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE,
  ROUTE_CARD_CANCELLATION_REASONS,
  ROUTE_CARD_CANCELLATION_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAsk, useOrder } from '@/core/state/useOrder'
import { maskNumber } from '@/core/utils/masks'
import { getIcon } from '../../content/getIcon'
import { useCardBenefits } from '../../content/useCardContent'
import { CreditCardPaymentType } from '../../payments/types'
import { aed } from '../../shared/card'
import { useCardTexts } from '../../shared/hooks'
import { OptionBoxes } from '../../shared/lists'
import { backToOpener, Done, Failed } from '../../shared/Outcome'
import { CardIllustration } from '../../shared/pictures'
import { cancellation, cardCancellationInquiry } from '../state'
import '../texts'

const section = 'creditCards.maintainence.cardCancellation'

/** What the customer would lose, before the bank is asked whether the card can go. */
export function InitialScreen({ navigation, route }: ScreenProps<typeof ROUTE_CARD_CANCELLATION_ENTRYPOINT>) {
  const dispatch = useDispatch()
  const text = useCardTexts(section)
  const card = route.params.productDetails
  const encryptedCardNumber = card.encryptedCardNumber ?? ''
  const { send, waiting } = useAsk(cardCancellationInquiry, {
    onSuccess: ({ outstandingBalance = 0, reasons = [] }) => {
      if (outstandingBalance > 0)
        navigation.navigate(ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE, { card, outstandingBalance })
      else if (reasons.length) navigation.navigate(ROUTE_CARD_CANCELLATION_REASONS, { encryptedCardNumber, reasons })
      else errorFloatingMessage(dispatch, text('reasons.notLoaded'), true)
    },
  })
  return (
    <Page
      title={text('screenTitle')}
      picture={<CardIllustration sign={<HeartIcon />} />}
      heading={text('heading')}
      intro={text('subHeading', { card: maskNumber(card.cardNo) })}
      secondary={{ label: text('proceed'), onPress: () => send({ cardNumber: encryptedCardNumber }), loading: waiting }}
      action={{ label: text('keep'), onPress: () => navigation.goBack() }}
    >
      <CardBenefitsPreview productCode={card.assetCode} />
    </Page>
  )
}

function CardBenefitsPreview({ productCode }: { productCode?: string }) {
  const { cardBenefits, loading } = useCardBenefits(productCode)
  if (loading) return <SkeletonRows count={2} />
  return (
    <View>
      {cardBenefits.slice(0, 2).map(({ icon, title, subTitle }) => (
        <ListRow key={title} icon={getIcon(icon)} title={title} text={subTitle} />
      ))}
    </View>
  )
}

export function OutstandingBalance({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE>) {
  const text = useCardTexts(section)
  const { card, outstandingBalance } = route.params
  const mayPay = ![ActionKeys.BILLPAYMENTS_CARDPAYMENTS_VIEW, ActionKeys.VELMORA_CARDPAYMENTS_CCP_VIEW].some(
    useEntitlement().isActionRestricted,
  )
  const back = { label: text('backBtnText'), onPress: backToOpener }
  const pay = () =>
    navigation.navigate(NAVIGATOR_CARD_PAYMENT, {
      paymentParams: { type: CreditCardPaymentType.WITHIN_OWN_CARDS, cardForPayment: card },
      settlement: outstandingBalance,
    })
  return (
    <Done
      picture={<CardIllustration sign={<CashIcon />} />}
      title={text('outstandingBalance.heading')}
      text={text('outstandingBalance.subHeading', { amount: aed(outstandingBalance) })}
      onBack={backToOpener}
      secondary={mayPay ? back : undefined}
      action={mayPay ? { label: text('outstandingBalance.primaryBtnText'), onPress: pay } : back}
    />
  )
}

export function Reasons({ navigation, route }: ScreenProps<typeof ROUTE_CARD_CANCELLATION_REASONS>) {
  const { t } = useTranslation()
  const text = useCardTexts(section)
  const { encryptedCardNumber: cardNumber, reasons } = route.params
  const [reason, setReason] = useState<number>()
  const { send, waiting } = useOrder(cancellation, {
    onSuccess: () => finishJourney(ROUTE_CARD_CANCELLATION_SUCCESS),
    onError: () => navigation.navigate(ROUTE_CARD_CANCELLATION_FAIL),
  })
  return (
    <Page
      title={text('screenTitle')}
      heading={text('reasons.reasonLabel')}
      action={{
        label: text('reasons.proceedBtnTxt'),
        testID: 'proceed-btnn',
        onPress: () => send({ cardNumber, reasonCode: String(reason) }),
        disabled: reason === undefined,
        loading: waiting,
      }}
    >
      <OptionBoxes
        options={reasons.map(({ id, label }) => ({
          id,
          label: t(`products.cards.cardCancellationReason.${label}`, { defaultValue: label }),
        }))}
        value={reason}
        onChange={setReason}
      />
      <InfoMessageRow infoMessage={text('reasons.warning')} />
    </Page>
  )
}

export function CancellationSuccess() {
  const text = useCardTexts(section)
  return (
    <Done
      title={text('success.heading')}
      text={text('success.desc')}
      action={{ label: text('success.home'), onPress: backToDashboard }}
    />
  )
}

export function CancellationError({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
  return (
    <Failed
      title={text('error.heading')}
      text={text('error.subHeading')}
      secondary={{ label: text('backBtnText'), testID: 'secondary-btn', onPress: backToOpener }}
      action={{
        label: text('tryAgainBtnText'),
        onPress: () => navigation.popTo(ROUTE_CARD_CANCELLATION_ENTRYPOINT),
      }}
    />
  )
}
