import type { LocalFile } from './fileTypes'

/** A phone's form takes the address of a file, and reads it while it is sent. */
export const formPart = async ({ uri, name, type }: LocalFile) => ({ uri, name, type }) as unknown as Blob
