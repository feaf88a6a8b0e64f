import { buildConfig } from '@/core/config/buildConfig'
import { APP_ID, Env } from '@/core/state/appActions'

/** Attribution counts real customers of the digital brand only. */
export const shouldFireAdjustEvent = () => buildConfig.APP_ID === APP_ID.OZA && buildConfig.ENV_NAME === Env.PROD
