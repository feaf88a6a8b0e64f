import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { ChoicePageField } from '@/core/lists/ChoicePage'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_COMPANY_LIST, ROUTE_LOANS_BANK_LIST, ROUTE_PROFESSION_LIST } from '@/core/navigation/routeNames'
import type { Company, Profession, UaeBank } from '../application/state'
import { VELMORA_UAEFTS_CODE } from './loansConstants'
import { type LoanKey, type LoanKeyIn, type LoanText, useLoanTranslation } from './useLoanTranslation'

type Choice<Item> = FieldBoxProps & { value: Item | null; onChange: (item: Item) => void }

export function CompanySelect({ value, onChange: onSelect, ...box }: Choice<Company>) {
  const lt = useLoanTranslation()
  return (
    <ChoicePageField
      {...box}
      label={lt('labels.companyName')}
      tip={lt('labels.companyHelper')}
      value={value?.employerName}
      onPress={() => navigate(ROUTE_COMPANY_LIST, { onSelect })}
    />
  )
}

export function ProfessionSelect({ value, onChange: onSelect, ...box }: Choice<Profession>) {
  const lt = useLoanTranslation()
  return (
    <ChoicePageField
      {...box}
      label={lt('labels.profession')}
      tip={lt('labels.professionHelper')}
      value={value?.description}
      onPress={() => navigate(ROUTE_PROFESSION_LIST, { onSelect })}
    />
  )
}

/** For an account or a debt at another bank. This bank is listed, but can't be chosen. */
export function BankSelect({ value, onChange: onSelect, ...box }: Choice<UaeBank>) {
  const lt = useLoanTranslation()
  return (
    <ChoicePageField
      {...box}
      label={lt('labels.bankName')}
      value={value?.name}
      onPress={() => navigate(ROUTE_LOANS_BANK_LIST, { onSelect, excludeBankUaefts: VELMORA_UAEFTS_CODE })}
    />
  )
}

/** The options of a field, made from codes and the section with their labels. */
export const optionsOf = <Section extends string, Code extends LoanKeyIn<Section>>(
  lt: LoanText,
  section: Section,
  codes: readonly Code[],
) => codes.map((value) => ({ value, label: lt(`${section}.${value}` as LoanKey) }))
