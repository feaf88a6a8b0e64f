import { Page, Text, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_ACTIVATION, ROUTE_CARD_PIN_SET } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { CardItem } from '../../shared/CardItems'
import { refOf } from '../../shared/card'
import { hasMonth, MonthField } from '../../shared/fields'
import { validateExpiry } from '../state'

/** The expiry date proves that the customer has the physical card. */
export default function ValidateExpiryDate({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ACTIVATION>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardActivation.validateExpiry')
  const { cardDetails: card } = route.params
  const ref = refOf(card)
  const form = useForm(
    { date: '' },
    { date: (date) => !(date.length === 4 && hasMonth(date)) && text('enterValidExpiryText') },
    { keeps: false },
  )
  const { send, waiting } = useLazyRead(validateExpiry, {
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
