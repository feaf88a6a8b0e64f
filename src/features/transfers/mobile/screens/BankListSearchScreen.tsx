import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListPage, ListRow } from '@/core/components'
import { buildConfig } from '@/core/config/buildConfig'
import { SearchField } from '@/core/lists/SearchField'
import { searchItems } from '@/core/lists/search'
import type { ROUTE_BANK_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { Bank } from '../state'
import { useBankList } from '../useBankList'

export default function BankListSearchScreen({ navigation, route }: ScreenProps<typeof ROUTE_BANK_LIST>) {
  const { t } = useTranslation()
  const { isSignedIn, otherBanksOnly, pageTitle, onSelect } = route.params
  const [term, setTerm] = useState('')
  const list = useBankList({ isSignedIn })
  const banks = (list.response ?? []).filter(
    ({ bankCode }) => !otherBanksOnly || bankCode !== buildConfig.VELMORA_UAEFTS_CODE,
  )
  const choose = (bank: Bank) => {
    onSelect(bank)
    navigation.goBack()
  }
  return (
    <ListPage
      title={pageTitle ?? t('global.beneBankName')}
      state={list}
      items={searchItems(banks, term, ({ bankName }) => [bankName])}
      empty={t('common.noResults')}
      row={(bank) => <ListRow title={bank.bankName} onPress={() => choose(bank)} />}
    >
      <SearchField label={t('moneyTransfer.m2m.registration.searchBank')} value={term} onChangeText={setTerm} />
    </ListPage>
  )
}
