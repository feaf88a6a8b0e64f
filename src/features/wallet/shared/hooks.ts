import { useTranslation } from 'react-i18next'
import { ROUTE_VEVO_INIT_SCREEN } from '@/core/navigation/routeNames'
import { useHasBiometricLogin } from '@/core/session/useHasBiometricLogin'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import type { WalletBalance } from '../sdk/types'
import { fetchVevoPaymentLimits } from './channel'

export function useVevoInitStatus() {
  const { initVevoConfig, ...status } = useAppSelector((state) => state.vevo.sdk.init)
  return { ...status, ...initVevoConfig, biometricRegistered: useHasBiometricLogin() }
}

export const useVevoWalletData = () => useAppSelector((state) => state.vevo.sdk.walletData)

export function usePaymentLimits() {
  const { walletId } = useVevoWalletData()
  return useRead(fetchVevoPaymentLimits, { walletId })
}

/** Leads to the wallet, which shows whether a lost order was carried out. */
export function useLookInWallet() {
  const { t } = useTranslation()
  return { navTo: ROUTE_VEVO_INIT_SCREEN, subHeading: t('vevo.errors.lost'), btnText: t('vevo.backToWallet') } as const
}

export type BalanceState = { response: WalletBalance | null; loading: boolean; error: unknown; retry: () => void }
