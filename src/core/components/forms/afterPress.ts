/** Runs an action that may move the page. Only browsers have to wait for the end of a press. */
export const afterPress = (run: () => void) => run()
