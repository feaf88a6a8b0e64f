/**
 * Calls back once a second until it is stopped. Phones halt scripts of an app in the background: the seconds that
 * passed there are counted on return.
 */
export function everySecond(tick: () => void) {
  const started = Date.now()
  let ticks = 0
  const timer = setInterval(() => {
    const due = Math.round((Date.now() - started) / 1000)
    while (ticks < due) {
      ticks += 1
      tick()
    }
  }, 1000)
  return () => clearInterval(timer)
}
