import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_CARD_ONBOARDING_BANK_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { cardBankList } from '../../shared/otherCards'

export default function CardBankList({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_BANK_LIST>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.newSalary')
  const banks = useRead(cardBankList)
  return (
    <ChoicePage
      title={text('selectBankLabel')}
      searchLabel={text('searchBank')}
      state={banks}
      items={banks.response}
      titleOf={({ name }) => name}
      textOf={({ code }) => code}
      onChange={route.params.selectBank}
    />
  )
}
