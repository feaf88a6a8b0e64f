import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { getDeviceInfo, setFirstTime } from './deviceInfo'

/** The device information. `notAvailable` when the phone does not tell: then it never gets `ready`. */
export function useDeviceInfo() {
  const info = useSelector((state: RootState) => state.device.info)
  const [read, setRead] = useState<'waiting' | 'ready' | 'notAvailable'>('waiting')

  useEffect(() => {
    getDeviceInfo().then((found) => setRead(Object.keys(found).length ? 'ready' : 'notAvailable'))
  }, [])

  return { ...info, ready: read === 'ready', notAvailable: read === 'notAvailable', setFirstTime }
}
