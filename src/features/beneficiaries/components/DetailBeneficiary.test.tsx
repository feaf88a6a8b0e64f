/*
 * Checks that DetailBeneficiary merges the bank's answer into the given record instead of
 * replacing it.
 */
import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { type Beneficiary, BeneficiaryStatus } from '../shared/vocabulary'
import { beneficiaryById } from '../state'
import { DetailBeneficiary } from './DetailBeneficiary'

test('fields that the bank doesn’t return again stay on the page', async () => {
  const beneficiary: Beneficiary = {
    id: 'B1',
    nickname: 'Rent',
    serviceTypeCode: 'LOCAL',
    accountNumber: '1234567',
    bankName: 'Gulf Pearl Bank',
    status: BeneficiaryStatus.ACTIVE,
  }
  const { happens } = renderScreen(() => <DetailBeneficiary beneficiary={beneficiary} />)
  // The answer has only a nickname, so the bank name and the status below can come only from the
  // given record.
  await happens(beneficiaryById.success({ nickname: 'Landlord' }))
  // The nickname is both the title and a row, so there may be several matches.
  screen.getAllByText('Landlord')
  screen.getByText('Gulf Pearl Bank')
  screen.getByText('Active')
  expect(screen.queryByText('Activate now')).toBeNull()
})
