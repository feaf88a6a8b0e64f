import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_CONTROL, type ROUTE_DEBIT_CARD_CONTROL_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { cards } from '@/features/products/holdings/state'
import type { CardsAnswer } from '@/features/products/holdings/types'
import { CardChoice } from '../../shared/CardItems'

/** The debit cards of an account. If there is only one, it opens immediately. */
export default function DebitCardControlList({ navigation, route }: ScreenProps<typeof ROUTE_DEBIT_CARD_CONTROL_LIST>) {
  const text = useSegmentTexts('productCreditCard.creditCards.debitCardControlList')
  const ofAccount = (summary: CardsAnswer | null) =>
    (summary?.products?.debitCard ?? []).filter(
      (card) => card.cardAccountNumber === route.params.productDetails.accountNumber,
    )
  const state = useRead(cards, undefined, {
    onSuccess: (summary) => {
      const [cardDetails, another] = ofAccount(summary)
      if (cardDetails && !another && navigation.isFocused()) navigation.replace(ROUTE_CARD_CONTROL, { cardDetails })
    },
  })
  return (
    <CardChoice
      title={text('debitCardControlPageTitle')}
      heading={text('selectDebitCardLabel')}
      emptyTitle={text('emptyDebitCardTitle')}
      state={state}
      items={ofAccount(state.response)}
      onChoose={(cardDetails) => navigation.navigate(ROUTE_CARD_CONTROL, { cardDetails })}
    />
  )
}
