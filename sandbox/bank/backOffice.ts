import type { Customer } from './model'

type Decisions = Record<string, () => unknown>
type Case = { id: number; title: string; customer?: Customer; decisions: Decisions }

/** What waits for a clerk's decision. The bank's page and tests play the clerk. */
export function backOffice() {
  const cases = new Map<number, Case>()
  let lastId = 0

  return {
    get waiting() {
      return [...cases.values()]
    },

    /** Lays a case on the desk; a decision that is only a step lays the next one there. Returns how to withdraw it. */
    ask(title: string, customer: Customer | undefined, decisions: Decisions) {
      const id = ++lastId
      cases.set(id, { id, title, customer, decisions })
      return () => void cases.delete(id)
    },

    /** Decides a case, once: the one with this id, or the newest whose title holds this text. */
    decide(which: number | string, decision: string) {
      const found = [...cases.values()]
        .reverse()
        .find(({ id, title }) => (typeof which === 'number' ? id === which : title.includes(which)))
      const act = found?.decisions[decision]
      if (!found || !act) throw new Error(`No case "${which}" waits for the decision "${decision}".`)
      act()
      cases.delete(found.id)
    },
  }
}
