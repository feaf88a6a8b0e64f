import { buildConfig } from '@/core/config/buildConfig'
import { VevoSdk } from './nativeModule'
import type { HistoryQuery, MobilePayment, QrPayment, QrRequest, RegistrationRequest } from './types'

export const hasVevoSdk = Boolean(VevoSdk)

function sdk() {
  if (!VevoSdk) throw new Error('INVALID_CONFIGURATION')
  return VevoSdk
}

/** The only module that calls the provider's SDK. It doesn't store, catch or convert anything. */
export const vevoSdk = {
  initializeSdk: () =>
    sdk().initializeSdk({
      tenantId: buildConfig.VEVO_TENANT_ID,
      hostUrl: buildConfig.VEVO_HOST_URL,
      certificateName: buildConfig.VEVO_CERTIFICATE_FILE_NAME,
      connectionTimeOut: buildConfig.VEVO_CONNECTION_TIME_OUT,
      readTimeOut: buildConfig.VEVO_READ_TIME_OUT,
    }),
  getDfp: () => sdk().getDeviceFingerprint(),
  setAuthToken: (token: string) => sdk().setAuthToken(token),
  getWalletState: () => sdk().getWalletState(),
  getTnc: (isForRegistration: boolean) => sdk().getTermsAndConditions(isForRegistration),
  createWallet: (request: RegistrationRequest) => sdk().createWalletAccount(request),
  getWalletBalance: () => sdk().getWalletBalance(),
  getWalletTransactions: (query: HistoryQuery) => sdk().getWalletTransactions(query),
  getWalletProfile: () => sdk().getWalletProfile(),
  setAsDefaultWallet: () => sdk().setAsDefaultWallet(),
  blockWallet: () => sdk().blockWallet(),
  unblockWallet: () => sdk().unblockWallet(),
  updateTnc: (version: string) => sdk().updateTermsAndCondition(version),
  getAllWallets: () => sdk().getWallets(),
  terminateAppInstance: () => sdk().terminateAppInstance(),
  payByMobileNumber: (payment: MobilePayment) => sdk().payByMobileNumber(payment),
  scanQR: () => sdk().scanQrCode(''),
  generateQr: (request: QrRequest) => sdk().generateQrCode(request),
  payByQrCode: (payment: QrPayment) => sdk().payByQr(payment),
}
