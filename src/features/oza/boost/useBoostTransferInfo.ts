import { unlessActive } from '@/core/journey/sources'
import { useRead } from '@/core/state/useRead'
import { ozaBoostMakeDepositTransferInfo } from './state'
import { OZA_BOOST_PRODUCT_CODE } from '@/features/products/deposits/depositTypes'

const DIAPAB = 'DIAPAB'

/** The accounts from which a deposit can be paid, and the transaction number for one deposit. */
export function useBoostTransferInfo() {
  const state = useRead(ozaBoostMakeDepositTransferInfo)
  return {
    ...state,
    financialTxnNumber: state.response?.financialTxnNumber ?? '',
    activeSourceAedAccounts: state.response?.source?.accounts?.filter(
      (account) =>
        account.currency === 'AED' &&
        !unlessActive(account) &&
        account.accountType !== OZA_BOOST_PRODUCT_CODE &&
        account.accountType !== DIAPAB,
    ),
  }
}
