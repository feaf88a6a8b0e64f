import { buildConfig } from '@/core/config/buildConfig'
import { vendorSdk } from './vendor'

type AppDynamicsSdk = {
  start(settings: { collectorUrl: string; interactionCapture: 'all'; logging: 'none' }): Promise<void>
  setUserData(name: string, value: string): Promise<void>
}

const appDynamics = vendorSdk<AppDynamicsSdk>('appDynamics', { identifier: buildConfig.APPD_ANDROID_APP_KEY })

export const startAppDynamics = async () =>
  appDynamics.start({ collectorUrl: buildConfig.APPD_COLLECTOR_URL, interactionCapture: 'all', logging: 'none' })
export const setAppDynamicsUserData = async (name: string, value: string) => appDynamics.setUserData(name, value)
