import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListPage, ListRow } from '@/core/components'
import { SearchField } from '@/core/lists/SearchField'
import type { ROUTE_BANK_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { searchArray } from '../../tracking/lists'
import type { Bank } from '../state'
import { useBankList } from '../useBankList'
import '../texts'

/** This bank in the UAE's funds transfer system. */
const OWN_BANK_CODE = '970'

export default function BankListSearchScreen({ navigation, route }: ScreenProps<typeof ROUTE_BANK_LIST>) {
  const { t } = useTranslation()
  const { isSignedIn, otherBanksOnly, pageTitle, onSelect } = route.params
  const [term, setTerm] = useState('')
  const list = useBankList({ isSignedIn })
  const banks = (list.response ?? []).filter(({ bankCode }) => !otherBanksOnly || bankCode !== OWN_BANK_CODE)
  const choose = (bank: Bank) => {
    onSelect(bank)
    navigation.goBack()
  }
  return (
    <ListPage
      title={pageTitle ?? t('moneyTransfer.m2m.registration.selectBank')}
      state={list}
      items={searchArray(banks, term, ['bankName'])}
      empty={t('common.noResults')}
      row={(bank) => <ListRow title={bank.bankName} onPress={() => choose(bank)} />}
    >
      <SearchField label={t('moneyTransfer.m2m.registration.searchBank')} value={term} onChangeText={setTerm} />
    </ListPage>
  )
}
