import type { LocalFile } from './fileTypes'

export const formPart = async ({ uri, name, type }: LocalFile): Promise<Blob> =>
  new File([await (await fetch(uri)).blob()], name, { type })
