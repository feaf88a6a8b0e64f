const waiting = new Set<() => void>()

/** `follow` opens what waits, such as a tapped link, if it may open now. Gives what ends that. */
export function followBy(follow: () => void) {
  waiting.add(follow)
  return () => void waiting.delete(follow)
}

/** For whatever may let it open: a session that is sure, an order that is answered, a page that is left. */
export const lookAgain = () => void setTimeout(() => waiting.forEach((follow) => follow()))
