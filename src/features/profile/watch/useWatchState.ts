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

/** Whether the phone has a watch (undefined until known), and whether it is registered for the signed-in customer. */
export function useWatchState() {
  const [watchAppStatus, setStatus] = useState<Status>()
  const { watchRegistered, owner } = useAppSelector((state) => state.app.watch.registrationStatus)
  const { hashedCif } = useSession().sessionInfo

  useEffect(() => {
    const refresh = () =>
      void readStatus().then(setStatus, () => setStatus((known = WatchAppStatus.WATCH_NOT_PAIRED) => known))
    refresh()
    return subscribeToWatch(refresh)
  }, [])

  return { watchAppStatus, watchRegistered: watchRegistered && owner === hashedCif }
}
