/** Runs what may move the page. Only in a browser does a press that is under way have to end first. */
export const afterPress = (run: () => void) => run()
