/** A phone takes the touch away from what lies under the finger once a gesture has begun. */
export const endPress = () => undefined
