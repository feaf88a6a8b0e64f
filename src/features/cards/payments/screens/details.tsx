import { ListRow, Loaded, Page, Permission, Section, SkeletonRows, Text } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD,
  ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS,
  ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS,
  type ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useRead } from '@/core/state/useRead'
import { CardBiller } from '@/features/beneficiaries/billPayment/billerCodes'
import { billPaymentBeneficiaries, limitForBP } from '@/features/beneficiaries/billPayment/state'
import type { CardDetails } from '@/features/products/types'
import { fetchSupLimit } from '../../control/state'
import type { AnyCard } from '../../shared/card'
import { CardItem } from '../../shared/CardItems'
import { useCardTexts, useOwnCards } from '../../shared/hooks'
import { CardBeneficiaryItem } from '../components/CardBeneficiaryItem'
import { PaymentForm } from '../components/PaymentForm'
import { CreditCardPaymentType } from '../types'
import '../texts'

export function WithInVelmoraCardSelection({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION>) {
  const text = useCardTexts('creditCards.payments')
  const { fromAccount } = route.params
  const { state, creditCards } = useOwnCards()
  const saved = useRead(billPaymentBeneficiaries)
  const pay = (cardForPayment: AnyCard) =>
    navigation.navigate(ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS, {
      paymentParams: { type: CreditCardPaymentType.WITHIN_OWN_CARDS, cardForPayment },
      fromAccount,
    })
  return (
    <Page title={text('title')}>
      <Section title={text('payToCard.ownCards')} gap="none">
        <Loaded state={state} skeleton={<SkeletonRows count={2} />}>
          {() =>
            creditCards.length ? (
              creditCards.map((card) => (
                <CardItem key={card.encryptedCardNumber} item={card} onPress={() => pay(card)} />
              ))
            ) : (
              <Text grey>{text('payToCard.noOwnCards')}</Text>
            )
          }
        </Loaded>
      </Section>
      <Section title={text('payToCard.otherCards')} gap="none">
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
        <Permission restrictKeys={[ActionKeys.BENEFICIARY_ADD]}>
          <ListRow
            icon={<PlusIcon />}
            title={text('payToCard.addVelmora')}
            onPress={() => navigation.navigate(ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD, { withinVelmora: true })}
          />
        </Permission>
      </Section>
    </Page>
  )
}

export function OwnAccountPaymentDetails({ route }: ScreenProps<typeof ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS>) {
  const text = useCardTexts('creditCards.payments')
  const { paymentParams, fromAccount, settlement } = route.params
  const card = paymentParams.cardForPayment
  const details = useRead(fetchSupLimit, { cardNumber: card.encryptedCardNumber ?? '' })
  /** Of two names for one amount the first stands. */
  const amountsOf = ({ totalPaymentDue, outstandingBalance, minimumPaymentDue }: CardDetails) =>
    Object.entries({ outstandingBalance: settlement ?? outstandingBalance, totalPaymentDue, minimumPaymentDue })
      .map(([key, amount]) => ({ label: text(`ownAccountDetails.${key}`), amount: Number(amount) }))
      .filter(({ amount }, at, all) => amount > 0 && all.findIndex((one) => one.amount === amount) === at)
  return (
    <Page title={text('title')}>
      <CardItem item={card} />
      <Loaded state={details}>
        {(due) => <PaymentForm payee={paymentParams} fromAccount={fromAccount} offered={amountsOf(due)} />}
      </Loaded>
    </Page>
  )
}

export function OtherCardPaymentDetails({ route }: ScreenProps<typeof ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS>) {
  const text = useCardTexts('creditCards.payments')
  const { beneficiary, fromAccount } = route.params
  const { serviceTypeCode, id } = beneficiary
  const limits = useRead(limitForBP, { beneficiaryTypeCode: serviceTypeCode, beneficiaryId: id })
  const type =
    serviceTypeCode === CardBiller.CCP
      ? CreditCardPaymentType.WITHIN_OTHER_CARDS
      : CreditCardPaymentType.OTHER_BANK_CARDS
  return (
    <Page title={text('title')}>
      <CardBeneficiaryItem item={beneficiary} />
      <PaymentForm
        payee={{ type, cardForPayment: beneficiary }}
        fromAccount={fromAccount}
        max={limits.response?.currentAvailableAmount}
      />
    </Page>
  )
}
