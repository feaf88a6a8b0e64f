import type { Outcome } from '@/core/state/defineRequest'
import { EmploymentTypes, employmentRequestOf, passesCheck } from './onboardingEmploymentHelpers'
import type { EmploymentData, JobCheck } from './state'

test.each([
  [EmploymentTypes.SALARIED, 'Tower 2  Al Barsha'],
  [EmploymentTypes.SELF_EMPLOYED, 'Tower 2  Al Barsha'],
  [EmploymentTypes.STUDENT, ''],
])('the work address of kind %s contains only what its form asks for', (employmentType, fullAddress) => {
  const work = { employmentType, workAddress: 'Tower 2', workArea: 'Al Barsha' } as EmploymentData
  expect(employmentRequestOf(work).employmentAddressData.addressDetailsDtoList).toMatchObject([{ fullAddress }])
})

test.each<[Outcome<JobCheck>, boolean | undefined]>([
  [{ ok: true, response: {} }, true],
  [{ ok: true, response: { isEligible: false } }, false],
  [{ ok: false, error: { errorCode: 'E_NOT_A_TADBEER_WORKER' } }, false],
  [{ ok: false, error: { errorCode: 'SYSTEM_ERROR' } }, undefined],
  [{ ok: false, error: { errorCode: 'E_JOURNEY_ACCOUNT_BLACKLISTED' } }, undefined],
  [{ ok: false, error: {} }, undefined],
])('a check of the job that ends in %j: %s', (outcome, passes) => expect(passesCheck(outcome)).toBe(passes))
