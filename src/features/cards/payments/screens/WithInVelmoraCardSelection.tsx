import { ListRow, Loaded, Page, Permission, Section, SkeletonRows, Text } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD,
  ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS,
  ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS,
  type ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsAwaited } from '@/core/state/useIsAwaited'
import { useLast } from '@/core/state/useLast'
import { useRead } from '@/core/state/useRead'
import { CardBiller } from '@/features/bills/billerCodes'
import { billPaymentBeneficiaries } from '@/features/bills/state'
import { isReplacedCard } from '@/features/products/cards/isReplacedCard'
import { CardItem } from '../../shared/CardItems'
import type { AnyCard } from '../../shared/card'
import { useOwnCards } from '../../shared/hooks'
import { CardBeneficiaryItem } from '../components/CardBeneficiaryItem'
import { CreditCardPaymentType } from '../types'

export default function WithInVelmoraCardSelection({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION>) {
  const text = useSegmentTexts('productCreditCard.creditCards.payments')
  const { fromAccount } = route.params
  const { state, creditCards } = useOwnCards()
  const payable = creditCards.filter((card) => !isReplacedCard(card))
  const listed = useLast(
    useAppSelector(({ dashboard }) => dashboard.widgets.productSummary.card.response?.products?.crd),
  )
  const areCardsAwaited = useIsAwaited(state.loading && !state.response)
  const saved = useRead(billPaymentBeneficiaries)
  const pay = (cardForPayment: AnyCard) =>
    navigation.navigate(ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS, {
      paymentParams: { type: CreditCardPaymentType.WITHIN_OWN_CARDS, cardForPayment },
      fromAccount,
    })
  return (
    <Page title={text('title')}>
      <Section title={text('payToCard.ownCards')} gap="none">
        <Loaded state={state} skeleton={<SkeletonRows count={listed?.length} rowHeight={66} />}>
          {() =>
            payable.length ? (
              payable.map((card) => <CardItem key={card.encryptedCardNumber} item={card} onPress={() => pay(card)} />)
            ) : (
              <Text grey>{text('payToCard.noOwnCards')}</Text>
            )
          }
        </Loaded>
      </Section>
      {/* Until the number of cards above is known, it would be pushed down. */}
      {(listed || !areCardsAwaited) && (
        <Section title={text('payToCard.otherCards')} gap="none">
          {/* Above the saved cards, so that it stays in place when they arrive. */}
          <Permission restrictKeys={[ActionKeys.BENEFICIARY_ADD]}>
            <ListRow
              icon={<PlusIcon />}
              title={text('payToCard.addVelmora')}
              onPress={() => navigation.navigate(ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD, { withinVelmora: true })}
            />
          </Permission>
          <Loaded state={saved} isEmpty={() => false} skeleton={<SkeletonRows count={1} />}>
            {(all) =>
              all
                .filter(({ serviceTypeCode }) => serviceTypeCode === CardBiller.CCP)
                .map((beneficiary) => (
                  <CardBeneficiaryItem
                    key={beneficiary.id}
                    item={beneficiary}
                    onSelect={() =>
                      navigation.navigate(ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS, { beneficiary, fromAccount })
                    }
                  />
                ))
            }
          </Loaded>
        </Section>
      )}
    </Page>
  )
}
