import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { FilterChips, ListPage, ListRow, Loaded, Page, Section } from '@/core/components'
import { BasketIcon, LocationIcon, PhoneIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { textsIn } from '@/core/i18n/texts'
import { searchItems } from '@/core/lists/search'
import { SearchField } from '@/core/lists/SearchField'
import { hasPosition } from '@/core/maps/mapTypes'
import { PlacesMap } from '@/core/maps/PlacesMap'
import { ROUTE_ORVANA_POS_STOREDETAIL, ROUTE_ORVANA_POS_STORELIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { callNumber } from '@/core/utils/outsideApps'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { TileLine } from '../../components/tiles'
import { searchQuery, useSearch } from '../../content'
import '../../texts'
import { PosStoreCarousel } from '../components/PosStoreCarousel'
import {
  CATEGORIES_LIST_ROOT_ITEM,
  ORVANA_OFFERS_LIST_ROOT_ITEM,
  type Store,
  markerOf,
  refactorCmsAddress,
  refactorCmsCategoriesData,
  refactorCmsOrvanaOffers,
} from '../stores'

const CATEGORIES = searchQuery('StoreCategories', CATEGORIES_LIST_ROOT_ITEM, 'categoryname')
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

const text = textsIn('productRewards.pos')
const placeOf = ({ address }: Store) => refactorCmsAddress(address).join(text('comma'))

function useStores() {
  const offers = useSearch(OFFERS)
  return { ...offers, response: offers.response && refactorCmsOrvanaOffers(offers.response) }
}

export function StoreListDashboard({ navigation }: ScreenProps) {
  const stores = useStores()
  const slides = ['find', 'ask', 'pay'].map((step) => ({
    illustrationUrl: pictureUrl(`rewards/common/icons/pos-${step}.svg`),
    textComponent: <TileLine title={text(`slides.${step}`)} desc={text(`slides.${step}Desc`)} />,
  }))
  return (
    <Page
      title={text('title')}
      action={{ label: text('seeAll'), onPress: () => navigation.navigate(ROUTE_ORVANA_POS_STORELIST) }}
    >
      <PosStoreCarousel data={slides} />
      <Loaded state={stores} empty={text('none')}>
        {(all) => (
          <PlacesMap
            style={styles.map}
            markers={all.map(markerOf)}
            onSelect={({ store }) => navigation.navigate(ROUTE_ORVANA_POS_STOREDETAIL, { store })}
          />
        )}
      </Loaded>
    </Page>
  )
}

export function StoreList({ navigation }: ScreenProps) {
  const stores = useStores()
  const categories = refactorCmsCategoriesData(useSearch(CATEGORIES).response ?? [])
  const [category, setCategory] = useState('')
  const [search, setSearch] = useState('')
  const filters = [{ id: '', categoryName: text('all') }, ...categories].map(({ id, categoryName }, key) => ({
    key,
    id,
    text: categoryName,
  }))
  const inCategory = (stores.response ?? []).filter(({ offerCategory }) => offerCategory.includes(category))
  return (
    <ListPage
      title={text('listTitle')}
      state={stores}
      items={searchItems(inCategory, search, (store) => [store.merchantName, placeOf(store)])}
      empty={{ title: text('none'), text: text('noneDesc') }}
      row={(store) => (
        <ListRow
          icon={<BasketIcon />}
          title={store.merchantName}
          text={placeOf(store)}
          onPress={() => navigation.navigate(ROUTE_ORVANA_POS_STOREDETAIL, { store })}
        />
      )}
    >
      <SearchField label={text('search')} value={search} onChangeText={setSearch} />
      <FilterChips filters={filters} onFilterSelected={({ id }) => setCategory(id)} />
    </ListPage>
  )
}

export function StoreDetail({
  route: {
    params: { store },
  },
}: ScreenProps<typeof ROUTE_ORVANA_POS_STOREDETAIL>) {
  const marker = markerOf(store)
  const place = placeOf(store)
  return (
    <Page title={text('title')} heading={store.merchantName} intro={store.orvanaCategory}>
      {hasPosition(marker) && <PlacesMap style={styles.map} markers={[marker]} selectedId={marker.id} />}
      <Section gap="none">
        {!!place && <ListRow icon={<LocationIcon />} title={text('address')} text={place} />}
        {!!store.phoneNumber && (
          <ListRow
            icon={<PhoneIcon />}
            title={text('call')}
            text={`\u2066${store.phoneNumber}\u2069`}
            onPress={() => callNumber(store.phoneNumber)}
          />
        )}
      </Section>
    </Page>
  )
}

const styles = StyleSheet.create({ map: { minHeight: 260, borderRadius: radius.lg } })
