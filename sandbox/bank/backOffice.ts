import type { Customer } from './model'

type Decisions = Record<string, () => unknown>
type Case = { id: number; title: string; customer?: Customer; decisions: Decisions }

/** Cases that wait for a clerk's decision. The bank's page and tests play the clerk. */
export function backOffice() {
  const cases = new Map<number, Case>()
  let lastId = 0

  return {
    get waiting() {
      return [...cases.values()]
    },

    /**
     * Opens a case. A decision that is only one step opens the next case. Returns a function that withdraws the case.
     */
    ask(title: string, customer: Customer | undefined, decisions: Decisions) {
      const id = ++lastId
      cases.set(id, { id, title, customer, decisions })
      return () => void cases.delete(id)
    },

    /** Decides a case, once: the one with this id, or the latest whose title contains the text. */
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
