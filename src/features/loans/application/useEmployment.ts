import { loansAnalyticsParams } from '@/core/analytics/journeys'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { rejectionTexts } from '../offer/offerDecision'
import { reject, useCapture } from '../shared/journey'
import { useLoanTranslation } from '../shared/useLoanTranslation'
import { type Company, submitEmploymentDetail } from './state'
import { openStep, stepAfterEmployment, useCustomerDetail } from './steps'

const { MONTHLY_SALARY, TOTAL_INCOME, PENSION, SELECTED_EMP_TYPE, SELECTED_EMPLOYER_CODE, SELECTED_EMPLOYER_NAME } =
  loansAnalyticsParams

/** Sends the employment. An income below `leastIncome` ends the application. */
export function useEmployment(leastIncome: number, employer: Company | null) {
  const lt = useLoanTranslation()
  const detail = useCustomerDetail()
  const { addEventParams } = useJourneyAnalytics()
  return useCapture(submitEmploymentDetail, (_, { salary = 0, monthlyPensionAmount: pension = 0, employmentType }) => {
    addEventParams([
      { key: MONTHLY_SALARY, value: salary },
      { key: TOTAL_INCOME, value: salary + pension },
      { key: PENSION, value: pension },
      { key: SELECTED_EMP_TYPE, value: employmentType },
      { key: SELECTED_EMPLOYER_CODE, value: employer?.pkEmployerId ?? '' },
      { key: SELECTED_EMPLOYER_NAME, value: employer?.employerName ?? '' },
    ])
    if (salary + pension < leastIncome) reject(rejectionTexts(lt, 'exit'))
    else openStep(stepAfterEmployment(detail, employer))
  })
}
