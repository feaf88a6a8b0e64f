import { vendorSdk } from './vendor'

export type RemoteConfigSdk = {
  /** Fetches the current values, not cached ones. */
  fetchValues(): Promise<Record<string, string>>
}

/** The remote configuration of a development build. Change it with `devTools.remoteValues`. */
export const remoteValues: Record<string, string> = {}

const remoteConfig = vendorSdk<RemoteConfigSdk>('remoteConfig', { fetchValues: async () => remoteValues })

type ForcedUpdate = {
  force_update_current_version: number
  force_update_required: boolean
  force_update_store_url: string
}

/** The oldest build that may still be used. */
export async function fetchForcedUpdate(): Promise<ForcedUpdate> {
  const values = (await remoteConfig.fetchValues()) ?? {}
  return {
    force_update_current_version: Number(values.force_update_current_version),
    force_update_required: values.force_update_required === 'true',
    force_update_store_url: values.force_update_store_url ?? '',
  }
}
