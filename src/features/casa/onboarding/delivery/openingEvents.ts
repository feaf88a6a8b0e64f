import { countryCodeTwoDigitMapper } from '@/core/utils/countryCodes'
import { isOzaApp } from '@/core/utils/segments'
import { AccountTypes, ProductTypes } from '../../shared/casaConstants'
import { MAX_SALARY_OZA, MIN_SALARY_OZA } from '../employment/employmentRules'
import { AccountProductCodes, type AdjustStep } from '../product/productSelectionHelpers'
import type { Step } from '../useStep'

// Attribution events for an opened account.

export function getAdjustVelmoraEventCode(
  isGold: boolean,
  productType: string,
  accountType: string,
  amount: number,
): AdjustStep | undefined {
  const family =
    productType === ProductTypes.ISLAMIC ? 'Islamic' : productType === ProductTypes.CONVENTIONAL && 'Conventional'
  if (!family) return undefined
  if (isGold) return `Step_40_Gold_Account_${family}_Final_Success`
  if (amount >= 10_000) return `Step_23_Joyra_Account_${family}_Final_Success`
  if (accountType === AccountTypes.CURRENT_ACCOUNT) return `Step_23_Current_Account_${family}_Final_Success`
  return accountType === AccountTypes.SAVINGS_ACCOUNT ? `Step_23_Saving_Account_${family}_Final_Success` : undefined
}

export function getSalariedAmountEvent(salary: number) {
  if (salary < MIN_SALARY_OZA) return 'Zwork_details_salaried_Below5K'
  return salary < MAX_SALARY_OZA ? 'Zwork_details_salaried_5K_10K' : 'Zwork_details_salaried_Above10K'
}

function getOzaAccountType(productCode: string) {
  if (productCode === AccountProductCodes.OzaSmart) return 'ZACOPENSMART'
  return productCode === AccountProductCodes.OzaSalaried ? 'ZACOPENSAL' : 'ZACOPENSAV'
}

const isCustomerFromSubContinent = (nationalityCode: string, countryKey: string) =>
  ['IN', 'PK', 'BD', 'LK', 'NP', 'AF'].includes(nationalityCode || (countryCodeTwoDigitMapper[countryKey] ?? ''))

export function logAllOpenAccountOzaEvents(
  productCode: string,
  nationalityCode: string,
  countryKey: string,
  log: Step['logAnalyticEvents'],
  isHighRisk: boolean,
) {
  if (!isOzaApp()) return
  log({ adjustEventName: 'ZACOPEN' })
  log({ adjustEventName: isHighRisk ? 'ZACOPNXRO' : 'ZACOPENXRO' })
  log({ adjustEventName: getOzaAccountType(productCode) })
  if (!isCustomerFromSubContinent(nationalityCode, countryKey)) log({ adjustEventName: 'ZACOPENNSC' })
}
