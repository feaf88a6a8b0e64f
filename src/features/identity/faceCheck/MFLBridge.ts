// The face-liveness SDK. A build without its native module fails every check.

import { NativeEventEmitter, NativeModules } from 'react-native'
import type { ComponentType } from 'react'

export type LivenessListenerEvents = 'INFO_EVENT' | 'INSTRUCTION_EVENT' | 'COMPLETE_EVENT'
/** `data` is JSON text. */
export type LivenessListener = (event: { data: string }) => void

type LivenessSdk = {
  initializeSDK(baseURL: string, headers: string, portraitCount: number, isRandomizeLiveness: boolean): Promise<unknown>
  customizeMFLUI(isShown: boolean, size: number, border: number, good: string, bad: string): Promise<unknown>
  setView(): Promise<unknown>
  getAllLivenessChecks(): Promise<string>
  setLivenessChecks(checks: string): Promise<unknown>
  StartProcess(): Promise<unknown>
  startLivenessProcess(): unknown
  stopLivenessProcess(): unknown
  setSecretKey(code: string, value: string, expiry: string): void
}

export const MFLBridge = NativeModules.MFLBridge as LivenessSdk | undefined

export const addLivenessListener = (
  event: LivenessListenerEvents,
  listener: LivenessListener,
): { remove(): void } | undefined =>
  MFLBridge &&
  new NativeEventEmitter(NativeModules.MFLBridge).addListener(event, listener as (...events: readonly object[]) => void)

/** Empty, because the SDK shows its own camera on top of the page. */
export const LivenessView: ComponentType = () => null
