/** The mistakes that features have made in this bank's code. A test fails while there is one. */
export const faults: string[] = []

/** One feature's mistake does not close the bank for the others. */
export function despiteFaults(what: string, work: () => void) {
  try {
    work()
  } catch (error) {
    faults.push(`${what}: ${error}`)
    console.error(`\n!! ${what} is left out:`, error)
  }
}
