import { withTimeout } from '@/core/utils/withTimeout'
import { areWindowsSuspended, resumeWindows, suspendWindows } from './windows'

/*
 * iOS presents its own windows (camera, photos, contacts, scanners, share sheets) on top of the app's windows. Two
 * things go wrong there. When React Native dismisses an app window with a system window on top, only the system window
 * closes: the app window stays, empty, and catches all touches until the app is killed. And an app window that opens
 * while a system window is closing never appears. So the app's windows are hidden before a system window opens, and
 * shown again after it has closed. Everything that opens a system window must use `openPhoneWindow`.
 */

/** Milliseconds that a system window takes to close after its result. */
const CLOSING_TIME = 700
/** Milliseconds until an opening system window catches all touches, at most. */
const OPENING_TIME = 3000
/** Milliseconds to wait for the app's windows. One that doesn't report that it has closed must not block the camera. */
const HIDING_TIMEOUT = 1500

const pause = (time: number) => new Promise<void>((done) => setTimeout(done, time))

let awaitingTouch: (() => void)[] = []

/** Called on each touch of the app. It means that no system window covers the app. */
export function noteTouch(): void {
  const all = awaitingTouch
  awaitingTouch = []
  for (const resolve of all) resolve()
}

export const nextTouch = () => new Promise<undefined>((done) => awaitingTouch.push(() => done(undefined)))

let last: Promise<unknown> = Promise.resolve()

/**
 * Opens a system window, one at a time, and resolves to its result, or to undefined if it has closed without one. The
 * photo picker closes before it returns the photo, which may have to be downloaded and copied first: `answersWithin` is
 * how long that may take after the next touch of the app, in milliseconds.
 */
export function openPhoneWindow<Answer>(open: () => Promise<Answer>, answersWithin = 0): Promise<Answer | undefined> {
  const opened = last.then(async () => {
    await withTimeout(HIDING_TIMEOUT, suspendWindows()).catch(() => undefined)
    const result = open()
    const touched = pause(OPENING_TIME).then(nextTouch)
    const answer = Promise.race([result, touched.then(() => pause(answersWithin)).then(() => undefined)])
    return { answer, gone: Promise.race([result, touched]) }
  })
  last = opened
    .then(({ gone }) => gone)
    .catch(() => undefined)
    .then(() => pause(CLOSING_TIME))
    .then(resumeWindows)
  return opened.then(({ answer }) => answer)
}

export const isPhoneInFront = areWindowsSuspended
