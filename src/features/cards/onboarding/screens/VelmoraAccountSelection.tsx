import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_CARD_ONBOARDING_VELMORA_ACCOUNT_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

export default function VelmoraAccountSelection({
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_VELMORA_ACCOUNT_SELECTION>) {
  const text = useCardTexts('cardOnboarding.newSalary')
  const { velmoraAccounts, selectedAccountNo, saveAccountNumber } = route.params
  return (
    <ChoicePage
      title={text('accountDetailsTitle')}
      items={velmoraAccounts.map(({ accountNo }) => accountNo)}
      titleOf={String}
      value={selectedAccountNo}
      onChange={saveAccountNumber}
    />
  )
}
