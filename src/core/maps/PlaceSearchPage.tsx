import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { LocationIcon } from '@/core/components/icons/drawings'
import { Page, type PageProps } from '@/core/components/layouts/Page'
import { ListRow } from '@/core/components/lists/ListRow'
import { Loaded } from '@/core/components/lists/Loaded'
import { SearchField } from '@/core/lists/SearchField'
import { type Geometry, geometryOf, type Prediction, searchPlaces } from './placeService'
import './texts'

export type ChosenPlace = { description: string; geometry: Geometry | null; clickedFromResult: boolean }

type Props = Omit<PageProps, 'action' | 'children'> & {
  /** The label of the search field. */
  label?: string
  /** Adds a button with this label, which submits the input as it was typed. */
  ownTextLabel?: string
  onSelect: (place: ChosenPlace) => void
}

const SHORTEST = 2
const TYPING_PAUSE = 300

/** A page to search for a landmark or an area in the UAE. */
export function PlaceSearchPage({ label, ownTextLabel, onSelect, ...page }: Props) {
  const { t } = useTranslation()
  const [text, setText] = useState('')
  const [attempt, setAttempt] = useState(0)
  const [found, setFound] = useState<{ response?: Prediction[]; error?: unknown }>({})
  /** The place whose position is being fetched: one at a time, and none after the page has closed. */
  const choice = useRef<Prediction>(undefined)
  const search = text.trim()

  useEffect(() => {
    let isNewest = true
    const setIfNewest = (result: typeof found) => isNewest && setFound(result)
    const fetchPlaces = () =>
      search.length < SHORTEST
        ? setIfNewest({})
        : searchPlaces(search).then(
            (response) => setIfNewest({ response }),
            (error) => setIfNewest({ error }),
          )
    const timer = setTimeout(fetchPlaces, TYPING_PAUSE)
    return () => {
      isNewest = false
      choice.current = undefined
      clearTimeout(timer)
    }
  }, [search, attempt])

  const retry = () => {
    setFound({})
    setAttempt(attempt + 1)
  }
  const choose = async (place: Prediction) => {
    if (choice.current) return
    choice.current = place
    setFound({})
    // The description is the address, so the choice doesn't fail without a position.
    const geometry = await geometryOf(place.place_id).catch(() => null)
    if (choice.current !== place) return
    choice.current = undefined
    setFound(found)
    onSelect({ description: place.description, geometry, clickedFromResult: true })
  }
  const submitText = () => onSelect({ description: search, geometry: null, clickedFromResult: false })

  return (
    <Page {...page} action={ownTextLabel ? { label: ownTextLabel, onPress: submitText, disabled: !search } : undefined}>
      <SearchField autoFocus label={label ?? t('maps.search')} value={text} onChangeText={setText} />
      {search.length >= SHORTEST && (
        <Loaded state={found} onRetry={retry} empty={{ title: t('common.noResults'), text: t('maps.tryAnother') }}>
          {(places) => (
            <View>
              {places.map((place) => (
                <ListRow
                  key={place.place_id}
                  icon={<LocationIcon />}
                  title={place.description}
                  onPress={() => choose(place)}
                />
              ))}
            </View>
          )}
        </Loaded>
      )}
    </Page>
  )
}
