import { Loaded, Page } from '@/core/components'
import { textsIn } from '@/core/i18n/texts'
import { PlacesMap } from '@/core/maps/PlacesMap'
import { ROUTE_ORVANA_POS_STOREDETAIL, ROUTE_ORVANA_POS_STORELIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { TileLine } from '../../shared/tiles'
import { PosStoreCarousel } from '../components/PosStoreCarousel'
import { markerOf } from '../stores'
import { styles, useStores } from '../useStores'

const text = textsIn('productRewards.pos')

export default function StoreListDashboard({ navigation }: ScreenProps) {
  const stores = useStores()
  const steps = [
    ['find', 'slides.find', 'slides.findDesc'],
    ['ask', 'slides.ask', 'slides.askDesc'],
    ['pay', 'slides.pay', 'slides.payDesc'],
  ] as const
  const slides = steps.map(([icon, title, desc]) => ({
    illustrationUrl: pictureUrl(`rewards/common/icons/pos-${icon}.svg`),
    textComponent: <TileLine title={text(title)} desc={text(desc)} />,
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
