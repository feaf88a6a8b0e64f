import type { ComponentType } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { CameraIcon, GalleryIcon, UploadIcon } from '@/core/components/icons/drawings'
import type { LocalFile } from '@/core/files/fileTypes'
import type { TextKey } from '@/core/i18n/textKeys'

/** The types of file that can be uploaded, and where the customer can take them from. */
export const FileUploadType = {
  IMAGE: 'IMAGE',
  IMAGE_CAMERA_ONLY: 'IMAGE_CAMERA_ONLY',
  IMAGE_GALLERY_ONLY: 'IMAGE_GALLERY_ONLY',
  IMAGEANDPDF: 'IMAGEANDPDF',
  PDF: 'PDF',
} as const
export type FileUploadType = keyof typeof FileUploadType

export const FilePickerActions = { CAMERA: 'CAMERA', GALLERY: 'GALLERY', FILES: 'FILES' } as const
export type FilePickerAction = keyof typeof FilePickerActions

export const CameraType = { FRONT: 'front', BACK: 'back' } as const
export type CameraType = (typeof CameraType)[keyof typeof CameraType]

export type PickedFile = LocalFile

type Choice = { code: [FilePickerAction]; label: TextKey; icon: ComponentType<DrawingProps> }

export const cameraAction: Choice = { code: [FilePickerActions.CAMERA], label: 'global.takePhoto', icon: CameraIcon }
export const galleryAction: Choice = {
  code: [FilePickerActions.GALLERY],
  label: 'global.uploadFromGallery',
  icon: GalleryIcon,
}
export const browseFilesAction: Choice = { code: [FilePickerActions.FILES], label: 'global.browse', icon: UploadIcon }

/** The picture formats that can be compressed. */
export const compressible = ['image/jpeg', 'image/jpg', 'image/png']
const pdf = 'application/pdf'

export const uploadTypes: Record<FileUploadType, { choices: Choice[]; accepts: string[] }> = {
  IMAGE: { choices: [cameraAction, galleryAction], accepts: compressible },
  IMAGE_CAMERA_ONLY: { choices: [cameraAction], accepts: compressible },
  IMAGE_GALLERY_ONLY: { choices: [galleryAction], accepts: compressible },
  IMAGEANDPDF: { choices: [cameraAction, galleryAction, browseFilesAction], accepts: [...compressible, pdf] },
  PDF: { choices: [browseFilesAction], accepts: [pdf] },
}

export const isAcceptableFormat = (type: FileUploadType, mimeType: string) =>
  uploadTypes[type].accepts.includes(mimeType.toLowerCase())

export const errors = { FILE_NOT_SUPPORTED: 'FILE_NOT_SUPPORTED', EXCEEDED_MAX_SIZE: 'EXCEEDED_MAX_SIZE' } as const
export type FileError = keyof typeof errors

export const errorConfig: Record<FileError, TextKey> = {
  FILE_NOT_SUPPORTED: 'global.fileNotSupported',
  EXCEEDED_MAX_SIZE: 'global.fileSizeExceedLimit',
}

/** Returns why a file is refused, or undefined if it is accepted. */
export function refusalOf(file: PickedFile, type: FileUploadType, maxSize?: number): FileError | undefined {
  if (!isAcceptableFormat(type, file.type)) return errors.FILE_NOT_SUPPORTED
  if (maxSize && file.fileSize > maxSize) return errors.EXCEEDED_MAX_SIZE
}
