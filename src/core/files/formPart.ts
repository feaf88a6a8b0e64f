import type { LocalFile } from './fileTypes'

/** A phone's form takes the URL of a file, and reads the file while the form is sent. */
export const formPart = async ({ uri, name, type }: LocalFile) => ({ uri, name, type }) as unknown as Blob
