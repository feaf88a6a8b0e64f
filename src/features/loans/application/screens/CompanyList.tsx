import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_COMPANY_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { OTHER_COMPANY } from '../../shared/loansConstants'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { fetchApprovedCompanies } from '../state'
import { useList, useLists } from '../useLists'

export default function CompanyList({ route }: ScreenProps<typeof ROUTE_COMPANY_LIST>) {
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
