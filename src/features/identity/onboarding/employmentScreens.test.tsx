import { act, fireEvent, screen } from '@testing-library/react-native'
import { setEmploymentDetails } from '@/features/casa/onboarding/employment/state'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { confirmUserIdentity } from '../faceCheck/state'
import EnterEmploymentDetailsScreen from './screens/EnterEmploymentDetailsScreen'
import { validateCustomerSalary } from './state'

test('an employer name from the identity authority isn’t validated, as the applicant can’t change it', async () => {
  const work = { employmentType: '1', salary: '9000', workAddress: 'Tower 4', workArea: 'Deira', workEmirate: 'Dubai' }
  const efrCustomerDetails = { sponsorName: 'Café + Co', designation: 'Barista' }
  const { sent } = renderScreen(EnterEmploymentDetailsScreen, {
    given: [setEmploymentDetails(work), confirmUserIdentity.success({ efrCustomerDetails })],
  })
  await act(async () => fireEvent.press(screen.getByText('Continue')))
  expect(sent.filter(validateCustomerSalary.request.match)).toHaveLength(1)
})

test('an amount that ends in a decimal point is sent without it', async () => {
  const job = { employmentType: '1', companyName: 'Bay Cafe', designation: 'Barista', salary: '9000.' }
  const work = { ...job, workAddress: 'Tower 4', workArea: 'Deira', workEmirate: 'Dubai' }
  const { sent } = renderScreen(EnterEmploymentDetailsScreen, { given: [setEmploymentDetails(work)] })
  await act(async () => fireEvent.press(screen.getByText('Continue')))
  expect(sent.find(validateCustomerSalary.request.match)?.payload).toMatchObject({ salary: '9000' })
})
