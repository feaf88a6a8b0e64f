import { ProductType } from '@/core/components/products/productTypes'
import { translate } from '@/core/i18n/texts'
import { getProductInfo } from './shared/productInfo'
import { getUngrouped } from './shared/productUtilities'
import './texts'

test.each([
  [ProductType.Deposit, { dealReferenceNumber: 'TD1', assetCode: 'FD', currency: 'AED' }, 'Deposit', 'TD1'],
  [ProductType.Loan, { loanAccountNumber: '201', assetCode: 'PLEX', currency: 'AED' }, 'Personal loan', '201'],
  [ProductType.Loan, { loanAccountNumber: '202', assetCode: 'ZZ', currency: 'AED' }, 'Loan', '202'],
])(
  '%s has a name and can be opened, even if the bank returns only a few fields',
  (type, product, name, apiIdentifier) => {
    expect(getProductInfo(type, product, translate)).toMatchObject({ name, identifier: apiIdentifier, apiIdentifier })
  },
)

test('a list includes products of an unknown kind', () => {
  const [home, other, bare] = [{ loanType: 'HOME_LOAN' }, { loanType: 'BOAT_LOAN' }, {}]
  expect(getUngrouped([home, other, bare], ProductType.Loan, translate)).toEqual([other, bare])
  const [bonds, sukuk, sold] = [{ currency: 'BONDS' }, { currency: 'SUKUK' }, { currency: 'NOTES', totalAmout: '0.00' }]
  expect(getUngrouped([bonds, sukuk, sold], ProductType.Investment, translate)).toEqual([sukuk])
  expect(getProductInfo(ProductType.Investment, sukuk, translate).name).toBe('Sukuk')
})
