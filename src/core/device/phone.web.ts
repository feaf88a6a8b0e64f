const idKey = 'device-id'

/** The same browser profile counts as the same device. */
export async function getUniqueId() {
  const id = localStorage.getItem(idKey) ?? crypto.randomUUID()
  localStorage.setItem(idKey, id)
  return id
}

export const getUserAgent = async () => navigator.userAgent
export const getDeviceName = async () => 'Browser'
/** The first item in the brackets of the user agent. */
export const getSystemName = () => /\(([^;)]+)/.exec(navigator.userAgent)?.[1] ?? ''
export const getSystemVersion = () => ''
export const getManufacturer = async () => 'Browser'
export const getBrand = () => 'Browser'
export const getBuildNumber = () => ''
export const getInstallReferrer = async () => ''
export const hasGms = async () => false
export const hasHms = async () => false
