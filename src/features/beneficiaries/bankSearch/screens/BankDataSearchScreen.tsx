import { useTranslation } from 'react-i18next'
import { ChoicePage } from '@/core/lists/ChoicePage'
import { useRead } from '@/core/state/useRead'
import { nameOfEntry } from '../bankData'
import type { BankDataSearch } from '../routes'
import { getBankData } from '../state'

type Props = { route: { params: BankDataSearch } }

/** The banks of a country, or the states, cities or branches of one of them. */
export default function BankDataSearchScreen({ route }: Props) {
  const { t } = useTranslation()
  const { field, query, onSelect } = route.params
  const entries = useRead(getBankData, { field, query })
  return (
    <ChoicePage
      title={t(`bankSearch.${field}`)}
      state={entries}
      items={entries.response}
      empty={{ title: t('bankSearch.none'), text: t('bankSearch.noneText') }}
      titleOf={nameOfEntry}
      textOf={(entry) => (typeof entry === 'string' ? undefined : entry.routingCode || entry.swiftCode)}
      onChange={onSelect}
    />
  )
}
