import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { aed } from '../shared/card'
import type { Application } from './application'

/** The employer and the salary, as entered by the applicant or else as known to the bank. */
export function useEmploymentRows(
  { productItem, userCompany, selectedCompany, salary }: Application,
  onEdit?: () => void,
) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const known = productItem.data.customerInfo
  return [
    { label: text('newEmployment.employer'), value: (userCompany ?? selectedCompany ?? known)?.employerName, onEdit },
    { label: text('newSalary.salaryLabel'), value: aed(salary ?? known?.salary) },
  ]
}
