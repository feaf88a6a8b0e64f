import { useEffect, useState } from 'react'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getDeviceInfo, setFirstTime } from './deviceInfo'

/** The device information. `notAvailable` when the phone does not tell: then it never gets `ready`. */
export function useDeviceInfo() {
  const info = useAppSelector((state) => state.device.info)
  const [read, setRead] = useState<'waiting' | 'ready' | 'notAvailable'>('waiting')

  useEffect(() => {
    getDeviceInfo().then((found) => setRead(Object.keys(found).length ? 'ready' : 'notAvailable'))
  }, [])

  return { ...info, ready: read === 'ready', notAvailable: read === 'notAvailable', setFirstTime }
}
