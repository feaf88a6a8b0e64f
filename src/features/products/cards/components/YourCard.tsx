/*
 * Stacks the content of a card's tab: the picture with its printed number, the limit bar, the last
 * payments, a link to the details, and then offers and questions. The card's own fields choose the
 * sections: its type decides between a message and the payments, its number is needed for the
 * instalment tile, and its status for the questions. Entitlements hide the link and the tiles
 * separately. Nothing is fetched directly in this component; the caller passes the card and says
 * whether its details are still on their way.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import {
  Accordion,
  ActionItem,
  Icon,
  ICON_SIZE,
  Permission,
  ProductType,
  SkeletonRows,
  Spacer,
  Text,
} from '@/core/components'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { ProductStatus } from '@/core/components/products/productTypes'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_CARD_BEPP_TRANSACTION_DETAILS, ROUTE_REWARDS_LANDING_PAGE } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { isAllowed } from '@/core/session/entitlements'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { getNavigationTo } from '../../shared/productActionOptions'
import { ACTION_OPTIONS } from '../../shared/productActions'
import type { ProductDetails } from '../../shared/types'
import { ProductDataItemList } from '../../summary/components/ProductDataItemList'
import { RewardsCentreTile } from '../../summary/components/RewardsCentreTile'
import { creditCardLastPaymentsData, getCardsActions } from '../cardProductActions'
import { getLabels } from '../cardTexts'
import { faqData } from '../faqs/faqData'
import { CardDisplay } from './CardDisplay'
import { CardLimit } from './CardSummary'

/**
 * The tile's module is imported through a function, so its code isn't part of this module's static
 * imports. The loader expects the component itself, hence the step that picks the named export.
 */
const BalanceEppEntryTile = lazyComponent(() =>
  import('@/features/cards/bepp/components/BalanceEppEntryTile').then((module) => module.BalanceEppEntryTile),
)

/**
 * The card may be incomplete while isAwaited is true, so a section that needs a late field has to
 * check for it.
 */
type Props = {
  card: ProductDetails
  productSubType?: string
  navigation: Navigation
  /** The card's details are still loading. */
  isAwaited: boolean
}

/** The card's own tab: its payments, the bank's offers, and FAQs for new holders. */
export function YourCard({ card, productSubType, navigation, isAwaited }: Props) {
  // The same translate function goes to the label, payment and navigation helpers, so their texts
  // follow the current language.
  const { t } = useTranslation()
  const ink = inkOf(useTheme(), 'action')
  // Undefined when the card's actions don't include its details, so that no target is built for a
  // link that won't be drawn. The link below needs both this target and the entitlement in the
  // card's actionList; either one missing hides it.
  const details = getCardsActions(card).includes(ACTION_OPTIONS.CARD_DETAILS)
    ? getNavigationTo(ProductType.CreditCard, card, ACTION_OPTIONS.CARD_DETAILS, card.nickname, t, productSubType)
    : undefined
  // The supplementary check comes before the loading check, so such a card shows its message at
  // once instead of placeholder rows. The picture's key is the shortCode: another code mounts a
  // new CardDisplay, which drops the loading and failed state of the previous picture.
  return (
    <>
      <CardDisplay
        key={card.shortCode}
        front
        shortCode={card.shortCode}
        cardStatus={card.cardStatus}
        cardNo={getLabels(t, card).cardNo}
        holder={card.cardHolderName}
      />
      <CardLimit card={card} />
      {card.cardType === 'S' ? (
        <Text heighted grey>
          {t('global.supplementaryCardMessage')}
        </Text>
      ) : isAwaited ? (
        // As many as its payments and the row below them.
        <SkeletonRows count={5} rowHeight={TOUCH_TARGET + spacing.sm} />
      ) : (
        <ProductDataItemList productDataItems={creditCardLastPaymentsData(t, card)} />
      )}
      {details && isAllowed(card.actionList, ActionKeys.CARD_DETAILS) && (
        <ActionItem
          size="sm"
          middle={
            <Text variant="buttonLink2" color={ink}>
              {t('productActions.cardDetails')}
            </Text>
          }
          alignRight="center"
          right={
            <Icon size={ICON_SIZE.S}>
              <ChevronForwardIcon />
            </Icon>
          }
          onSelect={() => navigation.navigate(details.route, details.params)}
        />
      )}
      <Spacer size="lg" />
      <Permission restrictKeys={[ActionKeys.ORVANAREWARDS_VIEW]}>
        <RewardsCentreTile
          productDetails={{ ...card, productType: ProductType.CreditCard }}
          onPress={() => navigation.navigate(ROUTE_REWARDS_LANDING_PAGE)}
        />
      </Permission>
      {/* Last, because the bank may take some time to offer it. */}
      {card.encryptedCardNumber && (
        <Permission restrictKeys={[ActionKeys.CARDS_BEPP_ENTRY_TILE]}>
          <BalanceEppEntryTile
            encryptedCardNumber={card.encryptedCardNumber}
            cardProductDetails={card}
            onPress={() => navigation.navigate(ROUTE_CARD_BEPP_TRANSACTION_DETAILS, { creditCard: card })}
          />
          <Spacer size="md" />
        </Permission>
      )}
      {card.cardStatus === ProductStatus.DIGITALLY_ACTIVE && <Questions />}
    </>
  )
}

/**
 * Shown for digitally active cards only. Each question opens separately in its own Accordion, and
 * faqData's ids from 1 to 10 serve as the keys. The empty fragment fills the left slot without
 * drawing anything.
 */
function Questions() {
  const { t } = useTranslation()
  return (
    <>
      <Text variant="subtitle2" role="heading">
        {t('products.cards.questions')}
      </Text>
      <Spacer size="md" />
      {faqData(t).map(({ id, question, answer }) => (
        <View key={id} style={{ marginBottom: spacing.sm }}>
          <Accordion left={<></>} middle={<Text variant="subtitle3">{question}</Text>}>
            <Text heighted variant="paragraph4" style={{ marginHorizontal: spacing.md, marginBottom: spacing.sm }}>
              {answer}
            </Text>
          </Accordion>
        </View>
      ))}
    </>
  )
}
