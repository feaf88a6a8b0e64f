/** Errors in features' setup code and scheduled work. A test fails if there are any. */
export const faults: string[] = []

/** Runs a feature's code; an error in it doesn't stop the bank for the other features. */
export function despiteFaults(what: string, work: () => void) {
  try {
    work()
  } catch (error) {
    faults.push(`${what}: ${error}`)
    console.error(`\n!! ${what} is left out:`, error)
  }
}
