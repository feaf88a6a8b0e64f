import type * as Release from './installedSdks'

/** A sandbox build has no SDKs. Calls to the services are recorded in `told`. */
export const installedSdks: typeof Release.installedSdks = {}
