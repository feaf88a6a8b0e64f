import { screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { paymentOption } from '../shared/state'
import { useCanAfford } from './premiums'

const Premium = () => <Text>{useCanAfford().canAfford(100) ? 'enough' : 'too little'}</Text>

test.each([
  [{ availableBalance: 100 }, 'enough'],
  [{ availableBalance: 50 }, 'too little'],
  [{ availableBalance: 50, currency: 'USD' }, 'enough'],
  [{ availableBalance: 0, currency: 'USD' }, 'too little'],
  [{}, 'enough'],
])('an account with %j has %s for a premium of AED 100', async (fields, expected) => {
  const { happens } = renderScreen(Premium)
  const account = { accountNumber: '1', branch: '', currency: 'AED', status: 'ACTIVE', ...fields }
  await happens(paymentOption.success({ accounts: [account] } as never))
  expect(screen.getByText(expected)).toBeTruthy()
})
