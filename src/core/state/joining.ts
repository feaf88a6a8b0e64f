let join: () => Promise<unknown> = async () => undefined

/** The app's store starts without the features' slices, and registers here how to add them. A test's store has them all. */
export const setJoining = (joinFeatures: typeof join) => {
  join = joinFeatures
}

/** Resolves when the store has all slices and all workflows run. */
export const featuresJoined = () => join()
