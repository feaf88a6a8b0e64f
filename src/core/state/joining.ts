let join: () => Promise<unknown> = async () => undefined

/** The app's store starts without the features and says here how they join it. A test's store has them all along. */
export const setJoining = (joinFeatures: typeof join) => {
  join = joinFeatures
}

/** Waits until every feature's slice is in the store and its workflows run. */
export const featuresJoined = () => join()
