import { useTranslation } from 'react-i18next'
import type { Navigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { BankSearchList } from '../BankSearchList'
import { nameOfEntry } from '../bankData'
import type { BankDataSearch } from '../routes'
import { bankData } from '../state'

type Props = { navigation: Navigation; route: { params: BankDataSearch } }

/** The banks of a country, or the states, cities or branches of one of them. */
export default function BankDataSearchScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const { field, query, onSelect } = route.params
  const entries = useRead(bankData, { field, query })
  return (
    <BankSearchList
      headerTitle={t(`bankSearch.${field}`)}
      state={entries}
      items={entries.response}
      empty={{ title: t('bankSearch.none'), text: t('bankSearch.noneText') }}
      titleOf={nameOfEntry}
      textOf={(entry) => (typeof entry === 'string' ? undefined : entry.routingCode || entry.swiftCode)}
      onChange={(entry) => {
        onSelect(entry)
        navigation.goBack()
      }}
    />
  )
}
