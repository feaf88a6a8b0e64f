import { useEffect, useState } from 'react'
import { errorFloatingMessage } from '@/core/components/banners/floatingMessages'
import { translate } from '@/core/i18n/texts'
import { askPermission } from '@/core/permissions/permissions'
import { dispatch } from '@/core/state/store'
import type { Position } from './mapTypes'
import { readPosition } from './position'
import './texts'

export type Location = {
  /** Nothing until it is known, and when the customer keeps it to themselves. */
  position?: Position
  /** For a press: asks again, and explains a refusal or a failure. */
  locate: () => Promise<Position | undefined>
}

async function find(quietly: boolean) {
  try {
    return (await askPermission('location', { quietly })) ? await readPosition() : undefined
  } catch {
    if (!quietly) errorFloatingMessage(dispatch, translate('maps.noPosition'))
    return undefined
  }
}

/** Where the phone is. It is asked when the screen opens, and a refusal then passes without a word. */
export function useLocation(): Location {
  const [position, setPosition] = useState<Position>()
  useEffect(() => {
    find(true).then((found) => found && setPosition(found))
  }, [])

  const locate = async () => {
    const found = await find(false)
    if (found) setPosition(found)
    return found
  }
  return { position, locate }
}
