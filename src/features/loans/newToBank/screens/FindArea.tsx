import { type ChosenPlace, PlaceSearchPage } from '@/core/maps/PlaceSearchPage'
import { ROUTE_LOAN_FIND_AREA } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function FindArea({ navigation, route }: ScreenProps<typeof ROUTE_LOAN_FIND_AREA>) {
  const lt = useLoanTranslation()
  const choose = (area: ChosenPlace) => {
    route.params.onSelect?.(area)
    navigation.goBack()
  }
  return (
    <PlaceSearchPage
      title={lt('labels.findArea')}
      label={lt('labels.area')}
      ownTextLabel={lt('address.asTyped')}
      onSelect={choose}
    />
  )
}
