/** Phones cancel a press once a gesture has started. */
export const endPress = () => undefined
