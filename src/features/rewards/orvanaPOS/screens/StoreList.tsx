import { useState } from 'react'
import { FilterChips, ListPage, ListRow } from '@/core/components'
import { BasketIcon } from '@/core/components/icons/drawings'
import { textsIn } from '@/core/i18n/texts'
import { searchItems } from '@/core/lists/search'
import { SearchField } from '@/core/lists/SearchField'
import { ROUTE_ORVANA_POS_STOREDETAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { searchQuery, useSearch } from '../../shared/content'
import { CATEGORIES_LIST_ROOT_ITEM, refactorCmsCategoriesData } from '../stores'
import { placeOf, useStores } from '../useStores'

const text = textsIn('productRewards.pos')

const CATEGORIES = searchQuery('StoreCategories', CATEGORIES_LIST_ROOT_ITEM, 'categoryname')

export default function StoreList({ navigation }: ScreenProps) {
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
