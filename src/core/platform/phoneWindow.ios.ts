import { withTimeout } from '@/core/utils/withTimeout'
import { clearScreen, freeScreen, isScreenTaken } from './windows'

/*
 * An iPhone stacks its camera, photos, contacts, scanners and share sheets on the app's own windows. React Native takes
 * one of the app's away by a call that, with another on top, takes that one away alone: the app's stays, empty, and
 * catches every touch until the app is killed. And one that is asked for while the phone's is leaving never comes. So
 * the app's make room before the phone opens a window, and come back once it has gone. Whatever opens one goes through
 * here.
 */

/** How long the phone's window is still on its way out after its answer, in milliseconds. */
const LEAVES = 700
/** How long the phone takes at most until its window catches all touches. */
const OPENS = 3000
/** A sheet that doesn't say that it has gone must not keep the camera shut. */
const LONGEST = 1500

const pause = (time: number) => new Promise<void>((done) => setTimeout(done, time))

let awaitingTouch: (() => void)[] = []

/** The customer touches the app, so that no other window lies over it. */
export function noteTouch(): void {
  const all = awaitingTouch
  awaitingTouch = []
  for (const goOn of all) goOn()
}

export const nextTouch = () => new Promise<undefined>((done) => awaitingTouch.push(() => done(undefined)))

let last: Promise<unknown> = Promise.resolve()

/**
 * Opens a window of the phone's own, one at a time, and gives its answer; nothing when it went without a word. The photos
 * go first and answer later, when the chosen one has come from the network and been copied: `answersWithin` is how long
 * that may take after the customer has touched the app again, in milliseconds.
 */
export function openPhoneWindow<Answer>(open: () => Promise<Answer>, answersWithin = 0): Promise<Answer | undefined> {
  const opened = last.then(async () => {
    await withTimeout(LONGEST, clearScreen()).catch(() => undefined)
    const asked = open()
    const touched = pause(OPENS).then(nextTouch)
    const answer = Promise.race([asked, touched.then(() => pause(answersWithin)).then(() => undefined)])
    return { answer, gone: Promise.race([asked, touched]) }
  })
  last = opened
    .then(({ gone }) => gone)
    .catch(() => undefined)
    .then(() => pause(LEAVES))
    .then(freeScreen)
  return opened.then(({ answer }) => answer)
}

export const isPhoneInFront = isScreenTaken
