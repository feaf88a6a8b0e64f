import { useEffect, useState } from 'react'
import { useIsInFront } from '@/core/navigation/useIsInFront'
import { type SheetProps, OpenSheet } from './OpenSheet'

export type SlideUpProps = Omit<SheetProps, 'visible' | 'onGone'> & { visible?: boolean }

type SetPresent = (present: boolean) => void

const leaving = new Set<SetPresent>()

/** A phone shows one such window at a time: sheets that are still on their way out make room for the next. */
function enter(setPresent: SetPresent) {
  for (const setOther of leaving) setOther(false)
  setPresent(true)
}

/** The sheet that comes up from the bottom; every other sheet of the kit is this one with something in it. */
export function SlideUp({ visible: isWanted = true, ...sheet }: SlideUpProps) {
  // It belongs to its screen: while a link, a code step or a message lies over that, it waits out of sight.
  const visible = useIsInFront() && isWanted
  // A page holds its closed sheets too: they cost nothing until they are first opened.
  const [present, setPresent] = useState(false)

  useEffect(() => {
    if (visible) enter(setPresent)
    else leaving.add(setPresent)
    return () => {
      leaving.delete(setPresent)
    }
  }, [visible])

  return present ? <OpenSheet {...sheet} visible={visible} onGone={() => setPresent(false)} /> : null
}
