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
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import type { BankRecord } from '../../shared/vocabulary'
import {
  getAllBankDataFields,
  getNormalizeBankData,
  nameOfEntry,
  ORDER,
  routingCodeOfBranch,
  type SearchBankData,
} from '../bankData'
import { constructBankDetailsRequest } from '../searches'
import { type BankDataField, checkIMTSearchAccount, getBankData } from '../state'

const routes = {
  bankNames: ROUTE_BANK_DATA_SEARCH_LIST,
  state: ROUTE_BANK_DATA_SEARCH_STATE,
  city: ROUTE_BANK_DATA_SEARCH_CITY,
  bankBranches: ROUTE_BANK_DATA_SEARCH_BRANCH,
} as const

/** Finds a branch without a code: first the bank, then the place, then the branch. */
export default function FindYourBranch({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM>) {
  const { t } = useTranslation()
  const { country, isQuickRemit, onFound } = route.params
  const countryCode = country.code
  const [searchBankData, setSearchBankData] = useState<SearchBankData>({})
  const branch = searchBankData.bankBranches
  const queryFor = (field: BankDataField) => getNormalizeBankData(countryCode, searchBankData, field)
  // Some countries' directories have no states.
  const states = useRead(getBankData, { field: 'state', query: queryFor('state') }, { skip: !searchBankData.bankNames })
  const fields = ORDER.filter((field) => field !== 'state' || states.response?.length !== 0)

  const choose = (field: BankDataField) =>
    navigation.navigate(routes[field], {
      field,
      query: queryFor(field),
      onSelect: (entry) => setSearchBankData((choices) => getAllBankDataFields(entry, choices, field)),
    })
  const { send, waiting } = useLazyRead(checkIMTSearchAccount)
  const handOver = (found: BankRecord) => {
    if (!navigation.isFocused()) return
    navigation.goBack()
    onFound(found)
  }
  // The directory may return only a branch's name and code. A search by that code returns the rest; without a code, the
  // bank and the place are those that the customer has chosen.
  const finish = async () => {
    if (typeof branch !== 'object') return
    const code = routingCodeOfBranch(branch, country)
    const { bankName, state: bankState, city: bankCity } = queryFor('bankBranches')
    const chosen = { bankName, bankState, bankCity }
    if (!code) return handOver({ ...chosen, ...branch })
    const found = await send({ payload: constructBankDetailsRequest('routing-code', code, country), isQuickRemit })
    if (found.ok)
      handOver(found.response.find(({ branchName }) => branchName === branch.branchName) ?? found.response[0])
  }

  return (
    <Page
      title={t('bankSearch.title')}
      intro={t('bankSearch.intro')}
      action={{ label: t('bankSearch.search'), disabled: !branch, loading: waiting, onPress: finish }}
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
