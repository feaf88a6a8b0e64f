import { useState } from 'react'
import { useIsInFront } from '@/core/navigation/useIsInFront'
import { useTurn } from '@/core/platform/windows'
import { type SheetProps, OpenSheet } from './OpenSheet'

export type SlideUpProps = Omit<SheetProps, 'visible' | 'onGone'> & {
  visible?: boolean
  /** It comes by itself, so it waits until no other sheet is open. */
  uninvited?: boolean
}

/** The sheet that comes up from the bottom; every other sheet of the kit is this one with something in it. */
export function SlideUp({ visible: isWanted = true, uninvited, ...sheet }: SlideUpProps) {
  // It belongs to its screen: while a link, a code step or a message lies over that, it waits out of sight.
  const isInFront = useIsInFront()
  const turn = useTurn(isInFront && isWanted, uninvited)
  const visible = turn === 'own'
  // A page holds its closed sheets too: they cost nothing until they are first opened. One that is still on its way out
  // makes room for the next.
  const [present, setPresent] = useState(false)
  if (turn !== 'nobodys' && present !== visible) setPresent(visible)

  return present ? <OpenSheet {...sheet} visible={visible} onGone={() => setPresent(false)} /> : null
}
