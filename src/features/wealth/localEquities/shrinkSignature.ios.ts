import type { LocalFile } from '@/core/files/fileTypes'
import { SIGNATURE_COMPRESSION_PROPS } from './localEquitiesConstants'

/** The drawing as a small JPEG, or as it is when that fails. */
export async function shrinkSignature(file: LocalFile): Promise<LocalFile> {
  const { compress } = await import('@/core/components/media/imageCompression')
  return compress(file, SIGNATURE_COMPRESSION_PROPS).catch(() => file)
}
