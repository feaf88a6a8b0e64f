import { useState } from 'react'
import { Balance, ListRow, Loaded, Page, PageFooter, Section, SkeletonRows } from '@/core/components'
import { HelpIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_CARD_CASHBACK_DETAIL,
  ROUTE_CARD_CASHBACK_FAIL,
  ROUTE_CARD_CASHBACK_FAQ,
  ROUTE_CARD_CASHBACK_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { CardItem } from '../../shared/CardItems'
import { CentsField } from '../../shared/CentsField'
import { aed } from '../../shared/card'
import { enquiryCashback, redeemCashback } from '../state'

export default function CashbackDetails({ navigation, route }: ScreenProps<typeof ROUTE_CARD_CASHBACK_DETAIL>) {
  const text = useSegmentTexts('productCreditCard.creditCards.cashback')
  const card = route.params.productDetails
  const cardNumber = card.encryptedCardNumber ?? ''
  const cashback = useRead(enquiryCashback, { cardNumber })
  const [amount, setAmount] = useState(0)
  const { send, waiting } = useOrder(redeemCashback, {
    onSuccess: (_, order) =>
      finishJourney(ROUTE_CARD_CASHBACK_SUCCESS, { redeemCashbackAmount: order.amount, cardNo: card.cardNo }),
    onError: () => navigation.navigate(ROUTE_CARD_CASHBACK_FAIL),
  })
  return (
    <Page title={text('title')}>
      <CardItem item={card} />
      <Loaded
        state={cashback}
        isEmpty={({ redeemableAmount }) => !redeemableAmount}
        empty={{ title: text('noneTitle'), text: text('noneDesc') }}
        skeleton={<SkeletonRows count={2} rowHeight={106} />}
      >
        {({ redeemableAmount, minimumAmount = 0 }) => (
          <>
            <Section
              title={text('available')}
              link={{ label: text('redeemAll'), onPress: () => setAmount(redeemableAmount) }}
            >
              <Balance size="page" currency="AED" amount={redeemableAmount} />
            </Section>
            <CentsField
              label={text('enterAmountInputLabel')}
              tip={minimumAmount > 0 ? text('inputHelperText', { amount: aed(minimumAmount) }) : undefined}
              error={amount > redeemableAmount && text('inputValidError')}
              value={amount}
              onChange={setAmount}
            />
            <PageFooter
              action={{
                label: text('redeem'),
                onPress: () => send({ cardNumber, amount }),
                loading: waiting,
                disabled: !amount || amount < minimumAmount || amount > redeemableAmount,
              }}
            />
          </>
        )}
      </Loaded>
      <ListRow
        icon={<HelpIcon />}
        title={text('faqCTATitle')}
        text={text('faqCTADesc')}
        onPress={() => navigation.navigate(ROUTE_CARD_CASHBACK_FAQ)}
      />
    </Page>
  )
}
