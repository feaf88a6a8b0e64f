import { fireEvent, screen } from '@testing-library/react-native'
import { ClientType } from '@/core/network/clientType'
import { selectAuthCard } from '@/core/session/sessionActions'
import { Username } from '@/features/access/registration/components/Username'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { defineCredentials } from './defineCredentials'
import { FirstPassword } from './FirstPassword'
import { LoginMayExist } from './LoginMayExist'

const credentials = defineCredentials('CREDENTIALS', { url: '', client: ClientType.VOL, succeeded: () => true })
const PASSWORD = 'Sandy#Dune7'

test('after a lost response the login is still offered, also if the bank refuses the retry', async () => {
  const { happens } = renderScreen(() => <FirstPassword order={credentials} onCreated={() => undefined} />, {
    given: [selectAuthCard({ username: 'dana1' })],
  })
  const send = () => {
    for (const field of screen.getAllByLabelText(/password/i)) fireEvent.changeText(field, PASSWORD)
    fireEvent.press(screen.getByText('Continue'))
  }
  send()
  await happens(credentials.failure({ isLost: true }))
  expect(screen.getByText('Your login may have been created')).toBeTruthy()
  fireEvent.press(screen.getByText('Try again'))
  expect(screen.getByText('Your user name may already be “dana1”')).toBeTruthy()
  send()
  await happens(credentials.failure({ errorCode: 'INVALID_REQUEST' }))
  expect(screen.getByText('You may have a login already')).toBeTruthy()
})

test('choosing another user name removes the hint about the previous one', async () => {
  renderScreen(() => <Username usernameInfo={<LoginMayExist />} />, {
    given: [selectAuthCard({ sentUsername: 'dana1' })],
  })
  expect(screen.queryByText(/dana1/)).toBeNull()
})
