import type { LocalFile } from '@/core/files/fileTypes'

/** Only iOS draws a signature so large that it has to be made smaller. */
export const shrinkSignature = async (file: LocalFile) => file
