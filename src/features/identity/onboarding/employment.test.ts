import { EmploymentTypes, employmentRequestOf } from './onboardingEmploymentHelpers'
import type { EmploymentData } from './state'

test.each([
  [EmploymentTypes.SALARIED, 'Tower 2  Al Barsha'],
  [EmploymentTypes.SELF_EMPLOYED, 'Tower 2  Al Barsha'],
  [EmploymentTypes.STUDENT, ''],
])('the work address of kind %s is sent with the area that was asked for', (employmentType, fullAddress) => {
  const work = { employmentType, workAddress: 'Tower 2', workArea: 'Al Barsha' } as EmploymentData
  expect(employmentRequestOf(work).employmentAddressData.addressDetailsDtoList).toMatchObject([{ fullAddress }])
})
