import { useEffect, useState } from 'react'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { isWatchAppInstalled, isWatchPaired, subscribeToWatch } from './connectivity'

export const WatchAppStatus = {
  WATCH_NOT_PAIRED: 'WATCH_NOT_PAIRED',
  WATCH_PAIRED: 'WATCH_PAIRED',
  WATCH_APP_INSTALLED: 'WATCH_APP_INSTALLED',
} as const
type Status = keyof typeof WatchAppStatus

async function readStatus(): Promise<Status> {
  if (!(await isWatchPaired())) return WatchAppStatus.WATCH_NOT_PAIRED
  return (await isWatchAppInstalled()) ? WatchAppStatus.WATCH_APP_INSTALLED : WatchAppStatus.WATCH_PAIRED
}

/** Whether the phone has a watch, as soon as that is known, and whether that is registered for the customer who is signed in. */
export function useWatchState() {
  const [watchAppStatus, setStatus] = useState<Status>()
  const { watchRegistered, owner } = useAppSelector((state) => state.app.watch.registrationStatus)
  const { hashedCif } = useSession().sessionInfo

  useEffect(() => {
    const look = () =>
      void readStatus().then(setStatus, () => setStatus((known = WatchAppStatus.WATCH_NOT_PAIRED) => known))
    look()
    return subscribeToWatch(look)
  }, [])

  return { watchAppStatus, watchRegistered: watchRegistered && owner === hashedCif }
}
