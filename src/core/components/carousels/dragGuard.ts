/** Phones cancel a press when a drag begins. */
export function ignoreClickAfterDrag() {}
