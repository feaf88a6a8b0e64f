import { useState } from 'react'
import { View } from 'react-native'
import { ActionItem, Icon, SlideUpSheet, TapToRefresh } from '@/core/components'
import { MoreIcon } from '@/core/components/icons/drawings'
import type { ProductKind } from '@/core/components/products/productTypes'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { ROUTE_AMORTIZATION_DETAIL_VIEW, ROUTE_CARD_ACTIVATION, ROUTE_CMN_MESSAGE } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { usePermissionFilter } from '@/core/session/useEntitlement'
import type { ApiFailure } from '@/core/state/requestState'
import { getLoansExtraActions } from '../../loans/loanProductActions'
import {
  getActionItems,
  getActions,
  getExtraActions,
  getImmediateActions,
  getNavigationTo,
  isOptionDisabled,
} from '../../shared/productActionOptions'
import { ACTION_OPTIONS, type ActionKey, type ActionTarget, type ProductActionItem } from '../../shared/productActions'
import type { ProductDetails } from '../../shared/types'
import { RoundAction, RoundActions, RoundActionsLoading } from './RoundAction'

/** As many as stand side by side on a small phone. */
const PLACES = 4

type Props = {
  productDetails: ProductDetails
  productType: ProductKind
  productSubType?: string
  isInActive?: boolean
  /** What the page itself already shows. */
  without?: readonly ActionKey[]
  navigation: Navigation
}

/** Activation takes the card as the lists know it, where this number tells a credit card. */
const activationOf = (card: ProductDetails): ActionTarget => ({
  route: ROUTE_CARD_ACTIVATION,
  params: { cardDetails: { ...card, cardIssuer: '1000' } },
})

/** What the customer can do with the product; what finds no place stands behind "More". */
export function ProductActionRow({
  productDetails,
  productType,
  productSubType,
  isInActive = false,
  without = [],
  navigation,
}: Props) {
  const t = useSegmentBasedTranslation()
  const { filter, filterAllowed } = usePermissionFilter()
  const [isOpen, setOpen] = useState(false)

  const items = filterAllowed(filter(getActionItems(productDetails, productType, t)), productDetails.actionList)
  const itemOf = (key: ActionKey) => items.find((item) => item.key === key)

  /** The bank takes no such order from the app: the customer is told whom to ask. */
  const onRequest = (key: ActionKey): ActionTarget => ({
    route: ROUTE_CMN_MESSAGE,
    params: {
      info: {
        variant: 'info',
        heading: itemOf(key)?.title,
        subHeading: t('products.loanDetails.onRequest', { number: productDetails.loanAccNo ?? '' }),
        btnText: t('common.back'),
        customerCare: true,
      },
    },
  })
  const targetOf = (key: ActionKey): ActionTarget | undefined => {
    if (key === ACTION_OPTIONS.ACTIVATE_CARD) return activationOf(productDetails)
    if (key === ACTION_OPTIONS.AMORTIZATION_DETAILS)
      return { route: ROUTE_AMORTIZATION_DETAIL_VIEW, params: { productDetails } }
    if (getLoansExtraActions().includes(key)) return onRequest(key)
    return getNavigationTo(productType, productDetails, key, productDetails.nickname, t, productSubType)
  }
  const extra = getExtraActions(productType, productDetails)
  const inOrder = new Set([
    ...getImmediateActions(productType, productDetails),
    ...getActions(productType, productDetails).filter((key) => !extra.includes(key)),
    ...extra,
  ])
  const offered = [...inOrder]
    .filter((key) => !without.includes(key) && targetOf(key))
    .map(itemOf)
    .filter((item): item is ProductActionItem => Boolean(item) && !item?.hideAction)

  if (!offered.length) return null
  const shown = offered.length > PLACES ? offered.slice(0, PLACES - 1) : offered
  const others = offered.slice(shown.length)

  const isDisabled = ({ key, disabledAction }: ProductActionItem) =>
    Boolean(disabledAction) || isOptionDisabled(productDetails, isInActive, key)
  const open = ({ key }: ProductActionItem) => {
    const target = targetOf(key)
    if (!target) return
    setOpen(false)
    navigation.navigate(target.route, target.params)
  }

  return (
    <RoundActions wasAwaited>
      {shown.map((item) => (
        <RoundAction
          key={item.key}
          title={item.title}
          icon={item.imageIcon}
          disabled={isDisabled(item)}
          onPress={() => open(item)}
        />
      ))}
      {others.length > 0 && (
        <>
          <RoundAction title={t('productActions.moreOptions')} icon={MoreIcon} onPress={() => setOpen(true)} />
          <SlideUpSheet show={isOpen} title={t('products.view.options')} onDismiss={() => setOpen(false)}>
            {others.map((item) => (
              <ActionItem
                key={item.key}
                size="xs"
                left={
                  <Icon chip>
                    <item.imageIcon />
                  </Icon>
                }
                middleText={item.title}
                alignRight="center"
                disabled={isDisabled(item)}
                onSelect={() => open(item)}
              />
            ))}
          </SlideUpSheet>
        </>
      )}
    </RoundActions>
  )
}

type AwaitedProps = Omit<Props, 'productDetails'> & {
  details?: ProductDetails
  error?: ApiFailure | null
  retry: () => void
}

/** The same for a product that is still being asked for. Without its details there is only this row missing. */
export function AwaitedActionRow({ details, error, retry, ...row }: AwaitedProps) {
  const t = useSegmentBasedTranslation()
  if (error)
    return (
      <RoundActions wasAwaited>
        <View style={{ flex: 1 }}>
          <TapToRefresh desc={t('global.outdated')} onTap={retry} />
        </View>
      </RoundActions>
    )
  return details ? <ProductActionRow {...row} productDetails={details} /> : <RoundActionsLoading count={PLACES} />
}
