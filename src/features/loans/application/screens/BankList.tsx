import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_LOANS_BANK_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { fetchBankNames } from '../state'
import { useList, useLists } from '../useLists'

export default function BankList({ route }: ScreenProps<typeof ROUTE_LOANS_BANK_LIST>) {
  const lt = useLoanTranslation()
  const { excludeBankUaefts, onSelect } = route.params
  return (
    <ChoicePage
      {...useList(fetchBankNames, useLists().banks.response)}
      title={lt('labels.chooseABank')}
      progress={0.5}
      searchLabel={lt('labels.bankName')}
      titleOf={(bank) => bank.name}
      whyNot={({ uaeftsCode }) => uaeftsCode === excludeBankUaefts && lt('labels.ownBank')}
      onChange={onSelect}
    />
  )
}
