import { despiteFaults } from './faults'
import { Refusal } from './refusal'

type Job = { at: number; work: () => void }

/** The bank's clock, which can be moved forward, and its scheduled work. */
export function calendar(realTime: () => number) {
  let jobs: Job[] = []
  let ahead = 0
  /** The scheduled time of the work that is running, so that overdue work is booked at the right moment. */
  let planned: number | undefined
  const now = () => planned ?? realTime() + ahead

  function runDue() {
    while (jobs[0] && jobs[0].at <= now()) {
      const { at, work } = jobs.shift()!
      planned = at
      despiteFaults('Work that was due', () => {
        try {
          work()
        } catch (error) {
          // nobody waits for a response: a standing order without funds is skipped
          if (!(error instanceof Refusal)) throw error
        }
      })
      planned = undefined
    }
  }

  return {
    now,
    runDue,
    plan(at: number, work: () => void) {
      const job = { at: Math.max(at, now()), work }
      jobs = [...jobs, job].sort((one, other) => one.at - other.at)
      return () => {
        jobs = jobs.filter((one) => one !== job)
      }
    },
    moveOn(milliseconds: number) {
      if (!(milliseconds > 0)) throw new Error('The clock only moves on.')
      ahead += milliseconds
      runDue()
    },
    startAgain() {
      jobs = []
      ahead = 0
    },
  }
}
