import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_ONBOARDING_COMMON_LIST_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function OnboardingCommonListScreen({ route }: ScreenProps<typeof ROUTE_ONBOARDING_COMMON_LIST_SCREEN>) {
  const { title, data, onItemSelected } = route.params
  return (
    <ChoicePage
      title={title}
      items={data}
      titleOf={(entry) => entry.title}
      iconOf={({ icon }) => icon}
      onChange={onItemSelected}
    />
  )
}
