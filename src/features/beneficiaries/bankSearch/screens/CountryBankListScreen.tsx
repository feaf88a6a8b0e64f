import { useTranslation } from 'react-i18next'
import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_COUNTRY_BANK_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { fetchCountryBankList } from '../state'

export default function CountryBankListScreen({ route }: ScreenProps<typeof ROUTE_COUNTRY_BANK_LIST>) {
  const { t } = useTranslation()
  const { countryCode, onSelect } = route.params
  const banks = useRead(fetchCountryBankList, { countryCode })
  return (
    <ChoicePage
      title={t('bankSearch.bankNames')}
      searchLabel={t('bankSearch.typeBankName')}
      state={banks}
      items={banks.response}
      titleOf={({ bankName }) => bankName}
      onChange={onSelect}
    />
  )
}
