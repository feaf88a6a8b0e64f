import { vendorSdk } from './vendor'

export type RemoteConfigSdk = {
  /** Fetches the current values, not cached ones. */
  fetchValues(): Promise<Record<string, string>>
}

/** The remote configuration of a development build. Change it with `devTools.remoteValues`. */
export const remoteValues: Record<string, string> = {}

const remoteConfig = vendorSdk<RemoteConfigSdk>('remoteConfig', { fetchValues: async () => remoteValues })

/** The service accepts all of these for a switch that is on. */
const ON = /^(1|true|t|yes|y|on)$/i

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
    force_update_required: ON.test(values.force_update_required ?? ''),
    force_update_store_url: values.force_update_store_url ?? '',
  }
}
