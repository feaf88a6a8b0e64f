import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { getCountriesList, type PlaceCountry } from '@/core/maps/placeService'
import { ROUTE_ONBOARDING_SELECT_COUNTRY } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useKeyedState } from '@/core/state/useKeyedState'
import './texts'

const TYPING_PAUSE = 300

/** The countries with a place of this name. Results of earlier names are dropped. */
export function useGetCountriesList(place = '') {
  const text = place.trim()
  const isSearched = text.length >= 2
  const [list, setList] = useKeyedState<PlaceCountry[] | undefined>(undefined, text)
  useEffect(() => {
    if (!isSearched) return
    let isNewest = true
    const timer = setTimeout(() => getCountriesList(text).then((found) => isNewest && setList(found)), TYPING_PAUSE)
    return () => {
      isNewest = false
      clearTimeout(timer)
    }
  }, [text, isSearched, setList])
  return { loading: isSearched && !list, list: list ?? [], showSelectCountry: list?.length !== 1 }
}

/**
 * The country to suggest for a town: the only one that has it, else the customer's nationality, unless the town is only
 * in other countries. Empty if the customer has to choose.
 */
export function suggestedCountry(found: readonly Pick<PlaceCountry, 'code'>[], nationality: string) {
  if (found.length === 1) return found[0]!.code
  return !found.length || found.some(({ code }) => code === nationality) ? nationality : ''
}

/**
 * `settle` calls back with the country of a place of birth. If the place isn't enough to find it, the customer chooses.
 */
export function useCountryOfBirth(place?: string) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { loading, list, showSelectCountry } = useGetCountriesList(place)
  const settle = (onCountry: (code: string) => void) => {
    if (!showSelectCountry && list[0]) return onCountry(list[0].code)
    navigation.navigate(ROUTE_ONBOARDING_SELECT_COUNTRY, {
      title: t('codes.oza.efrOnboarding.documents.country_of_birth.sub_header'),
      onCountrySelected: ({ code }) => onCountry(code),
    })
  }
  return { loading, settle }
}
