import type { MapMarker } from '@/core/maps/mapTypes'
import { refactorCmsData } from '@/core/network/cms/cmsRecords'
import { RegEx } from '@/core/utils/validators'
import type { SearchResult } from '../shared/content'

export const CATEGORIES_LIST_ROOT_ITEM = '{A4BB1DEE-262B-4C53-B42C-CCBCA41683C2}'
export const ORVANA_OFFERS_LIST_ROOT_ITEM = '{1D62F45A-E63D-44C1-AFE5-17D23DC0AD90}'
export const POS_OFFER_TYPE = '{D40532C5-1467-4937-897F-EE23F0C21567}'

export type Store = Record<
  | 'offerType'
  | 'offerCategory'
  | 'merchantName'
  | 'orvanaCategory'
  | 'locationCoordinates'
  | 'phoneNumber'
  | 'address'
  | 'id',
  string
>

const itemsOf = (results: readonly SearchResult[]) => results.map(({ item }) => refactorCmsData(item))

export const refactorCmsCategoriesData = (results: readonly SearchResult[]) =>
  itemsOf(results).flatMap(({ name = '', id = '', categoryname }) =>
    categoryname ? [{ key: name, id, categoryName: categoryname }] : [],
  )

/** The stores that accept points at the till, sorted by name. */
export const refactorCmsOrvanaOffers = (results: readonly SearchResult[]) =>
  itemsOf(results)
    .filter(({ merchantname, offertype, isvalid }) => merchantname && offertype === POS_OFFER_TYPE && isvalid === '1')
    .map(
      (offer): Store => ({
        offerType: POS_OFFER_TYPE,
        offerCategory: offer.offercategory ?? '',
        merchantName: offer.merchantname ?? '',
        orvanaCategory: offer.orvanacategory ?? '',
        locationCoordinates: offer.locationcoordinates ?? '',
        phoneNumber: offer.phonenumber ?? '',
        address: offer.address ?? '',
        id: offer.id ?? '',
      }),
    )
    .sort(({ merchantName: one }, { merchantName: other }) => Number(one > other) - Number(one < other))

/** The values of a text like "lat=25.1&lng=55.2". As in any object, numeric keys come first, in ascending order. */
export function refactorCmsCoordinates(text: string): string[] {
  const pairs = text.split(RegEx.AMPERSAND_ONLY).map((pair) => pair.split(RegEx.EQUAL_TO_ONLY))
  return Object.values(Object.fromEntries(pairs.filter((pair) => pair.length === 2)))
}

/** The lines of an address, which the content system encodes like a URL. */
export function refactorCmsAddress(text: string) {
  const lines = refactorCmsCoordinates(text.replace(new RegExp(RegEx.UTF_SPACES_ONLY, 'g'), ' '))
  try {
    return lines.map(decodeURIComponent)
  } catch {
    return lines
  }
}

export function markerOf(store: Store): MapMarker & { store: Store } {
  const [latitude = Number.NaN, longitude = Number.NaN] = refactorCmsCoordinates(store.locationCoordinates).map(Number)
  return { id: store.id, title: store.merchantName, kind: 'store', latitude, longitude, store }
}
