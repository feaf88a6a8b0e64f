import { useState } from 'react'
import { useIsInFront } from '@/core/navigation/useIsInFront'
import { useWindowState } from '@/core/platform/windows'
import { type SheetProps, OpenSheet } from './OpenSheet'

export type SlideUpProps = Omit<SheetProps, 'visible' | 'onGone'> & {
  visible?: boolean
  /** Opens automatically, so it waits until no other sheet is open. */
  uninvited?: boolean
}

/** A sheet that slides up from the bottom. All other sheets of the kit are built on it. */
export function SlideUp({ visible: isWanted = true, uninvited, ...sheet }: SlideUpProps) {
  // Hidden while another page covers its screen: a link, a one-time password or a message.
  const isInFront = useIsInFront()
  const state = useWindowState(isInFront && isWanted, uninvited)
  const visible = state === 'open'
  // A closed sheet isn't mounted, so it costs nothing. One that is still closing unmounts at once when another sheet
  // opens.
  const [isMounted, setIsMounted] = useState(false)
  if (state !== 'closed' && isMounted !== visible) setIsMounted(visible)

  return isMounted ? <OpenSheet {...sheet} visible={visible} onGone={() => setIsMounted(false)} /> : null
}
