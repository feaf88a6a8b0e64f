let look: (() => void) | undefined

/** `follow` opens the link that waits, if it may open now. */
export const followBy = (follow: () => void) => {
  look = follow
}

/** For whatever may let a waiting link open: a session that is sure, an order that is answered, a page that is left. */
export const lookAgain = () => void setTimeout(() => look?.())
