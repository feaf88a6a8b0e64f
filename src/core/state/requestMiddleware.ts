import type { Middleware } from 'redux'
import { ERROR_TYPES, isCodeRefusal } from '@/core/network/errors'
import { followSession } from '@/core/network/tokens'
import { getErrorDetails } from '@/core/utils/errorTexts'
import { clientOf, lastSentAt, type Operation, type Outcome, operationsOf, refetchers } from './defineRequest'
import { REQUEST_RESET } from './globalActions'
import { movesMoney, performRequest, type RequestAction } from './performRequest'
import type { ApiFailure } from './requestState'

/** One sent request. */
type Run = {
  operation: Operation
  payload: unknown
  outcome: Promise<Outcome<unknown>>
  end: (outcome: Outcome<unknown>) => void
  hasSessionEnded: () => boolean
  isCleared?: boolean
  isQuiet?: boolean
}

const notSent = { ok: false } as const

/** The pending orders. */
const openOrders = new Set<Run>()

export const isOrderOpen = () => [...openOrders].some((run) => !run.hasSessionEnded())

/** A refusal often means that our data is stale: a balance, or a beneficiary who was deleted on another phone. */
const mayHaveChanged = (operation: Operation, outcome: Outcome<unknown>) =>
  outcome.ok ||
  outcome.error?.isLost ||
  (outcome.error && outcome.error.errorType !== ERROR_TYPES.UNAUTHORIZED && !isCodeRefusal(outcome.error.errorCode))

/** The reads on mounted screens that show what the customer may spend. */
const readsOfMoney = () =>
  [...refetchers.keys()].filter(
    (type) => refetchers.get(type)?.size && [...(operationsOf(type) ?? [])].some((read) => read.showsMoney),
  )

/**
 * Sends every read and order of the app. Dispatching one returns a promise of its outcome. The store gets only the newest
 * response of each request; each caller gets its own.
 */
export const requestMiddleware =
  (perform = performRequest): Middleware =>
  ({ dispatch }) =>
  (next) => {
    const running = new Map<Operation, Run>()
    /** The pending orders whose outcome nobody waits for. */
    const inBackground = new Set<Run>()
    const lastSent = new Map<Operation, number>()
    /** The reads without payload whose response is in the store. */
    const repeatable = new Set<string>()

    function refresh(operation: Operation, payload: unknown, outcome: Outcome<unknown>) {
      // After a refusal, the customer may correct a form that depends on these reads.
      const isSilent = !outcome.ok && !outcome.error?.isLost
      const named = (operation.refreshes ?? []).map(({ request, isMeant }) => [request.type, isMeant] as const)
      const shown = movesMoney(operation) ? readsOfMoney() : []
      for (const [type, isMeant] of new Map([...named, ...shown.map((type) => [type, undefined] as const)])) {
        const screens = refetchers.get(type)
        if (screens?.size)
          for (const refetch of screens) refetch(isMeant && ((readPayload) => isMeant(readPayload, payload)), isSilent)
        else if (repeatable.has(type)) dispatch({ type, handleInlineError: true, isQuiet: isSilent })
      }
    }

    function store(operation: Operation, action: RequestAction, outcome: Outcome<unknown>) {
      const isUntold = operation.isOrder && !(action.handleInlineError ?? operation.handleInlineError)
      const telling = { ...(isUntold && { isUntold }), ...(action.hasLeft?.() === false && { isAwaited: true }) }
      if (outcome.ok) dispatch(operation.success(outcome.response))
      else if (outcome.error) dispatch({ ...operation.failure(outcome.error), ...telling })
      else dispatch(operation.clear())
    }

    async function carryOut(operation: Operation, action: RequestAction, run: Run) {
      const isNewest = () => running.get(operation) === run
      const { throttle = 0 } = operation
      // At most the throttle, because the phone's clock may have been put back.
      const wait = Math.min(throttle, (lastSent.get(operation) ?? 0) + throttle - Date.now())
      if (wait > 0) {
        await new Promise((resolve) => setTimeout(resolve, wait))
        if (!isNewest()) return run.end(notSent)
      }
      lastSent.set(operation, Date.now())

      const isUnwanted = () => Boolean(run.isCleared || run.hasSessionEnded() || action.hasLeft?.())
      let outcome = await perform(operation, action, isUnwanted)
      openOrders.delete(run)
      if (isNewest()) {
        running.delete(operation)
        try {
          if (outcome.ok || !run.isQuiet) store(operation, action, outcome)
        } catch (thrown) {
          // A reducer threw.
          outcome = { ok: false, error: { ...getErrorDetails(thrown), isLost: operation.isOrder } }
          store(operation, action, outcome)
        }
      }
      run.end(outcome)
    }

    function start(operation: Operation, action: RequestAction) {
      const { payload } = action
      const run = { operation, payload, hasSessionEnded: followSession(clientOf(operation, payload)) } as Run
      run.outcome = new Promise<Outcome<unknown>>((resolve) => {
        run.end = resolve
      })
      run.outcome.then((outcome) => mayHaveChanged(operation, outcome) && refresh(operation, payload, outcome))
      // The store may still show the replaced run as loading.
      const before = running.get(operation)
      run.isQuiet = action.isQuiet && (!before || before.isQuiet)
      running.set(operation, run)
      lastSentAt.set(action.type, Date.now())
      if (operation.isOrder) openOrders.add(run)
      if (action.isBackground) {
        inBackground.add(run)
        run.outcome.then(() => inBackground.delete(run))
      }
      if (!operation.isOrder && action.payload === undefined) repeatable.add(action.type)
      if (!run.isQuiet) next(action)
      void carryOut(operation, action, run)
      return run.outcome
    }

    /**
     * Starts an order. If one in the background saves the same record, this one waits, because the bank might handle the
     * earlier one last.
     */
    function startInOrder(operation: Operation, action: RequestAction) {
      const recordOf = (payload: unknown) => operation.recordOf?.(payload)
      const record = recordOf(action.payload)
      const isSame = (run: Run) =>
        run.operation === operation && recordOf(run.payload) === record && !run.hasSessionEnded()
      const before = record && [...inBackground].find(isSame)
      if (!before) return start(operation, action)
      return before.outcome.then(() => (before.hasSessionEnded() ? notSent : dispatch(action)))
    }

    /** The customer can send an order again. One in the background would be lost, so it waits. */
    const afterwards = (run: Run, action: RequestAction) =>
      run.outcome.then(() => (action.isBackground && !run.hasSessionEnded() ? dispatch(action) : notSent))

    function forget(operation: Operation) {
      const run = running.get(operation)
      running.delete(operation)
      if (!run) return
      run.isCleared = true
      if (!run.hasSessionEnded()) return
      // Its response is dropped.
      openOrders.delete(run)
      run.end(notSent)
    }

    return (given) => {
      const action = given as RequestAction
      if (action.type === REQUEST_RESET) {
        for (const operation of running.keys()) forget(operation)
        repeatable.clear()
        lastSentAt.clear()
      }
      for (const operation of operationsOf(action.type) ?? []) {
        const run = running.get(operation)
        const isBusy = run && operation.isOrder && !run.hasSessionEnded()
        if (action.type === operation.request.type)
          return isBusy && !inBackground.has(run) ? afterwards(run, action) : startInOrder(operation, action)
        if (action.type === operation.clear.type) {
          // Screens clear before each request. That must not allow a second order.
          if (isBusy) return action
          forget(operation)
          repeatable.delete(operation.request.type)
          continue
        }
        // A workflow or a test has dispatched the outcome itself.
        running.delete(operation)
        const { type, payload } = action
        run?.end(
          type === operation.success.type
            ? { ok: true, response: payload }
            : { ok: false, error: payload as ApiFailure },
        )
      }
      return next(action)
    }
  }
