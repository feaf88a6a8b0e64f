import { getUniqueId } from '@/core/device/deviceInfo'
import { currentLanguage } from '@/core/i18n/texts'
import type * as Release from './nativeModule'
import type { Configuration } from './types'

/** In place of the provider's SDK: it talks to the provider that the sandbox plays. */

let configuration: Configuration | undefined
let token = ''

const fingerprint = async () => `dfp-${await getUniqueId()}`

async function ask<Answer>(operation: string, request: object = {}): Promise<Answer> {
  if (!configuration) throw new Error('INVALID_CONFIGURATION')
  const patience = new AbortController()
  const timer = setTimeout(() => patience.abort(), Number(configuration.readTimeOut))
  const { data, errorCode } = await fetch(`${configuration.hostUrl}/provider/${operation}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ ...request, token, dfp: await fingerprint(), language: currentLanguage() }),
    signal: patience.signal,
  })
    .then((answer) => answer.json())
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
    await ask('initializeSdk')
  },
  getDeviceFingerprint: () => ask('getDeviceFingerprint').then(fingerprint),
  setAuthToken(given) {
    token = given
    return ask('setAuthToken')
  },
  getWalletState: () => ask('getWalletState'),
  getTermsAndConditions: () => ask('getTermsAndConditions'),
  createWalletAccount: (request) => ask('createWalletAccount', request),
  getWalletBalance: () => ask('getWalletBalance'),
  getWalletTransactions: (query) => ask('getWalletTransactions', query),
  getWalletProfile: () => ask('getWalletProfile'),
  setAsDefaultWallet: () => ask('setAsDefaultWallet'),
  blockWallet: () => ask('blockWallet'),
  unblockWallet: () => ask('unblockWallet'),
  updateTermsAndCondition: (version) => ask('updateTermsAndCondition', { version }),
  getWallets: () => ask('getWallets'),
  terminateAppInstance: () => ask('terminateAppInstance'),
  payByMobileNumber: (payment) => ask('payByMobileNumber', payment),
  generateQrCode: (request) => ask('generateQrCode', request),
  payByQr: (payment) => ask('payByQr', payment),
  async scanQrCode() {
    const { openScanner } = await import('./standIn/openScanner')
    const qrCodeString = await openScanner()
    if (qrCodeString === undefined) throw new Error('QR_SCANNING_CANCELLED')
    return ask('scanQrCode', { qrCodeString })
  },
}
