import { useTranslation } from 'react-i18next'
import type { ROUTE_COUNTRY_BANK_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { BankSearchList } from '../BankSearchList'
import { countryBankList } from '../state'

export default function CountryBankListScreen({ navigation, route }: ScreenProps<typeof ROUTE_COUNTRY_BANK_LIST>) {
  const { t } = useTranslation()
  const { countryCode, onSelect } = route.params
  const banks = useRead(countryBankList, { countryCode })
  return (
    <BankSearchList
      headerTitle={t('bankSearch.bankNames')}
      searchLabel={t('bankSearch.typeBankName')}
      state={banks}
      items={banks.response}
      titleOf={({ bankName }) => bankName}
      onChange={(bank) => {
        onSelect(bank)
        navigation.goBack()
      }}
    />
  )
}
