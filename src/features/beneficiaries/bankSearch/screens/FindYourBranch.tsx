import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import {
  ROUTE_BANK_DATA_SEARCH_BRANCH,
  ROUTE_BANK_DATA_SEARCH_CITY,
  ROUTE_BANK_DATA_SEARCH_LIST,
  ROUTE_BANK_DATA_SEARCH_STATE,
  type ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import {
  bankDataFieldsOf,
  getAllBankDataFields,
  getNormalizeBankData,
  nameOfEntry,
  type SearchBankData,
} from '../bankData'
import type { BankDataField } from '../state'

const routes = {
  bankNames: ROUTE_BANK_DATA_SEARCH_LIST,
  state: ROUTE_BANK_DATA_SEARCH_STATE,
  city: ROUTE_BANK_DATA_SEARCH_CITY,
  bankBranches: ROUTE_BANK_DATA_SEARCH_BRANCH,
} as const

/** For whoever has no code at hand: the bank, then its place, then the branch. */
export default function FindYourBranch({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM>) {
  const { t } = useTranslation()
  const { countryCode, onFound } = route.params
  const [searchBankData, setSearchBankData] = useState<SearchBankData>({})
  const fields = bankDataFieldsOf(countryCode)
  const branch = searchBankData.bankBranches

  const choose = (field: BankDataField) =>
    navigation.navigate(routes[field], {
      field,
      query: getNormalizeBankData(countryCode, searchBankData, field),
      onSelect: (entry) => setSearchBankData((choices) => getAllBankDataFields(entry, choices, field)),
    })
  const finish = () => {
    if (typeof branch !== 'object') return
    navigation.goBack()
    onFound(branch)
  }

  return (
    <Page
      title={t('bankSearch.title')}
      intro={t('bankSearch.intro')}
      action={{ label: t('bankSearch.search'), disabled: !branch, onPress: finish }}
    >
      {fields.map((field, at) => (
        <ChoiceField
          key={field}
          label={t(`bankSearch.${field}`)}
          value={nameOfEntry(searchBankData[field])}
          disabled={at > 0 && !searchBankData[fields[at - 1]!]}
          onPress={() => choose(field)}
        />
      ))}
    </Page>
  )
}
