import type { ClientType } from '@/core/network/clientType'
import { getHeader } from '@/core/network/tokens'
import { openPhoneWindow } from '@/core/platform/phoneWindow'
import { addLivenessListener, type LivenessListenerEvents, MFLBridge } from './MFLBridge'

export const LivenessChecks = {
  SMILE: 401,
  BLINK_AND_OPEN: 100,
  PHONE_FARTHER_FROM_FACE: 9002,
  PHONE_CLOSER_TO_FACE: 9001,
  TURN_HEAD_LEFT: 300,
  TURN_HEAD_RIGHT: 301,
  RAISE_HEAD_UP: 302,
  RAISE_HEAD_DOWN: 303,
} as const
export const LivenessCheckStates = { PENDING: 'PENDING', PASSED: 'PASSED', PROCESSING: 'PROCESSING' } as const

type Portrait = { image?: string; imageHash?: string }
export type LivenessPayload = Portrait & { livenessChecks: number[] }
/** Passed to the SDK. Never shown, logged or stored. */
export type SecretKey = { code?: string; value?: string; expiry?: string }
/** The SDK's back end, and the client whose headers it uses. */
export type LivenessService = { livenessBaseURL: string; client: ClientType }

type Check = { code: number }
type EventDetails = {
  code?: number
  livenessCheckState?: { status?: string } | null
  bestFaceResult?: { status?: string; portraits?: Portrait[] }
  livenessResult?: Check[]
}

export const setLivenessSecretKey = ({ code = '', value = '', expiry = '' }: SecretKey) =>
  MFLBridge?.setSecretKey(code, value, expiry)

/** One random movement. A smile is too easy to fake. */
export function chooseChecks(offered: Check[]) {
  const usable = offered.filter(({ code }) => code !== LivenessChecks.SMILE)
  const chosen = usable[Math.floor(Math.random() * usable.length)]
  return chosen ? [{ code: chosen.code, cycle: 1, timeout: 25 }] : []
}

async function open({ livenessBaseURL, client }: LivenessService, isOver: () => boolean) {
  if (!MFLBridge) throw new Error('This build has no face-liveness SDK.')
  const headers = Object.entries(getHeader(client)).map(([key, value]) => ({ key, value, description: '' }))
  await MFLBridge.initializeSDK(livenessBaseURL, JSON.stringify(headers), 1, true)
  await MFLBridge.customizeMFLUI(true, 35, 3, '#00FF00', '#FF0000')
  await MFLBridge.setView()
  await MFLBridge.setLivenessChecks(JSON.stringify(chooseChecks(JSON.parse(await MFLBridge.getAllLivenessChecks()))))
  if (!isOver()) await openPhoneWindow(async () => MFLBridge?.StartProcess())
}

function parse(data: string): EventDetails {
  try {
    return JSON.parse(data) ?? {}
  } catch {
    return {}
  }
}

type Progress = {
  onInstruction: (check?: number) => void
  onProcessing: () => void
  /** Called once. Without a payload the check has failed. */
  onEnd: (payload?: LivenessPayload) => void
}

/** Runs one capture and returns a function that cancels it. */
export function startLivenessCheck(service: LivenessService, { onInstruction, onProcessing, onEnd }: Progress) {
  let isOver = false
  const listen = (event: LivenessListenerEvents, onEvent: (details: EventDetails) => void) =>
    addLivenessListener(event, ({ data }) => onEvent(parse(data)))
  const subscriptions = [
    listen('INFO_EVENT', ({ livenessCheckState }) => {
      if (livenessCheckState?.status === LivenessCheckStates.PENDING) MFLBridge?.startLivenessProcess()
      if (livenessCheckState?.status === LivenessCheckStates.PROCESSING) onProcessing()
    }),
    listen('INSTRUCTION_EVENT', ({ code }) => onInstruction(code)),
    listen('COMPLETE_EVENT', ({ bestFaceResult, livenessResult = [] }) => {
      const portrait = bestFaceResult?.status === LivenessCheckStates.PASSED ? bestFaceResult.portraits?.[0] : undefined
      end(portrait && { ...portrait, livenessChecks: livenessResult.map(({ code }) => code) })
    }),
  ]

  async function stopLivenessCheck() {
    if (isOver) return
    isOver = true
    try {
      for (const subscription of subscriptions) subscription?.remove()
      await MFLBridge?.stopLivenessProcess()
    } catch {
      // The capture has ended anyway.
    }
  }
  function end(payload?: LivenessPayload) {
    if (isOver) return
    stopLivenessCheck()
    onEnd(payload)
  }

  open(service, () => isOver).catch(() => end())
  return () => void stopLivenessCheck()
}
