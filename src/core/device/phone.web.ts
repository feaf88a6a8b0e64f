import * as Device from 'expo-device'

const idKey = 'device-id'

/** The same browser profile counts as the same device. */
export async function getUniqueId() {
  const id = localStorage.getItem(idKey) ?? crypto.randomUUID()
  localStorage.setItem(idKey, id)
  return id
}

export const getUserAgent = async () => navigator.userAgent
export const getDeviceName = async () => Device.modelName ?? 'Browser'
export const getSystemName = () => Device.osName ?? ''
export const getSystemVersion = () => Device.osVersion ?? ''
export const getManufacturer = async () => Device.manufacturer ?? 'Browser'
export const getBrand = () => Device.brand ?? 'Browser'
export const getInstallReferrer = async () => ''
export const hasGms = async () => false
export const hasHms = async () => false
