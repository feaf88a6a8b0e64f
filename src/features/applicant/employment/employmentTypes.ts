export const EmploymentTypeValues = {
  SALARIED: '1',
  SELF_EMPLOYED: '2',
  UNEMPLOYED: '3',
  STUDENT: '4',
  HOMEMAKER: '5',
  INVESTOR: '6',
  GCC_NATIONAL: '7',
} as const
