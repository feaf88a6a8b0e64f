import type { LocalFile } from '@/core/files/fileTypes'

/** Only iOS creates signatures so large that they have to be shrunk. */
export const shrinkSignature = async (file: LocalFile) => file
