import { useState } from 'react'
import { ActionItem, Icon, SlideUpSheet, TapToRefresh } from '@/core/components'
import { MoreIcon } from '@/core/components/icons/drawings'
import type { ProductKind } from '@/core/components/products/productTypes'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { ROUTE_CMN_MESSAGE } from '@/core/navigation/routeNames'
import type { Navigation, Target } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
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
import type { ActionKey, ProductActionItem } from '../../shared/productActions'
import type { ProductDetails } from '../../shared/types'
import { RoundAction, RoundActions, RoundActionsError, RoundActionsLoading } from './RoundAction'

/** The number of actions that fit on a small phone. */
const PLACES = 4

type Props = {
  productDetails: ProductDetails
  productType: ProductKind
  productSubType?: string
  isInActive?: boolean
  /** The actions to leave out, because the page shows their content itself. */
  without?: readonly ActionKey[]
  navigation: Navigation
}

/** A product's actions. Those that don't fit are behind "More". */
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

  /** The bank doesn't accept these requests through the app, so a message says whom to contact. */
  const onRequest = (key: ActionKey) =>
    linkTo(ROUTE_CMN_MESSAGE, {
      info: {
        variant: 'info',
        heading: itemOf(key)?.title,
        subHeading: t('products.loanDetails.onRequest', { number: productDetails.loanAccNo ?? '' }),
        btnText: t('common.back'),
        customerCare: true,
      },
    })
  const targetOf = (key: ActionKey): Target | undefined => {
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

/** The same for a product whose details are still loading. If they fail to load, a retry replaces this row only. */
export function AwaitedActionRow({ details, error, retry, ...row }: AwaitedProps) {
  const t = useSegmentBasedTranslation()
  if (error)
    return (
      <RoundActionsError>
        <TapToRefresh desc={t('global.outdated')} onTap={retry} />
      </RoundActionsError>
    )
  return details ? <ProductActionRow {...row} productDetails={details} /> : <RoundActionsLoading count={PLACES} />
}
