const highRisk = 'SY SD IR NG CU MM AM AZ BY KZ KG MD RU TJ UZ GE UA TM'.split(' ')
export const G3_COUNTRIES = ['IR', 'SY', 'CU']
export const GCC_COUNTRIES = ['AE', 'SA', 'KW', 'QA', 'BH', 'OM']

export const checkForHighRiskCountries = (code = '') => highRisk.includes(code)
export const checkIfHighRiskG3Country = (code = '') => G3_COUNTRIES.includes(code)

type Person = { birthCountry?: string; nationality?: string; g3Countries?: string[]; restrictedCountries?: string[] }

/** Whether the customer has to sign a sanctions undertaking. */
export const sanctionsRuleByHighRiskCountry = ({
  birthCountry = '',
  nationality = '',
  g3Countries = [],
  restrictedCountries = [],
}: Person) => g3Countries.includes(birthCountry) && ![...restrictedCountries, 'USA', 'UAE'].includes(nationality)
