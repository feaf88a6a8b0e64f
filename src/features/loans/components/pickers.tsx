import { useState } from 'react'
import { PickField, type PickFieldProps } from '@/core/lists/PickList'
import type { Read } from '@/core/state/defineRequest'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import {
  type Company,
  type Profession,
  type UaeBank,
  fetchApprovedCompanies,
  fetchBankNames,
  fetchProfessions,
} from '../application/state'
import { OTHER_COMPANY, VELMORA_UAEFTS_CODE } from '../loansConstants'
import { type LoanText, useLoanTranslation } from '../useLoanTranslation'

type Choice<Item> = Pick<PickFieldProps<Item>, 'ref' | 'error' | 'value' | 'onChange'>

/** A list is fetched once and kept until the customer logs out. */
function useList<Item>(read: Read<void, Item[]>, held: Item[] | null) {
  const [kept] = useState(held?.length ? held : undefined)
  const state = useRead(read, undefined, { skip: Boolean(kept) })
  return { state, items: kept ?? state.response }
}

/** Without the bank's list the applicant can still name what isn't on it. */
const orTyped = <Item,>({ state, items }: ReturnType<typeof useList<Item>>) =>
  state.error ? { items: [] } : { state, items }

const useLists = () => useAppSelector((state) => state.loans.common)

export function CompanySelect(field: Choice<Company>) {
  const lt = useLoanTranslation()
  const list = useList(fetchApprovedCompanies, useLists().companies.response)
  return (
    <PickField<Company>
      {...orTyped(list)}
      label={lt('labels.companyName')}
      searchLabel={lt('labels.searchCompanyName')}
      tip={lt('labels.companyHelper')}
      titleOf={(company) => company.employerName}
      fromText={(employerName) => ({ ...OTHER_COMPANY, employerName })}
      {...field}
    />
  )
}

export function ProfessionSelect(field: Choice<Profession>) {
  const lt = useLoanTranslation()
  const list = useList(fetchProfessions, useLists().professions.response)
  return (
    <PickField<Profession>
      {...orTyped(list)}
      label={lt('labels.profession')}
      searchLabel={lt('labels.searchProfession')}
      tip={lt('labels.professionHelper')}
      titleOf={(profession) => profession.description}
      fromText={(description) => ({ code: '099', description })}
      {...field}
    />
  )
}

/** For an account or a debt elsewhere: the bank itself is listed, and can't be chosen. */
export function BankSelect(field: Choice<UaeBank>) {
  const lt = useLoanTranslation()
  const list = useList(fetchBankNames, useLists().banks.response)
  return (
    <PickField<UaeBank>
      {...list}
      label={lt('labels.bankName')}
      searchLabel={lt('labels.chooseABank')}
      titleOf={(bank) => bank.name}
      whyNot={({ uaeftsCode }) => uaeftsCode === VELMORA_UAEFTS_CODE && lt('labels.ownBank')}
      {...field}
    />
  )
}

/** The options of a field, from its codes and the section that words them. */
export const optionsOf = <Code extends string>(lt: LoanText, section: string, codes: readonly Code[]) =>
  codes.map((value) => ({ value, label: lt(`${section}.${value}`) }))
