import { StyleSheet } from 'react-native'
import { BannerItem, Card, ListRow, Loaded, Page, Section, SkeletonBlock, SkeletonRows, Text } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { spacing } from '@/core/components/spacing/Spacer'
import { SourcePicker } from '@/core/journey/SourcePicker'
import {
  ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS,
  ROUTE_CARD_EXISTING_DEAL_DETAIL,
  type ROUTE_CARD_YOUR_DEALS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { CardItem } from '../../shared/CardItems'
import { aed } from '../../shared/card'
import { dealName } from '../dealName'
import { type DealAmountResponse, type ExistingDeal, getExistingDeals } from '../state'
import { useDealCard } from '../useDealCard'

export default function YourCardDeals({ navigation, route }: ScreenProps<typeof ROUTE_CARD_YOUR_DEALS>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal.instantCash')
  const { card, isViewed, availableCredit, offer, picker, loaded } = useDealCard(route.params)
  const cardNumber = card?.encryptedCardNumber
  const booked = useRead(getExistingDeals, { cardAccountNumber: card?.cardAccountNumber ?? '' }, { skip: !card })

  const offersOf = ({ ecOfferText, btOfferText }: DealAmountResponse) =>
    [
      { kind: 'ec', desc: ecOfferText, picture: 'easy_cash' },
      { kind: 'bt', desc: btOfferText, picture: 'balance_transfer' },
    ].filter(({ desc }) => desc)
  const banners = (answer: DealAmountResponse) =>
    offersOf(answer).length && availableCredit !== 0 ? (
      offersOf(answer).map(({ kind, desc, picture }) => (
        <Card.Base key={kind} flat border style={styles.offer}>
          <BannerItem
            item={{
              title: text(`${kind}BannerTitle`),
              desc,
              ctaLabel: text(`${kind}CTA`),
              image: pictureUrl(`cards/mobile/instant-cash/${picture}@3x.png`),
              ctaClickHandler: () =>
                navigation.navigate(ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS, { bt: kind === 'bt', cardNumber }),
            }}
          />
        </Card.Base>
      ))
    ) : (
      <Text grey>{text('emptyOffersTitle')}</Text>
    )
  const rows = ({ deals = [] }: { deals?: ExistingDeal[] }) =>
    deals.map((dealData, at) => (
      <ListRow
        key={at}
        title={aed(dealData.purchaseAmt)}
        text={`${dealName(text, dealData)} · ${text('repaymentPeriodValue', { tenure: dealData.dealTerm })}`}
        onPress={() => navigation.navigate(ROUTE_CARD_EXISTING_DEAL_DETAIL, { dealData })}
      />
    ))

  return (
    <Page title={text('title')}>
      <Loaded {...loaded}>
        {() => (
          <>
            {route.params.hideCardSelection && isViewed && card ? (
              <CardItem item={card} />
            ) : (
              <SourcePicker {...picker} />
            )}
            {!!card && (
              <>
                <Section title={text('offers')}>
                  <Loaded state={offer} skeleton={<SkeletonBlock />}>
                    {banners}
                  </Loaded>
                </Section>
                <Section title={text('booked')} gap="none">
                  <Loaded
                    state={booked}
                    skeleton={<SkeletonRows count={2} />}
                    isEmpty={({ deals }) => !deals?.length}
                    empty={{ title: text('emptyExistingTitle'), text: text('emptyExistingDesc') }}
                  >
                    {rows}
                  </Loaded>
                </Section>
              </>
            )}
          </>
        )}
      </Loaded>
    </Page>
  )
}

// `overflow` keeps the banner's background within the rounded corners.
const styles = StyleSheet.create({ offer: { overflow: 'hidden', paddingHorizontal: 0, paddingVertical: spacing.sm } })
