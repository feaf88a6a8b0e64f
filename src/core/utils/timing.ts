type TimerHolder = { current?: ReturnType<typeof setTimeout> | null }

/** Runs the function once the calls stop for the delay; the holder, a ref say, keeps the timer between calls. */
export function debounce(run: () => void, delay: number, timer: TimerHolder) {
  if (timer.current) clearTimeout(timer.current)
  timer.current = setTimeout(run, delay)
}

export type Settled<Data> = { ok: true; data: Data } | { ok: false; error: unknown }

/** The outcome of a promise as a record; it never fails. */
export const sureThing = <Data>(promise: Promise<Data>): Promise<Settled<Data>> =>
  promise.then(
    (data) => ({ ok: true, data }),
    (error) => ({ ok: false, error }),
  )
