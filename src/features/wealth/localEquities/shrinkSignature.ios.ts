import type { LocalFile } from '@/core/files/fileTypes'
import { SIGNATURE_COMPRESSION_PROPS } from './localEquitiesConstants'

/** Converts the drawing to a small JPEG. Returns the original if that fails. */
export async function shrinkSignature(file: LocalFile): Promise<LocalFile> {
  const { compress } = await import('@/core/components/media/imageCompression')
  return compress(file, SIGNATURE_COMPRESSION_PROPS).catch(() => file)
}
