import { vendorSdk } from './vendor'

export type RemoteConfigSdk = {
  /** Every value as the service has it now, not as it was cached. */
  fetchValues(): Promise<Record<string, string>>
}

/** What a developer's build takes for the remote configuration; `devTools.remoteValues` changes it. */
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
