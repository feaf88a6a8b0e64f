import { useEffect, useState } from 'react'
import { errorFloatingMessage } from '@/core/components/banners/floatingMessages'
import { translate } from '@/core/i18n/texts'
import { askPermission } from '@/core/permissions/permissions'
import { dispatch } from '@/core/state/store'
import type { Position } from './mapTypes'
import { readPosition } from './position'
import './texts'

export type Location = {
  /** Undefined until it is known, or if the customer denies the permission. */
  position?: Position
  /** For a press: requests the position again, and explains a denied permission or a failure. */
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

/** The phone's position. It is requested when the screen is mounted, without a message if that fails. */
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
