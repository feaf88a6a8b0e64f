import type { UnknownAction } from 'redux'
import { combineReducers } from '@/core/state/combineReducers'
import { defineAction } from '@/core/state/requestState'
import { vevoInitReducer } from './sdk/init'
import * as sdk from './sdk/requests'
import type { WalletState } from './sdk/vevoEnums'
import { getVevoRegistrationDetails, vevoChannelReducer } from './shared/channel'

export const setVevoDfp = defineAction<string>('SET_VEVO_DFP')

const dfp = (state = '', action: UnknownAction) => (setVevoDfp.match(action) ? action.payload : state)

function walletState(state: WalletState = 'NOT_SET', action: UnknownAction): WalletState {
  if (sdk.createVevoWalletAccount.success.match(action)) return 'ACTIVE'
  const reports = [sdk.getVevoWalletState.success, sdk.blockVevoWallet.success, sdk.unblockVevoWallet.success]
  return reports.some((report) => report.match(action)) ? (action.payload as WalletState) : state
}

/** The wallet's id, from the provider (a new wallet or its profile) or from the bank. */
const walletId = (state = '', action: UnknownAction) =>
  sdk.createVevoWalletAccount.success.match(action) ||
  sdk.getVevoWalletProfile.success.match(action) ||
  getVevoRegistrationDetails.success.match(action)
    ? action.payload?.walletId || state
    : state

const walletDataReducer = combineReducers({
  dfp,
  walletState,
  walletId,
  balance: sdk.getVevoWalletBalance.reducer,
  walletProfile: sdk.getVevoWalletProfile.reducer,
  transactions: sdk.getVevoWalletTransactions.reducer,
  tnc: sdk.getVevoTnc.reducer,
  wallets: sdk.getVevoWallets.reducer,
  blockWallet: sdk.blockVevoWallet.reducer,
  unblockWallet: sdk.unblockVevoWallet.reducer,
  setDefaultWallet: sdk.setAsVevoDefaultWallet.reducer,
  updateTnc: sdk.updateVevoTnc.reducer,
})

const paymentDataReducer = combineReducers({
  payByMobileNo: sdk.payByMobileNoVevo.reducer,
  scanQrCode: sdk.scanQrCodeVevo.reducer,
  payByQrCode: sdk.payByQrCodeVevo.reducer,
  generateQrCode: sdk.generateQrCodeVevo.reducer,
})

const vevoSdkReducer = combineReducers({
  init: vevoInitReducer,
  walletData: walletDataReducer,
  paymentData: paymentDataReducer,
  createVevoWallet: sdk.createVevoWalletAccount.reducer,
})

export const vevoReducer = combineReducers({ channel: vevoChannelReducer, sdk: vevoSdkReducer })
