import { toBase64 } from '@/core/crypto/bytes'
import type { Bytes, ReadyFile } from './fileTypes'

const copies = new Set<string>()

export function writeCopy({ bytes, type }: ReadyFile): string {
  const uri = URL.createObjectURL(new Blob([bytes], { type }))
  copies.add(uri)
  return uri
}

export function deleteCopy(uri: string) {
  URL.revokeObjectURL(uri)
  copies.delete(uri)
}

export const deleteAllCopies = () => copies.forEach(deleteCopy)

export const readLocal = async (uri: string): Promise<Bytes> => new Uint8Array(await (await fetch(uri)).arrayBuffer())

export const readAsBase64 = async (uri: string) => toBase64(await readLocal(uri))
