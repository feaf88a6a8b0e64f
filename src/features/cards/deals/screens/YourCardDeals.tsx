import { BannerItem, ListRow, Loaded, Page, Section, SkeletonBlock, SkeletonRows, Text } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { SourcePicker } from '@/core/journey/SourcePicker'
import {
  ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS,
  ROUTE_CARD_EXISTING_DEAL_DETAIL,
  type ROUTE_CARD_YOUR_DEALS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import type { Translate } from '@/core/i18n/textKeys'
import { maskNumber } from '@/core/utils/masks'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { aed } from '../../shared/card'
import { CardItem } from '../../shared/CardItems'
import { useCardTexts } from '../../shared/hooks'
import { type DealAmountResponse, type ExistingDeal, getExistingDeals } from '../state'
import { useDealCard } from '../useDealCard'
import '../texts'

const section = 'creditCards.maintainence.bookDeal.instantCash'

export function YourCardDeals({ navigation, route }: ScreenProps<typeof ROUTE_CARD_YOUR_DEALS>) {
  const text = useCardTexts(section)
  const { card, isViewed, isUsedUp, offer, picker, loaded } = useDealCard()
  const cardNumber = card?.encryptedCardNumber
  const booked = useRead(getExistingDeals, { cardAccountNumber: card?.cardAccountNumber ?? '' }, { skip: !card })

  const offersOf = ({ ecOfferText, btOfferText }: DealAmountResponse) =>
    [
      { kind: 'ec', desc: ecOfferText, picture: 'easy_cash' },
      { kind: 'bt', desc: btOfferText, picture: 'balance_transfer' },
    ].filter(({ desc }) => desc)
  const banners = (answer: DealAmountResponse) =>
    offersOf(answer).length && !isUsedUp ? (
      offersOf(answer).map(({ kind, desc, picture }) => (
        <BannerItem
          key={kind}
          item={{
            title: text(`${kind}BannerTitle`),
            desc,
            ctaLabel: text(`${kind}CTA`),
            image: pictureUrl(`cards/mobile/instant-cash/${picture}@3x.png`),
            ctaClickHandler: () =>
              navigation.navigate(ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS, { bt: kind === 'bt', cardNumber }),
          }}
        />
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
      </Loaded>
    </Page>
  )
}

/** A kind of deal for which there is no text goes by the bank's word. */
const dealName = (text: Translate<'title'>, { dealFinalType }: ExistingDeal) =>
  dealFinalType ? text(`types.${dealFinalType}`, { defaultValue: dealFinalType }) : text('title')

export function ExistingDealDetail({ route }: ScreenProps<typeof ROUTE_CARD_EXISTING_DEAL_DETAIL>) {
  const text = useCardTexts(section)
  const deal = route.params.dealData
  return (
    <Page title={text('title')} heading={text('details', { type: dealName(text, deal) })}>
      <ReviewList
        rows={[
          { label: text('dealTypeLabel'), value: dealName(text, deal), note: maskNumber(deal.cardNo) },
          { label: text('dealAmountLabel'), value: aed(deal.purchaseAmt) },
          { label: text('amountRepaidLabel'), value: aed(deal.repymtTotal) },
          { label: text('outstandingLabel'), value: aed(deal.outstandingAmt), strong: true },
          {
            label: text('repaymentPeriodLabel'),
            value: deal.dealTerm && text('repaymentPeriodValue', { tenure: deal.dealTerm }),
          },
          { label: text('monthlyInstalmentLabel'), value: aed(deal.amountRepaid) },
          { label: text('expiryDateLabel'), value: deal.dealExpiryDate },
          { label: text('bookingDateLabel'), value: deal.dealEffectiveDate },
        ]}
      />
    </Page>
  )
}
