import { Layout } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { PickList, type PickListProps } from '@/core/lists/PickList'
import type {
  ROUTE_CARD_ONBOARDING_BANK_LIST,
  ROUTE_CARD_ONBOARDING_SELECT_EMIRATE,
  ROUTE_CARD_ONBOARDING_VELMORA_ACCOUNT_SELECTION,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { useCardTexts } from '../../shared/hooks'
import { cardBankList } from '../../shared/otherCards'
import '../texts'

export type TitledOption = { value: string; title: string }

/** A page that hands one of its items to its opener. */
function ChoicePage<Item>({ title, onChange, ...list }: PickListProps<Item> & { title: string }) {
  const navigation = useNavigation()
  const choose = (item: Item) => {
    onChange(item)
    navigation.goBack()
  }
  return (
    <Layout.Base header={<PageHeader title={title} />}>
      <PickList {...list} onChange={choose} />
    </Layout.Base>
  )
}

export function OptionSelectionList({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_SELECT_EMIRATE>) {
  const { title, data, onItemTypeSelected } = route.params
  return <ChoicePage title={title} items={data} titleOf={(item) => item.title} onChange={onItemTypeSelected} />
}

export function CardBankList({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_BANK_LIST>) {
  const text = useCardTexts('cardOnboarding.newSalary')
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

export function VelmoraAccountSelection({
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
