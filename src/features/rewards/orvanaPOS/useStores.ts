import { StyleSheet } from 'react-native'
import { radius } from '@/core/components/scales'
import { translate } from '@/core/i18n/texts'
import { searchQuery, useSearch } from '../shared/content'
import { ORVANA_OFFERS_LIST_ROOT_ITEM, refactorCmsAddress, refactorCmsOrvanaOffers, type Store } from './stores'

const OFFERS = searchQuery(
  'OrvanaOffers',
  ORVANA_OFFERS_LIST_ROOT_ITEM,
  'merchantname',
  'offertype',
  'isvalid',
  'offercategory',
  'orvanacategory',
  'locationcoordinates',
  'phonenumber',
  'address',
)

export const placeOf = ({ address }: Store) => refactorCmsAddress(address).join(translate('common.comma'))

export function useStores() {
  const offers = useSearch(OFFERS)
  return { ...offers, response: offers.response && refactorCmsOrvanaOffers(offers.response) }
}

export const styles = StyleSheet.create({ map: { minHeight: 260, borderRadius: radius.lg } })
