/**
 * Calls back once a second until it is stopped. Phones pause timers while the app is in the background, so the missed
 * calls are made on return.
 */
export function everySecond(tick: () => void) {
  const started = Date.now()
  let ticks = 0
  const timer = setInterval(() => {
    // At least this one, because the phone's clock may have been put back.
    const due = Math.max(ticks + 1, Math.round((Date.now() - started) / 1000))
    while (ticks < due) {
      ticks += 1
      tick()
    }
  }, 1000)
  return () => clearInterval(timer)
}
