import { fileSizeOf } from './fileSize'
import type { PickedFile } from './pickerActions'

export type CompressionProps = { maxWidth?: number; maxHeight?: number; quality?: number; format?: 'jpeg' | 'png' }

/** Saves a picture within a maximum width and height. It is never enlarged. */
export async function ImageScaler(
  source: string,
  width: number,
  height: number,
  format: 'jpeg' | 'png',
  quality: number,
  rotation = 0,
) {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator')
  // At full size, a photo can take more memory than a phone has.
  const longest = Math.max(width, height)
  const original = await ImageManipulator.manipulate(source, { maxWidth: longest, maxHeight: longest })
    .rotate(rotation)
    .renderAsync()
  const scale = Math.min(1, width / original.width, height / original.height)
  const scaled =
    scale < 1
      ? await ImageManipulator.manipulate(original)
          .resize({ width: Math.round(original.width * scale) })
          .renderAsync()
      : original
  return scaled.saveAsync({ format: format === 'png' ? SaveFormat.PNG : SaveFormat.JPEG, compress: quality / 100 })
}

/** Reduces a picture to a size that the bank accepts. Rejects if it can't be read. */
export async function compress(
  file: PickedFile,
  { maxWidth = 1920, maxHeight = 1920, quality = 95, format = 'jpeg' }: CompressionProps = {},
): Promise<PickedFile> {
  const { uri } = await ImageScaler(file.uri, maxWidth, maxHeight, format, quality)
  const name = `${file.name.replace(/\.\w+$/, '')}.${format === 'png' ? 'png' : 'jpg'}`
  return { ...file, uri, name, fileSize: await fileSizeOf(uri), type: `image/${format}` }
}
