import { useAppSelector } from '@/core/state/useAppSelector'

/** Whether the customer has asked to have this dormant account activated, and waits for the bank. */
export const useIsInActivation = ({ accountNumber = '' }: { accountNumber?: string }) =>
  useAppSelector(({ products }) => products.account.inActivation.includes(accountNumber))
