import { ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { EntryList } from '../components/EntryList'

export default function SelectionTypeScreen({ route }: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE>) {
  const { data = [], dataType, onItemTypeSelected, ...list } = route.params
  return (
    <EntryList
      {...list}
      items={data}
      iconOf={({ icon }) => icon}
      onChange={(entry) => onItemTypeSelected?.(entry, dataType)}
    />
  )
}
