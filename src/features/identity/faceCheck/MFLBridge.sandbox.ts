// Shows the front camera without analysing it. The key from the sandbox bank determines the result.

import { CameraView } from 'expo-camera'
import type * as Release from './MFLBridge'
import { createElement } from 'react'
import { StyleSheet } from 'react-native'

const MOVEMENT = 2500
const PROCESSING = 600

const listeners = new Set<{ event: Release.LivenessListenerEvents; listener: Release.LivenessListener }>()
let key = { code: '', value: '' }
let checks: { code: number }[] = []
let timer: ReturnType<typeof setTimeout> | undefined

function emit(name: Release.LivenessListenerEvents, data: object) {
  for (const { event, listener } of listeners) if (event === name) listener({ data: JSON.stringify(data) })
}
const inform = (status: string) => emit('INFO_EVENT', { livenessCheckState: { status } })

function complete() {
  const portraits = [{ image: 'c3BlY2ltZW4=', imageHash: key.value }]
  const bestFaceResult = key.code === 'FACE_SEEN' ? { status: 'PASSED', portraits } : { status: 'TIMEOUT' }
  emit('COMPLETE_EVENT', { bestFaceResult, livenessResult: checks })
}

const done = async () => {}

export const MFLBridge: typeof Release.MFLBridge = {
  initializeSDK: done,
  customizeMFLUI: done,
  setView: done,
  getAllLivenessChecks: async () =>
    JSON.stringify([100, 300, 301, 302, 303, 401, 9001, 9002].map((code) => ({ code }))),
  setLivenessChecks: async (chosen) => {
    checks = JSON.parse(chosen)
  },
  StartProcess: async () => inform('PENDING'),
  startLivenessProcess() {
    emit('INSTRUCTION_EVENT', { code: checks[0]?.code })
    timer = setTimeout(() => {
      timer = setTimeout(complete, PROCESSING)
      inform('PROCESSING')
    }, MOVEMENT)
  },
  stopLivenessProcess: () => clearTimeout(timer),
  setSecretKey: (code, value) => {
    key = { code, value }
  },
}

export const addLivenessListener: typeof Release.addLivenessListener = (event, listener) => {
  const entry = { event, listener }
  listeners.add(entry)
  return { remove: () => void listeners.delete(entry) }
}

export const LivenessView: typeof Release.LivenessView = () =>
  createElement(CameraView, { facing: 'front', style: StyleSheet.absoluteFill })
