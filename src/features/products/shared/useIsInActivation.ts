import { useAppSelector } from '@/core/state/useAppSelector'

/** Whether the customer has requested the activation of this dormant account. */
export const useIsInActivation = ({ accountNumber = '' }: { accountNumber?: string }) =>
  useAppSelector(({ products }) => products.account.inActivation.includes(accountNumber))
