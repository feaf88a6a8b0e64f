import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import type { TextKey } from '@/core/i18n/textKeys'
import { ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS, ROUTE_OZA_VIEW_OFFER_DETAILS } from '@/core/navigation/routeNames'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import type { RequestState } from '@/core/state/requestState'
import { type CatalogueEntry, getActionKeys, type Offer, type OfferKind } from '../offers'
import { reportOfferPress } from '../reportOfferPress'
import { useFetchAllOfferDetails } from '../useOffers'
import type { SectionProps } from './types'

/** The number of offers from which the section links to the full list. */
const MANY = 4

type Options = SectionProps & {
  kind: OfferKind
  /** The text key of the title. */
  title: TextKey
  own: RequestState<Offer[]>
  requestOf: (entries: CatalogueEntry[]) => UnknownAction
  /** Additional parameters for the details page. */
  detailsParams?: object
  /** Called for a pressed offer without a details page. */
  openPlain?: (offer: Offer) => void
}

/**
 * The offers of one kind that the bank has chosen for the customer. Their content is fetched after the bank's list, and
 * after a failure again on focus.
 */
export function useCatalogueSection({ navigation, kind, title, own, requestOf, detailsParams, openPlain }: Options) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { isRestrictedKeys } = useEntitlement()
  const { allOfferDetails: catalogue } = useFetchAllOfferDetails()
  const known = useLast(own.response)
  const offers = known ?? []
  const entries = (catalogue.response ?? []).filter(({ offerCategory }) => offerCategory === kind)
  const isWanted = entries.length > 0 && !isRestrictedKeys(getActionKeys(kind))
  const isAwaited = useIsLoading(catalogue, isWanted && own)

  useOnFocus(() => {
    if (isWanted && !own.response && !own.loading) dispatch(requestOf(entries))
  }, catalogue.response)

  const list = { data: offers, title: t(title), offersType: kind }
  return {
    offers,
    open: (offer: Offer) => {
      reportOfferPress(kind, offer)
      if (offer.benefits?.length) navigation.navigate(ROUTE_OZA_VIEW_OFFER_DETAILS, { data: offer, ...detailsParams })
      else openPlain?.(offer)
    },
    section: {
      kind,
      title: list.title,
      isWaiting: !known && isAwaited,
      isEmpty: !offers.length,
      onViewAll:
        offers.length >= MANY ? () => navigation.navigate(ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS, list) : undefined,
    },
  }
}
