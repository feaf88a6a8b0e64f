import type * as Release from './installedSdks'

/** A sandbox build tells the services nothing: what they would hear is kept in `told`. */
export const installedSdks: typeof Release.installedSdks = {}
