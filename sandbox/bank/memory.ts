const memories = new WeakMap<object, Map<unknown, unknown>>()

/**
 * What one feature remembers about each customer, account, applicant or bank, made when it is first asked for:
 * `const goals = remember(() => ({ saved: 0 }))`, then `goals(customer).saved += 50`.
 */
export function remember<Owner extends object, Memory>(make: (owner: Owner) => Memory) {
  const key = Symbol()
  return (owner: Owner): Memory => {
    const known = memories.get(owner) ?? new Map()
    memories.set(owner, known)
    if (!known.has(key)) known.set(key, make(owner))
    return known.get(key)
  }
}

export const forget = (owner: object) => void memories.delete(owner)
