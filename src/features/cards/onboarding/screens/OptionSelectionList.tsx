import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_CARD_ONBOARDING_SELECT_EMIRATE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function OptionSelectionList({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_SELECT_EMIRATE>) {
  const { title, data, onItemTypeSelected } = route.params
  return <ChoicePage title={title} items={data} titleOf={(item) => item.title} onChange={onItemTypeSelected} />
}
