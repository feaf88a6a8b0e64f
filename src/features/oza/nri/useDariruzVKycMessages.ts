import { useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_NRI_BANK_ACCOUNT_STATUS_SCREEN } from '@/core/navigation/routeNames'
import { useLazyRead } from '@/core/state/useOrder'
import { sessionExtend } from '@/features/access/session/workflow'
import { displayStatusOf } from './progress'
import { fetchNriEligibilityPhase2, type NRIPhase2Status } from './state'

const Message = { ERROR: 2, EXIT: 3, PING: 4 }
const KEEP_ALIVE = 180_000

/** Forwards the events of the partner's page to the app. */
export const partnerBridgeScript = `(function () {
  if (window.hasAppBridge) return
  window.hasAppBridge = true
  var messages = { 'vkyc-error': ${Message.ERROR}, 'vkyc-exit': ${Message.EXIT}, 'vkyc-active': ${Message.PING} }
  Object.keys(messages).forEach(function (name) {
    window.addEventListener(name, function () { window.ReactNativeWebView.postMessage(String(messages[name])) })
  })
})(); true`

function parse(data: string): unknown {
  try {
    return JSON.parse(data)
  } catch {
    return undefined
  }
}

/** Keeps the session alive during the video call, and ends the journey after it. */
export function useDariruzVKycMessages() {
  const dispatch = useDispatch()
  const pingCache = useRef(0)
  /** How the call ended, according to the page. */
  const reported = useRef<'ERROR' | 'EXIT'>(undefined)

  const end = (status?: NRIPhase2Status) => {
    const statusAccount = status === 'CREATED' || status === 'ACTIVATED' ? 'SUCCESS' : reported.current
    if (statusAccount) finishJourney(ROUTE_NRI_BANK_ACCOUNT_STATUS_SCREEN, { statusAccount })
    else backToDashboard()
  }
  // The page doesn't report a successful call, so the result is fetched from the bank.
  const eligibility = useLazyRead(fetchNriEligibilityPhase2, {
    onSuccess: ({ account }) => end(displayStatusOf(account?.[0])),
    onError: () => end(),
    onUnheard: () => end(),
  })

  useEffect(() => {
    const timer = setInterval(() => {
      if (pingCache.current) dispatch(sessionExtend())
      pingCache.current = 0
    }, KEEP_ALIVE)
    return () => clearInterval(timer)
  }, [dispatch])

  const leave = (report?: 'ERROR' | 'EXIT') => {
    if (report) reported.current = report
    eligibility.send()
  }

  return {
    waiting: eligibility.waiting,
    navigateToDashboard: () => leave(),
    handleMessageFromDariruz: (data: string) => {
      const message = parse(data)
      if (message === Message.PING) pingCache.current += 1
      if (message === Message.ERROR) leave('ERROR')
      if (message === Message.EXIT) leave('EXIT')
    },
  }
}
