import { ListRow, Page, Section } from '@/core/components'
import { LocationIcon, PhoneIcon } from '@/core/components/icons/drawings'
import { textsIn } from '@/core/i18n/texts'
import { hasPosition } from '@/core/maps/mapTypes'
import { PlacesMap } from '@/core/maps/PlacesMap'
import { ROUTE_ORVANA_POS_STOREDETAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { callNumber } from '@/core/utils/outsideApps'
import { markerOf } from '../stores'
import { placeOf, styles } from '../useStores'

const text = textsIn('productRewards.pos')

export default function StoreDetail({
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
