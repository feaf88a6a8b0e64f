/** A phone's press ends by itself when a drag begins. */
export function ignoreClickAfterDrag() {}
