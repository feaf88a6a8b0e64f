import { screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { fetchCustomerDetail, submitAccountDetail } from '../application/state'
import { getCheckEligibility } from './state'
import type { Offer } from './types'
import { withOffer } from './useOffer'

test.each([
  [{ ibanRequired: true }, 'true'],
  [{}, 'undefined'],
])('with the details %j and an entered account, the payout waits for the salary: %s', (detail, waits) => {
  const Step = withOffer(({ offer }: { offer: Offer }) => <Text>{String(offer.uaeftsFlag)}</Text>)
  const given = [
    fetchCustomerDetail.success(detail),
    submitAccountDetail.success({}),
    getCheckEligibility.success({ status: 'success', data: { interestRate: 5 } as Offer }),
  ]
  renderScreen(Step, { given })
  expect(screen.getByText(waits)).toBeTruthy()
})
