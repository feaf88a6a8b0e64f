import type { Access, PermissionAnswer } from './askDevice'

const granted = async (): Promise<PermissionAnswer> => 'granted'

export const askDevice: Record<Access, () => Promise<PermissionAnswer>> = {
  async camera() {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true })
      for (const track of stream.getTracks()) track.stop()
    } catch (error) {
      // A missing camera isn't a refusal.
      if (error instanceof DOMException && error.name === 'NotAllowedError') return 'blocked'
    }
    return 'granted'
  },
  location: () =>
    new Promise((resolve) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve('granted'),
        (error) => resolve(error.code === error.PERMISSION_DENIED ? 'blocked' : 'granted'),
        { maximumAge: Number.POSITIVE_INFINITY, timeout: 1 },
      ),
    ),
  contacts: granted,
  storage: granted,
}

export const openSettings = undefined
