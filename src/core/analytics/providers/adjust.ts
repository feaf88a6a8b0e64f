import { buildConfig } from '@/core/config/buildConfig'
import type { EventData } from '../types'
import { vendorSdk } from './vendor'

export type AdjustSdk = {
  start(settings: { environment: 'production' }): void
  stop(): void
  /** The advertising id of phones that have Huawei's services instead of Google's. */
  readOaid(read: boolean): void
  track(event: { token: string; callbackParameters: Record<string, string> }): void
}

export const adjust = vendorSdk<AdjustSdk>('adjust', { identifier: buildConfig.ADJUST_APP_TOKEN })

/** Adjust identifies an event by its token, and gets only the application's reference. */
export async function trackAdjustEvent(token: string, { appRefNo }: EventData = {}) {
  adjust.track({ token, callbackParameters: typeof appRefNo === 'string' && appRefNo ? { appRefNo } : {} })
}
