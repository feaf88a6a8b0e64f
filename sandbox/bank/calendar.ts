import { despiteFaults } from './faults'
import { Refusal } from './refusal'

type Job = { at: number; work: () => void }

/** A bank's time, which can be moved on, and what is to be done when. */
export function calendar(realTime: () => number) {
  let jobs: Job[] = []
  let ahead = 0
  /** Work that is caught up on is booked at the moment for which it was planned. */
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
          // nobody waits for an answer: a standing order without funds just doesn't run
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
