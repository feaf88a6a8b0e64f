import { Page, Text, useForm } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_ACTIVATION,
  ROUTE_CARD_ACTIVATION_FAIL,
  ROUTE_CARD_ACTIVATION_SUCCESS,
  ROUTE_CARD_PIN_SET,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAsk } from '@/core/state/useOrder'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { pendingActivationCardsOf } from '@/features/products/holdings/useProductSummary'
import { bodyOf, refOf } from '../../shared/card'
import { CardChoice, CardItem } from '../../shared/CardItems'
import { hasMonth, MonthField } from '../../shared/fields'
import { useCardTexts, useOwnCards } from '../../shared/hooks'
import { PinSetForm } from '../components/PinSetForm'
import { activation, validateExpiry } from '../state'
import '../texts'

const section = 'creditCards.maintainence.cardActivation.validateExpiry'

export function CardActivationList({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
  const { state } = useOwnCards()
  return (
    <CardChoice
      title={text('headerText')}
      state={state}
      items={pendingActivationCardsOf(state.response?.products)}
      onChoose={(cardDetails) => navigation.navigate(ROUTE_CARD_ACTIVATION, { cardDetails })}
    />
  )
}

/** Whoever knows the expiry date has the card in their hand. */
export function ValidateExpiryDate({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ACTIVATION>) {
  const text = useCardTexts(section)
  const { cardDetails: card = {} } = route.params
  const ref = refOf(card)
  const form = useForm(
    { date: '' },
    { date: (date) => !(date.length === 4 && hasMonth(date)) && text('enterValidExpiryText') },
  )
  const { send, waiting } = useAsk(validateExpiry, {
    onSuccess: ({ matches }, { expiryMonth, expiryYear }) =>
      matches
        ? navigation.navigate(ROUTE_CARD_PIN_SET, { ...ref, expiryMonth, expiryYear })
        : form.refuse('date', text('errorText')),
  })
  const check = form.submit(({ date }) =>
    send({
      cardNumber: ref.encryptedCardNumber,
      expiryMonth: date.slice(0, 2),
      expiryYear: date.slice(2),
      isChildCard: ref.isChildCard,
    }),
  )
  return (
    <Page
      title={text('headerText')}
      progress={1 / 3}
      action={{ label: text('btnText'), onPress: check, loading: waiting }}
    >
      <CardItem item={card} />
      <Text heighted>{text('inputDescription')}</Text>
      <MonthField autoFocus label={text('expiryDatelabel')} tip={text('helperText')} {...form.text('date')} />
    </Page>
  )
}

export function PinSet({ navigation, route }: ScreenProps<typeof ROUTE_CARD_PIN_SET>) {
  const headerText = useCardTexts(section)('headerText')
  const { expiryMonth, expiryYear, ...card } = route.params
  const { sendWithCode } = useOrderWithCode(activation, {
    onSuccess: () => finishJourney(ROUTE_CARD_ACTIVATION_SUCCESS, { isChildCard: card.isChildCard }),
    onError: ({ errorCode }) => navigation.navigate(ROUTE_CARD_ACTIVATION_FAIL, { errorCode: errorCode || '-1' }),
  })
  return (
    <PinSetForm
      title={headerText}
      progress={2 / 3}
      handleSubmit={(pin) =>
        sendWithCode({ ...bodyOf(card), expiryMonth, expiryYear, pin }, { header: { headerText } })
      }
    />
  )
}
