import { useState } from 'react'
import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_COMPANY_LIST, ROUTE_LOANS_BANK_LIST, ROUTE_PROFESSION_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { Read } from '@/core/state/defineRequest'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { OTHER_COMPANY } from '../../loansConstants'
import { useLoanTranslation } from '../../useLoanTranslation'
import { fetchApprovedCompanies, fetchBankNames, fetchProfessions } from '../state'

const OTHER_PROFESSION = '099'

/** A list is fetched once and kept until the customer logs out. */
function useList<Item>(read: Read<void, Item[]>, held: Item[] | null) {
  const [kept] = useState(held?.length ? held : undefined)
  const state = useRead(read, undefined, { skip: Boolean(kept) })
  return { state, items: kept ?? state.response }
}

const useLists = () => useAppSelector((state) => state.loans.common)

export function CompanyList({ route }: ScreenProps<typeof ROUTE_COMPANY_LIST>) {
  const lt = useLoanTranslation()
  return (
    <ChoicePage
      {...useList(fetchApprovedCompanies, useLists().companies.response)}
      title={lt('labels.selectCompany')}
      progress={0.3}
      searchLabel={lt('labels.searchCompanyName')}
      titleOf={(company) => company.employerName}
      fromText={(employerName) => ({ ...OTHER_COMPANY, employerName })}
      onChange={route.params.onSelect}
    />
  )
}

export function ProfessionList({ route }: ScreenProps<typeof ROUTE_PROFESSION_LIST>) {
  const lt = useLoanTranslation()
  return (
    <ChoicePage
      {...useList(fetchProfessions, useLists().professions.response)}
      title={lt('labels.searchProfession')}
      progress={0.3}
      searchLabel={lt('labels.searchProfession')}
      titleOf={(profession) => profession.description}
      fromText={(description) => ({ code: OTHER_PROFESSION, description })}
      onChange={route.params.onSelect}
    />
  )
}

export function BankList({ route }: ScreenProps<typeof ROUTE_LOANS_BANK_LIST>) {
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
