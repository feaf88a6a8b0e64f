import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import WebPage from '@/core/components/media/WebPage'
import { FullScreen } from '@/core/components/sheets/FullScreen'
import { Text } from '@/core/components/typography/Text'
import { selectContactPhone } from '@/core/contacts/selectContactPhone'
import type { MapMarker } from '@/core/maps/mapTypes'
import { PlaceSearchPage } from '@/core/maps/PlaceSearchPage'
import { PlacesMap } from '@/core/maps/PlacesMap'
import { useLocation } from '@/core/maps/useLocation'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { Group, say } from '../Group'

const markers: MapMarker[] = [
  { id: 'safa', title: 'Al Safa', kind: 'branch', latitude: 25.1836, longitude: 55.2397 },
  { id: 'souk', title: 'Gold Souk', kind: 'atm', latitude: 25.2697, longitude: 55.2972 },
  { id: 'barsha', title: 'Al Barsha Market', kind: 'store', latitude: 25.1124, longitude: 55.1989 },
  { id: 'majaz', title: 'Al Majaz', kind: 'branch', latitude: 25.3258, longitude: 55.3853 },
  { id: 'nowhere', title: 'Without a position', latitude: Number.NaN, longitude: 0 },
]

export default function DeviceSection() {
  const location = useLocation()
  const [selected, setSelected] = useState<MapMarker>()
  const [isSearching, setSearching] = useState(false)
  const [picked, setPicked] = useState<unknown>()
  const [message, setMessage] = useState('')
  return (
    <>
      <Group title="PlacesMap">
        <View style={{ height: 340 }}>
          <PlacesMap markers={markers} location={location} selectedId={selected?.id} onSelect={setSelected} />
        </View>
        <Text>{selected?.title}</Text>
      </Group>
      <Group title="PlaceSearchPage, selectContactPhone">
        <Button transparent onPress={() => setSearching(true)}>
          {say('Find a landmark', 'ابحث عن معلم')}
        </Button>
        <Button transparent onPress={() => selectContactPhone().then(setPicked)}>
          {say('From my contacts', 'من جهات الاتصال')}
        </Button>
        <Text>{JSON.stringify(picked)}</Text>
        <FullScreen visible={isSearching} onDismiss={() => setSearching(false)}>
          <PlaceSearchPage
            title={say('Landmark', 'أقرب معلم')}
            ownTextLabel={say('Save', 'حفظ')}
            onBack={() => setSearching(false)}
            onSelect={(place) => {
              setPicked(place)
              setSearching(false)
            }}
          />
        </FullScreen>
      </Group>
      <Group title="WebPage">
        <View style={{ height: 260 }}>
          <WebPage
            historyBar
            title="Partner"
            url={pictureUrl('kit/page.html')}
            form={{ token: 'a+b="c"' }}
            message="Hello from the app"
            onMessage={setMessage}
          />
        </View>
        <Text>{message}</Text>
        <View style={{ height: 340 }}>
          <WebPage title="Unreachable" url="https://nowhere.invalid/" />
        </View>
      </Group>
    </>
  )
}
