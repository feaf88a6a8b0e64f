import { getUniqueId } from '@/core/device/deviceInfo'
import { currentLanguage } from '@/core/i18n/texts'
import type * as Release from './nativeModule'
import type { Configuration } from './types'

/** Replaces the provider's SDK, and sends requests to the sandbox's provider. */

let configuration: Configuration | undefined
let token = ''

const fingerprint = async () => `dfp-${await getUniqueId()}`

async function call<Result>(operation: string, request: object = {}): Promise<Result> {
  if (!configuration) throw new Error('INVALID_CONFIGURATION')
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), Number(configuration.readTimeOut))
  const { data, errorCode } = await fetch(`${configuration.hostUrl}/provider/${operation}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ ...request, token, dfp: await fingerprint(), language: currentLanguage() }),
    signal: controller.signal,
  })
    .then((response) => response.json())
    .catch(() => ({ errorCode: 'NETWORK_ERROR' }))
  clearTimeout(timer)
  if (errorCode) throw new Error(errorCode)
  return data
}

export const VevoSdk: typeof Release.VevoSdk = {
  async initializeSdk(given) {
    if (!given.tenantId || !given.hostUrl) throw new Error('INVALID_CONFIGURATION')
    configuration = given
    token = ''
    await call('initializeSdk')
  },
  getDeviceFingerprint: () => call('getDeviceFingerprint').then(fingerprint),
  setAuthToken(given) {
    token = given
    return call('setAuthToken')
  },
  getWalletState: () => call('getWalletState'),
  getTermsAndConditions: () => call('getTermsAndConditions'),
  createWalletAccount: (request) => call('createWalletAccount', request),
  getWalletBalance: () => call('getWalletBalance'),
  getWalletTransactions: (query) => call('getWalletTransactions', query),
  getWalletProfile: () => call('getWalletProfile'),
  setAsDefaultWallet: () => call('setAsDefaultWallet'),
  blockWallet: () => call('blockWallet'),
  unblockWallet: () => call('unblockWallet'),
  updateTermsAndCondition: (version) => call('updateTermsAndCondition', { version }),
  getWallets: () => call('getWallets'),
  terminateAppInstance: () => call('terminateAppInstance'),
  payByMobileNumber: (payment) => call('payByMobileNumber', payment),
  generateQrCode: (request) => call('generateQrCode', request),
  payByQr: (payment) => call('payByQr', payment),
  async scanQrCode() {
    const { openScanner } = await import('./standIn/openScanner')
    const qrCodeString = await openScanner()
    if (qrCodeString === undefined) throw new Error('QR_SCANNING_CANCELLED')
    return call('scanQrCode', { qrCodeString })
  },
}
