const dataOfOwners = new WeakMap<object, Map<unknown, unknown>>()

/**
 * A feature's own data for each customer, account, applicant or bank, created on first access:
 * `const goals = remember(() => ({ saved: 0 }))`, then `goals(customer).saved += 50`.
 */
export function remember<Owner extends object, Memory>(make: (owner: Owner) => Memory) {
  const key = Symbol()
  return (owner: Owner): Memory => {
    const known = dataOfOwners.get(owner) ?? new Map()
    dataOfOwners.set(owner, known)
    if (!known.has(key)) known.set(key, make(owner))
    return known.get(key)
  }
}

export const forget = (owner: object) => void dataOfOwners.delete(owner)
