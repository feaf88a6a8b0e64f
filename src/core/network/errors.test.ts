import { leavesOpen } from './errors'

test.each([
  [
    'the bank lost track',
    'SYSTEM_ERROR E_INTERNAL_SERVER_ERROR PAYMENT_PROCESSING_SYSTEM_ERROR MW_TIMEOUT TN-5000',
    true,
  ],
  ['a partner did not confirm', 'CL-1003', true],
  ['the same order came before', 'TN-1104', true],
  [
    'the order was refused',
    'VALIDATION_ERROR NRI_COMMON_ERROR E_CASA_VM_ERROR_LIMIT_EXHAUSTED TRANSACTION_FAILED TN-5001 CL-1010',
    false,
  ],
  ['there is no code', '', false],
])('where %s (%s), the order may have been carried out: %s', (_, codes, isOpen) =>
  expect(codes.split(' ').map(leavesOpen)).toEqual(codes.split(' ').map(() => isOpen)),
)
