let putOff: (() => void) | undefined

/** Does it once the bank has answered whether the session goes on after the app was away; of several, the last. */
export const whenSessionIsSure = (action: () => void) => {
  putOff = action
}

export function sessionIsSure() {
  const action = putOff
  putOff = undefined
  action?.()
}
