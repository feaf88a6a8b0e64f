import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { Accordion, Permission, ProductType, Spacer, Text } from '@/core/components'
import { ProductStatus } from '@/core/components/products/productTypes'
import {
  NAVIGATOR_CARD_BEPP,
  NAVIGATOR_REWARDS_STACK,
  ROUTE_CARD_BEPP_TRANSACTION_DETAILS,
  ROUTE_REWARDS_LANDING_PAGE,
} from '@/core/navigation/routeNames'
import { isRouteDeclared } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { faqData } from '@/features/cards/faqs/faqData'
import { ProductDataItemList } from '../summary/ProductDataItemList'
import { RewardsCentreTile } from '../summary/RewardsCentreTile'
import type { ProductDetails } from '../types'
import { BalanceEppEntryTile } from './BalanceEppEntryTile'
import { creditCardLastPaymentsData } from './cardProductActions'

type Props = { card: ProductDetails; navigation: NavigationProp<ParamListBase> }

/** The card itself: what is due, what the bank offers for it, and answers for new holders. */
export function YourCard({ card, navigation }: Props) {
  const { t } = useTranslation()
  return (
    <>
      <Text variant="subtitle2" role="heading">
        {t('products.cards.payments')}
      </Text>
      <ProductDataItemList productDataItems={creditCardLastPaymentsData(t, card)} />
      <Spacer size="lg" />
      {isRouteDeclared(NAVIGATOR_CARD_BEPP) && card.encryptedCardNumber && (
        <Permission restrictKeys={[ActionKeys.CARDS_BEPP_ENTRY_TILE]}>
          <BalanceEppEntryTile
            encryptedCardNumber={card.encryptedCardNumber}
            cardProductDetails={card}
            onPress={() => navigation.navigate(NAVIGATOR_CARD_BEPP, { screen: ROUTE_CARD_BEPP_TRANSACTION_DETAILS })}
          />
          <Spacer size="md" />
        </Permission>
      )}
      {isRouteDeclared(NAVIGATOR_REWARDS_STACK) && (
        <RewardsCentreTile
          productDetails={{ ...card, productType: ProductType.CreditCard }}
          onPress={() => navigation.navigate(NAVIGATOR_REWARDS_STACK, { screen: ROUTE_REWARDS_LANDING_PAGE })}
        />
      )}
      {card.cardStatus === ProductStatus.DIGITALLY_ACTIVE && <Questions />}
    </>
  )
}

function Questions() {
  const { t } = useTranslation()
  return (
    <>
      <Text variant="subtitle2" role="heading">
        {t('products.cards.questions')}
      </Text>
      <Spacer size="md" />
      {faqData(t).map(({ id, question, answer }) => (
        <Accordion key={id} left={<></>} middle={<Text variant="subtitle3">{question}</Text>}>
          <Text heighted variant="paragraph4">
            {answer}
          </Text>
          <Spacer size="md" />
        </Accordion>
      ))}
    </>
  )
}
