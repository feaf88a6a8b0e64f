import { useEffect, useState } from 'react'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getDeviceInfo, setFirstTime } from './deviceInfo'

/** The device information. If it can't be read, it is `notAvailable` and never `ready`. */
export function useDeviceInfo() {
  const info = useAppSelector((state) => state.device.info)
  const [status, setStatus] = useState<'waiting' | 'ready' | 'notAvailable'>('waiting')

  useEffect(() => {
    getDeviceInfo().then((result) => setStatus(Object.keys(result).length ? 'ready' : 'notAvailable'))
  }, [])

  return { ...info, ready: status === 'ready', notAvailable: status === 'notAvailable', setFirstTime }
}
