import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_CARD_ONBOARDING_VELMORA_ACCOUNT_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function VelmoraAccountSelection({
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_VELMORA_ACCOUNT_SELECTION>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.newSalary')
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
