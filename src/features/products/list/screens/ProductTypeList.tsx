import { Fragment, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { reportClick } from '@/core/analytics/reportClick'
import {
  AppTitledHeader,
  Layout,
  LineSeparator,
  NoRecord,
  PageFooter,
  Permission,
  Product,
  ProductType,
  ProductVariant,
  SkeletonRows,
  Spacer,
  TapToRefresh,
  Text,
} from '@/core/components'
import { SlideUpListModal } from '@/core/components/forms/SlideUpListModal'
import type { ProductKind } from '@/core/components/products/productTypes'
import type { Translate } from '@/core/i18n/textKeys'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import {
  ROUTE_CASA_CREATE_NEW_ACCOUNT,
  ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT,
  ROUTE_PRODUCT_INFO_VIEW,
  ROUTE_PRODUCT_LIST_VIEW,
} from '@/core/navigation/routeNames'
import type { FreeRoute, ScreenProps } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { WithheldPage } from '@/core/navigation/WithheldPage'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { getViewProductPermissionsKeys } from '@/core/utils/segments'
import { testProps } from '@/core/utils/testProps'
import type { CardProduct } from '../../holdings/types'
import { InvitationTile } from '../../instalments/components/InvitationTile'
import { getProductInfo } from '../../shared/productInfo'
import {
  getCardCount,
  getDisplayProducts,
  getEmptyState,
  getFilteredCards,
  getNavtigateTo,
  getProductStatusCategories,
  getUngrouped,
} from '../../shared/productUtilities'
import { ClearProductDetails, clearTransactions } from '../../state'
import { useListedProducts } from '../useListedProducts'

const WealthServices = lazyComponent(() =>
  import('@/features/wealth/onboarding/components/WealthServices').then((module) => module.WealthServices),
)

type Props = ScreenProps<typeof ROUTE_PRODUCT_LIST_VIEW>

/** Shown above the cards of a card selection. */
type Note = { displayText: true; text: string; cardType: 'S' }
type Listed = object & { assetCode?: string }

/** Shown in place of investments that the customer doesn't have yet. */
type Offer = NonNullable<ReturnType<typeof getEmptyState>>
const isOffer = (item: object): item is Offer => 'status' in item && item.status === 'NOT_FOUND'

const isNote = (item: object): item is Note => 'displayText' in item

function pageOf(type: ProductKind, productSubType: string | undefined, item: object) {
  const own = () => linkTo(ROUTE_PRODUCT_INFO_VIEW, { productDetails: item, productType: type, productSubType })
  return getNavtigateTo(type, productSubType, item) ?? own()
}

type Group = { status: string; title?: string; shown: readonly object[] }

/** Groups the products by the statuses of their type, with offers for missing ones. */
function groupsOf(type: ProductKind, products: readonly object[], t: Translate, segmentText: Translate): Group[] {
  const categories = getProductStatusCategories(type, segmentText)
  if (!categories.length) return [{ status: type, shown: products }]
  const groups: Group[] = categories.map(({ status, title }) => ({
    status,
    title,
    // Some missing products have no offer.
    shown: getDisplayProducts(products, type, status, t).filter((item) => !isOffer(item) || item.route),
  }))
  const others = getUngrouped(products, type, t)
  const title = groups.some((group) => group.title && group.shown.length) ? t('products.list.others') : undefined
  return [...groups, { status: 'others', title, shown: others }]
}

/** Where a customer opens a further product of a type, and the key that restricts it. */
const openings: Partial<Record<ProductKind, { route: FreeRoute; key: string }>> = {
  [ProductType.Account]: { route: ROUTE_CASA_CREATE_NEW_ACCOUNT, key: ActionKeys.ACCOUNTS_APPLY },
  [ProductType.Deposit]: { route: ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT, key: ActionKeys.DEPOSITS_APPLY },
}

/** The restriction keys of the home apply here, too, because a link can open the list directly. */
const viewKeys: Partial<Record<ProductKind, string>> = {
  [ProductType.Account]: ActionKeys.ACCOUNTS_VIEW,
  [ProductType.CreditCard]: ActionKeys.CARDS_VIEW,
  [ProductType.Loan]: ActionKeys.LOANS_VIEW,
  [ProductType.Deposit]: ActionKeys.DEPOSITS_VIEW,
  [ProductType.VelmoraTavrinor]: ActionKeys.VELMORATAVINOR_VIEW,
}

export default function ProductTypeList(props: Props) {
  const { type = ProductType.Account } = props.route.params?.productSelectedInfo ?? {}
  const key = viewKeys[type]
  const isWithheld = useEntitlement().isActionRestricted
  return key && isWithheld(key) ? <WithheldPage /> : <ProductsOfType {...props} />
}

/** All products of one type that the customer has. */
function ProductsOfType({ navigation, route }: Props) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const dispatch = useDispatch()
  const { type = ProductType.Account, color } = route.params?.productSelectedInfo ?? {}
  const { products, loading, error, fetch } = useListedProducts(type)
  const [choice, setChoice] = useState<(Note | Listed)[]>([])
  const cards = type === ProductType.CreditCard ? (products as CardProduct[]) : []

  const selectListedProduct = (item: Listed, productSubType: string | undefined, inChooser: boolean) => {
    const { assetCode = '' } = item
    reportClick(`${type}_Card`, { productName: type, productVariant: assetCode, screenName: `${type}_List` })

    if (type === ProductType.CreditCard && !inChooser) {
      const ofThisCard = getFilteredCards(cards, item as CardProduct)
      const note: Note = { displayText: true, text: t('global.supplementaryCardMessage'), cardType: 'S' }
      if (ofThisCard.length > 1) return setChoice([note, ...ofThisCard])
    }
    setChoice([])
    const page = pageOf(type, productSubType, item)
    dispatch(ClearProductDetails())
    dispatch(clearTransactions())
    navigation.navigate(page.route, page.params)
  }

  const renderListedProduct = (index: number, item: Note | Listed, inChooser = false) => {
    if (isNote(item)) return <ChooserNote text={item.text} />
    const { productSubType, ...display } = getProductInfo(type, item, segmentText)
    const isInvestment = type === ProductType.Investment
    return (
      <Permission restrictKeys={getViewProductPermissionsKeys(display.currency)}>
        <Product
          {...display}
          {...testProps(`${type}${index}`)}
          key={display.identifier}
          cardColor={color}
          variant={isInvestment ? ProductVariant.InvestmentProduct : ProductVariant.StackedTextHeaded}
          noOfCards={inChooser ? 0 : getCardCount(cards, item as CardProduct, type)}
          type={type}
          onSelect={() => selectListedProduct(item, productSubType, inChooser)}
        />
      </Permission>
    )
  }

  const opening = openings[type]
  const groups = groupsOf(type, products, t, segmentText)
  const renderProducts = () => {
    if (error) return <TapToRefresh onTap={fetch} />
    if (loading && !products.length) return <SkeletonRows count={3} />
    if (!groups.some(({ shown }) => shown.length)) return <NoRecord title={t('products.list.empty')} />
    return groups.map(({ status, title, shown }) => (
      <Fragment key={status}>
        {title && shown.length > 0 && (
          <>
            <Text variant="subtitle2" role="heading">
              {title}
            </Text>
            <Spacer size="sm" />
          </>
        )}
        {shown.map((item, index) => (
          <Fragment key={index}>
            {isOffer(item) ? (
              <OfferTile offer={item} onPress={() => navigation.navigate(item.route, item.params)} />
            ) : (
              renderListedProduct(index, item)
            )}
            <Spacer size="md" />
          </Fragment>
        ))}
      </Fragment>
    ))
  }

  return (
    <Layout.Scrollable
      header={
        <AppTitledHeader
          hideRight
          title={segmentText(`products.list.titles.${type}`, { defaultValue: '' })}
          handleLeft={() => navigation.goBack()}
        />
      }
    >
      <Spacer size="sm" />
      {renderProducts()}
      {type === ProductType.Investment && <WealthServices />}
      {opening && (
        <Permission restrictKeys={[opening.key]}>
          <PageFooter
            action={{
              label: t(`products.list.open.${type}`, { defaultValue: '' }),
              onPress: () => navigation.navigate(opening.route),
            }}
          />
        </Permission>
      )}
      <SlideUpListModal
        variant="animatedSlideUp"
        title={t('global.cardSpendDetails')}
        visible={choice.length > 0}
        listData={choice}
        renderSeparator={Spacer}
        onDismiss={() => setChoice([])}
        renderItem={({ item, index }) => <View>{renderListedProduct(index, item, true)}</View>}
      />
    </Layout.Scrollable>
  )
}

/** Explains supplementary cards above the choice of a card. */
const ChooserNote = ({ text }: { text: string }) => (
  <>
    <Spacer size="md" />
    <Text>{text}</Text>
    <Spacer size="md" />
    <LineSeparator />
    <Spacer size="md" />
  </>
)

const OfferTile = ({ offer, onPress }: { offer: Offer; onPress: () => void }) => (
  <Permission restrictKeys={offer.requiredKeys}>
    <InvitationTile onPress={onPress}>
      <Text variant="subtitle3">{offer.cardTitle}</Text>
      <Text variant="paragraph5">{offer.cardSubTitle}</Text>
    </InvitationTile>
  </Permission>
)
